import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/**
 * The current page's name for menus. It comes from the navigator, as the browser's address only
 * changes after the page has mounted.
 */
export function usePageName(): string {
  const name = useContext(NavigationRouteContext)?.name ?? '';
  // A single row leads to both profile pages.
  return name === 'MyProfileBusiness' ? 'MyProfile' : name;
}
