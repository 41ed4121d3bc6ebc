import { isPane } from './pages';
import type { NavigatorNode } from './tree';

interface StateRoute {
  key?: string;
  name: string;
  params?: object;
  path?: string;
  state?: NavigatorState;
}

/** The state of a navigator, which has no key until the navigator has rendered. */
export interface NavigatorState {
  key?: string;
  index?: number;
  routes: StateRoute[];
  history?: unknown[];
}

export interface Visit {
  name: string;
  params?: object;
  /** Opens a new instance of the page, as the only one in its stack. */
  isRestart?: boolean;
}

let lastKey = 0;
const newRoute = (name: string, params?: object): StateRoute => ({
  key: `${name}-${++lastKey}`,
  name,
  params,
});

const shownRoute = ({ routes, index = routes.length - 1 }: NavigatorState) => routes[index];

/** The names of the current routes, from the outermost navigator's to the page. */
function shownPath(state?: NavigatorState): string[] {
  const route = state && shownRoute(state);
  return route ? [route.name, ...shownPath(route.state)] : [];
}

/** The name of the current page; null if there is no state. */
export function getActiveRouteName(state?: NavigatorState | null): string | null {
  return shownPath(state ?? undefined).at(-1) ?? null;
}

/** All paths from a navigator to the page with this name. */
function pathsTo(node: NavigatorNode, name: string): string[][] {
  return Object.entries(node.routes).flatMap(([route, child]) => {
    if (typeof child !== 'string') return pathsTo(child, name).map((path) => [route, ...path]);
    return child === name ? [[route]] : [];
  });
}

/** The path to a page that shares the most navigators with the current page. */
function nearestPath(node: NavigatorNode, state: NavigatorState, name: string) {
  const shown = shownPath(state).slice(0, -1);
  const distance = (path: string[]) => {
    const parting = shown.findIndex((route, depth) => path[depth] !== route);
    return parting < 0 ? 0 : shown.length - parting;
  };
  return pathsTo(node, name).sort((a, b) => distance(a) - distance(b))[0];
}

/** The state after navigating to a page by its name alone; undefined if no page has that name. */
export function openPage(
  root: NavigatorNode,
  state: NavigatorState,
  visit: Visit,
): NavigatorState | undefined {
  const path = nearestPath(root, state, visit.name);
  return path && open(root, state, path, visit);
}

function open(
  node: NavigatorNode,
  state: NavigatorState | undefined,
  [name = '', ...rest]: string[],
  visit: Visit,
): NavigatorState {
  const child = node.routes[name];
  const isPage = typeof child !== 'object';
  const isFresh = isPage && (visit.isRestart || (node.type === 'history' && isPane(name)));
  const known = state && knownRoute(node, state, name);
  const { key, state: inner } = (!isFresh && known) || newRoute(name);
  const route: StateRoute = isPage
    ? { key, name, params: visit.params }
    : { key, name, state: open(child, inner, rest, visit) };
  return place(node, state, known, route, visit);
}

/** No browser can go back further. */
const MOST_PAGES = 100;

/**
 * Replaces a navigator's routes and shows the last one. In the browser, the number of history
 * entries is that of the routes or, once the oldest have been dropped, the length of `history`.
 */
function withRoutes(state: NavigatorState, routes: StateRoute[]): NavigatorState {
  const entries = (state.history ?? state.routes).length + routes.length - state.routes.length;
  const kept = routes.slice(-MOST_PAGES);
  const history = entries > kept.length ? { history: Array<undefined>(entries) } : {};
  return { ...state, routes: kept, index: kept.length - 1, ...history };
}

/** The open route that a navigation to this name returns to. */
function knownRoute({ type }: NavigatorNode, state: NavigatorState, name: string) {
  if (type !== 'history') return state.routes.findLast((route) => route.name === name);
  const shown = shownRoute(state);
  return shown?.name === name ? shown : undefined;
}

function place(
  node: NavigatorNode,
  state: NavigatorState | undefined,
  known: StateRoute | undefined,
  route: StateRoute,
  { isRestart }: Visit,
): NavigatorState {
  const keepsAll = node.type === 'tabs' || node.type === 'drawer';
  const first = Object.keys(node.routes)[0] ?? '';
  // Puts the stack's first page below the page that opens it, for Back.
  if (!state && node.type === 'stack' && route.name !== first && !isRestart) {
    return { routes: [newRoute(first), route] };
  }
  // A navigator that has not rendered yet completes its state itself.
  if (!state || (keepsAll && !state.key)) return { routes: [route] };

  if (keepsAll) {
    const routes = state.routes.map((other) => (other === known ? route : other));
    const index = routes.indexOf(route);
    // Back returns to the first tab. Leaving out an open drawer's own entry closes the drawer.
    const history = routes
      .filter((_, position) => position === 0 || position === index)
      .map(({ key }) => ({ type: 'route', key }));
    return { ...state, routes, index, history };
  }

  const isFirst = route.name === first;
  const isAlone = node.type === 'switch' || (node.type === 'stack' && (isFirst || isRestart));
  const under = known ? state.routes.slice(0, state.routes.indexOf(known)) : state.routes;
  return withRoutes(state, isAlone ? [route] : [...under, route]);
}

/** Replaces the top page of a stack, and the page below it too if that is the new one. */
export function replaceTopPage(
  node: NavigatorNode,
  state: NavigatorState,
  name: string,
  params?: object,
): NavigatorState | undefined {
  const shown = shownRoute(state);
  const child = shown && node.routes[shown.name];
  if (shown?.state && typeof child === 'object') {
    const inner = replaceTopPage(child, shown.state, name, params);
    if (inner) {
      const routes = state.routes.map((route) =>
        route === shown ? { ...shown, state: inner } : route,
      );
      return { ...state, routes };
    }
  }
  const isStack = node.type === 'stack' || node.type === 'history';
  if (!isStack || typeof node.routes[name] !== 'string') return undefined;
  const under = state.routes.slice(0, -1);
  if (under.at(-1)?.name === name) under.pop();
  return withRoutes(state, [...under, newRoute(name, params)]);
}

/**
 * Navigates to a page in place of the current one. A page in another navigator, such as the phone's
 * home page in its tab, just opens there.
 */
export function openInPlace(root: NavigatorNode, state: NavigatorState, visit: Visit) {
  const path = nearestPath(root, state, visit.name)?.slice(0, -1);
  const isBeside = String(path) === String(shownPath(state).slice(0, -1));
  const replaced = isBeside ? replaceTopPage(root, state, visit.name, visit.params) : undefined;
  return replaced ?? openPage(root, state, visit);
}

/**
 * Completes the state of the rendered navigators with what has been requested of the others, which
 * don't know of it until they render.
 */
export function withUndrawn(drawn: NavigatorState, asked?: NavigatorState): NavigatorState {
  const routes = drawn.routes.map((route) => {
    const inner = asked?.routes.find(({ key }) => key === route.key)?.state;
    const state = route.state ? withUndrawn(route.state, inner) : inner;
    return state === route.state ? route : { ...route, state };
  });
  return { ...drawn, routes };
}
