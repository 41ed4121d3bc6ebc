import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** The page around a component, as menus name it. The browser's address changes only after it has mounted. */
export function usePageName(): string {
  const name = useContext(NavigationRouteContext)?.name ?? '';
  // One row leads to both profiles.
  return name === 'MyProfileBusiness' ? 'MyProfile' : name;
}
