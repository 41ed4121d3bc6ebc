import { pageNames, pageOf } from './pages';
import type { NavigatorNode } from './tree';

const pagesOf = (side: 'signedOut' | 'signedIn'): NavigatorNode => ({
  type: 'history',
  routes: Object.fromEntries(
    pageNames
      .filter((name) => pageOf(name).side === side || pageOf(name).side === 'both')
      .map((name) => [name, name]),
  ),
});

/** In the browser, each side is a flat list of pages, one of which is mounted at a time. */
export const tree: NavigatorNode = {
  type: 'switch',
  routes: {
    SignedOutNavigator: pagesOf('signedOut'),
    SignedInNavigator: pagesOf('signedIn'),
  },
};
