import {
  DrawerActions,
  type NavigationAction,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import {
  type NavigatorState,
  openInPlace,
  openPage,
  replaceTopPage,
  withUndrawn,
  type Visit,
} from './navigationState';
import { updateTabSession, tabSession } from '#/core/store/tabSession';
import { firstPages, type RouteName, type Side } from './pages';
import { tree } from './tree';
import type { AppNavigation, ParamsOf, ScreenNavigation } from './types';

type Container = NavigationContainerRef<ParamListBase>;
type Change = (state: NavigatorState) => NavigatorState | undefined;

let container: Container | null = null;
let waiting: Change[] = [];

/** Marks state changes made here, as opposed to the browser's Back and Forward. */
export const ownChange = 'NavigationService';

/** Pass as the `ref` of the navigation container, which all navigation goes through. */
export function setTopLevelNavigator(navigator: Container | null) {
  container = navigator;
}

/** Reports the first page, and runs the navigations that came before the navigator was ready. */
export function onNavigatorReady(onChange: (state?: NavigatorState) => void) {
  onChange(container?.getRootState());
  const changes = waiting;
  waiting = [];
  changes.forEach(apply);
}

const signedIn: Side = 'SignedInNavigator';

/** Only this tab's own session opens the signed-in side; leaving it marks the tab as signed out. */
function apply(change: Change) {
  const drawn = container?.isReady() ? container.getRootState() : undefined;
  if (!container || !drawn) {
    waiting.push(change);
    return;
  }
  const state = change(withUndrawn(drawn, container.getState()));
  if (!state) return;
  const opensSignedIn = state.routes[0]?.name === signedIn;
  // A response can still lead here after the sign-out.
  if (opensSignedIn && !tabSession.isSignedIn) return;
  updateTabSession({ isSignedIn: opensSignedIn });
  container.dispatch({ type: 'RESET', payload: state, target: drawn.key, source: ownChange });
}

const dispatch = (action: NavigationAction) => {
  if (container?.isReady()) container.dispatch(action);
};

const pageFor = (name: RouteName) => new Map(Object.entries<string>(firstPages)).get(name) ?? name;

const visit = (name: RouteName, options?: Omit<Visit, 'name'>) =>
  apply((state) => openPage(tree, state, { ...options, name: pageFor(name) }));

/** Opens a page by name, from anywhere; does nothing if no page has that name. */
export function navigate<Name extends RouteName>(name: Name, params?: ParamsOf<Name>) {
  visit(name, { params });
}

/** Like `navigate`, but replaces the current page. */
function replace<Name extends RouteName>(name: Name, params?: ParamsOf<Name>) {
  apply((state) => openInPlace(tree, state, { name: pageFor(name), params }));
}

/** The current side; undefined until the navigator is ready. */
export function getShownSide(): Side | undefined {
  const route = container?.getRootState()?.routes[0];
  if (!route) return undefined;
  return route.name === signedIn ? signedIn : 'SignedOutNavigator';
}

/** The parameters that the current page was opened with. */
export const shownParams = (): object | undefined => container?.getCurrentRoute()?.params;

/** Opens the first page of the current side. */
export const goHome = () =>
  navigate(getShownSide() === signedIn ? 'SendMoneyForRegUser' : 'HomePage');

/** Navigation that works outside of pages, too. */
export const appNavigation: AppNavigation = {
  navigate,
  replace,
  goBack() {
    if (container?.canGoBack()) container.goBack();
    else goHome();
  },
  dispatch({ type, routeName }) {
    if (type === 'ReplaceSignedInScreen') {
      apply((state) => replaceTopPage(tree, state, pageFor(routeName)));
    } else {
      // `ReplaceManageScreen`: the accounts are in a tab, below the screen that they replace.
      visit(routeName, { isRestart: true });
    }
  },
  openDrawer: () => dispatch(DrawerActions.openDrawer()),
  closeDrawer: () => dispatch(DrawerActions.closeDrawer()),
  toggleDrawer: () => dispatch(DrawerActions.toggleDrawer()),
};

/** Opens a new instance of a page, as the only one in its stack. */
export function routeToHead(navigation: ScreenNavigation, routeName: RouteName) {
  navigation.dispatch({ type: 'RestartAtScreen', routeName });
}
