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
import { changeOwnSession, ownSession } from '#/core/store/ownSession';
import { firstPages, type RouteName, type Side } from './pages';
import { tree } from './tree';
import type { AppNavigation, ParamsOf, ScreenNavigation } from './types';

type Container = NavigationContainerRef<ParamListBase>;
type Change = (state: NavigatorState) => NavigatorState | undefined;

let container: Container | null = null;
let waiting: Change[] = [];

/** Marks the state changes that come from here, as opposed to the browser's Back and Forward. */
export const ownChange = 'NavigationService';

/** Keeps the container that navigations go to. */
export function setTopLevelNavigator(navigator: Container | null) {
  container = navigator;
}

/** Tells which page shows first, and makes up for the navigations that arrived too early. */
export function onNavigatorReady(onChange: (state?: NavigatorState) => void) {
  onChange(container?.getRootState());
  const changes = waiting;
  waiting = [];
  changes.forEach(apply);
}

const signedIn: Side = 'SignedInNavigator';

/** Opens the signed-in side for the session of this tab alone; whoever leaves it is signed out. */
function apply(change: Change) {
  const drawn = container?.isReady() ? container.getRootState() : undefined;
  if (!container || !drawn) {
    waiting.push(change);
    return;
  }
  const state = change(withUndrawn(drawn, container.getState()));
  if (!state) return;
  const opensSignedIn = state.routes[0]?.name === signedIn;
  // An answer may come after the sign-out.
  if (opensSignedIn && !ownSession.isSignedIn) return;
  changeOwnSession({ isSignedIn: opensSignedIn });
  container.dispatch({ type: 'RESET', payload: state, target: drawn.key, source: ownChange });
}

const dispatch = (action: NavigationAction) => {
  if (container?.isReady()) container.dispatch(action);
};

const pageFor = (name: RouteName) => new Map(Object.entries<string>(firstPages)).get(name) ?? name;

const visit = (name: RouteName, options?: Omit<Visit, 'name'>) =>
  apply((state) => openPage(tree, state, { ...options, name: pageFor(name) }));

/** Opens a page by its name, from anywhere; a name that no page bears changes nothing. */
export function navigate<Name extends RouteName>(name: Name, params?: ParamsOf<Name>) {
  visit(name, { params });
}

/** As `navigate`, in the place of the page that shows. */
function leadOn<Name extends RouteName>(name: Name, params?: ParamsOf<Name>) {
  apply((state) => openInPlace(tree, state, { name: pageFor(name), params }));
}

/** The side that shows, once there is one. */
export function getShownSide(): Side | undefined {
  const route = container?.getRootState()?.routes[0];
  if (!route) return undefined;
  return route.name === signedIn ? signedIn : 'SignedOutNavigator';
}

/** The parameters with which the page that shows was opened. */
export const shownParams = (): object | undefined => container?.getCurrentRoute()?.params;

/** Opens the first page of the side that shows. */
export const goHome = () =>
  navigate(getShownSide() === signedIn ? 'SendMoneyForRegUser' : 'HomePage');

/** Moves the app from outside its pages. */
export const appNavigation: AppNavigation = {
  navigate,
  leadOn,
  goBack() {
    if (container?.canGoBack()) container.goBack();
    else goHome();
  },
  dispatch({ type, routeName }) {
    if (type === 'ReplaceSignedInScreen') {
      apply((state) => replaceTopPage(tree, state, pageFor(routeName)));
    } else {
      // The accounts stand in a tab, which lies under the screen that is replaced.
      visit(routeName, { isRestart: true });
    }
  },
  openDrawer: () => dispatch(DrawerActions.openDrawer()),
  closeDrawer: () => dispatch(DrawerActions.closeDrawer()),
  toggleDrawer: () => dispatch(DrawerActions.toggleDrawer()),
};

/** Opens a page afresh as the only one of its stack. */
export function routeToHead(navigation: ScreenNavigation, routeName: RouteName) {
  navigation.dispatch({ type: 'RestartAtScreen', routeName });
}
