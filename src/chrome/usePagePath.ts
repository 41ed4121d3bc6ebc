import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { isPageName } from '#/core/navigation/pages';
import { pathOf } from '#/core/navigation/webPaths';

/** The path of the page around a component. The browser's own address changes only after it has mounted. */
export function usePagePath(): string {
  const name = useContext(NavigationRouteContext)?.name ?? '';
  return isPageName(name) ? pathOf(name) : '/';
}
