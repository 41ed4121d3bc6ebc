import { isPane } from './pages';
import type { NavigatorNode } from './tree';

interface StateRoute {
  key?: string;
  name: string;
  params?: object;
  path?: string;
  state?: NavigatorState;
}

/** What a navigator shows and keeps. One that has not been drawn yet has no key. */
export interface NavigatorState {
  key?: string;
  index?: number;
  routes: StateRoute[];
  history?: unknown[];
}

export interface Visit {
  name: string;
  params?: object;
  /** Mounts the page afresh and leaves nothing under it. */
  isRestart?: boolean;
}

let lastKey = 0;
const newRoute = (name: string, params?: object): StateRoute => ({
  key: `${name}-${++lastKey}`,
  name,
  params,
});

const shownRoute = ({ routes, index = routes.length - 1 }: NavigatorState) => routes[index];

/** The names of the routes that show, from the outermost to the page. */
function shownPath(state?: NavigatorState): string[] {
  const route = state && shownRoute(state);
  return route ? [route.name, ...shownPath(route.state)] : [];
}

/** The name of the page that shows, or null when there is no state. */
export function getActiveRouteName(state?: NavigatorState | null): string | null {
  return shownPath(state ?? undefined).at(-1) ?? null;
}

/** Every way from a navigator to a page of that name. */
function pathsTo(node: NavigatorNode, name: string): string[][] {
  return Object.entries(node.routes).flatMap(([route, child]) => {
    if (typeof child !== 'string') return pathsTo(child, name).map((path) => [route, ...path]);
    return child === name ? [[route]] : [];
  });
}

/** The way to the page of that name which shares the most navigators with the page that shows. */
function nearestPath(node: NavigatorNode, state: NavigatorState, name: string) {
  const shown = shownPath(state).slice(0, -1);
  const distance = (path: string[]) => {
    const parting = shown.findIndex((route, depth) => path[depth] !== route);
    return parting < 0 ? 0 : shown.length - parting;
  };
  return pathsTo(node, name).sort((a, b) => distance(a) - distance(b))[0];
}

/** The state after a navigation to a page by its name alone; nothing when no page bears it. */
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

/** No browser goes back further. */
const MOST_PAGES = 100;

/**
 * The state with other routes in one navigator, the last of which shows. The browser's entries are counted by
 * them, or by `history` once the first of them are forgotten.
 */
function withRoutes(state: NavigatorState, routes: StateRoute[]): NavigatorState {
  const entries = (state.history ?? state.routes).length + routes.length - state.routes.length;
  const kept = routes.slice(-MOST_PAGES);
  const history = entries > kept.length ? { history: Array<undefined>(entries) } : {};
  return { ...state, routes: kept, index: kept.length - 1, ...history };
}

/** The route that a navigation to its name returns to. */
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
  // Back leads from the page that opens a stack to the stack's first page.
  if (!state && node.type === 'stack' && route.name !== first && !isRestart) {
    return { routes: [newRoute(first), route] };
  }
  // A navigator that has not been drawn yet completes its state by itself.
  if (!state || (keepsAll && !state.key)) return { routes: [route] };

  if (keepsAll) {
    const routes = state.routes.map((other) => (other === known ? route : other));
    const index = routes.indexOf(route);
    // Back leads to the first tab. A drawer that is open has an entry here too, and closes without it.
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

/** The state with another page of the same stack in place of the one on top, and of one like it under that. */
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
 * The state after a navigation that takes the place of the page that shows. A page that stands elsewhere, as the
 * phone's home does in its tab, opens there.
 */
export function openInPlace(root: NavigatorNode, state: NavigatorState, visit: Visit) {
  const path = nearestPath(root, state, visit.name)?.slice(0, -1);
  const isBeside = String(path) === String(shownPath(state).slice(0, -1));
  const replaced = isBeside ? replaceTopPage(root, state, visit.name, visit.params) : undefined;
  return replaced ?? openPage(root, state, visit);
}

/**
 * The state of the navigators that are drawn, completed by what has been asked of the others: they know
 * nothing of it until they are drawn.
 */
export function withUndrawn(drawn: NavigatorState, asked?: NavigatorState): NavigatorState {
  const routes = drawn.routes.map((route) => {
    const inner = asked?.routes.find(({ key }) => key === route.key)?.state;
    const state = route.state ? withUndrawn(route.state, inner) : inner;
    return state === route.state ? route : { ...route, state };
  });
  return { ...drawn, routes };
}
