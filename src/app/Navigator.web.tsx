/*
 * Shows the pages in browsers as two switch navigators, one for each side, inside a root switch.
 * The linking object translates both ways: an address becomes a side with one page in it, and the
 * active page becomes an address. After each state change the session mark is stored or removed
 * first, and then onNavigate gets the page's name. The border guard cancels removals of a side
 * that neither come from the app nor keep that side.
 */
import {
  type LinkingOptions,
  NavigationContainer,
  type NavigationAction,
  type ParamListBase,
} from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';
import { removeSession, storeSession } from '#/core/platform/sessionStorage';
import { asScreen } from './asScreen';
import { createSwitchNavigator } from './createSwitchNavigator';
import type { NavigatorProps } from './Navigator';
import {
  getShownSide,
  onNavigatorReady,
  ownChange,
  setTopLevelNavigator,
} from '#/core/navigation/NavigationService';
import { getActiveRouteName, type NavigatorState } from '#/core/navigation/navigationState';
import { isPageName, type Side } from '#/core/navigation/pages';
import { markOf, sessionMark } from '#/core/navigation/sessionRules';
import type { Start } from '#/core/navigation/start';
import { tree } from '#/core/navigation/tree.web';
import { pathOf, readAddress } from '#/core/navigation/webPaths';
import { tabSession } from '#/core/store/tabSession';

const Root = createSwitchNavigator();
const Pages = createSwitchNavigator();

function drawPages(side: Side) {
  const node = tree.routes[side];
  // Keeps only real page names, since each screen is loaded by its name. A side that is not a
  // navigator node gives no pages.
  const names = typeof node === 'object' ? Object.keys(node.routes).filter(isPageName) : [];
  const pages = names.map((name) => (
    <Pages.Screen key={name} name={name} component={asScreen(name)} />
  ));
  return () => <Pages.Navigator>{pages}</Pages.Navigator>;
}

const SignedOutPages = drawPages('SignedOutNavigator');
const SignedInPages = drawPages('SignedInNavigator');

/** Gives each page an address. Parameters never appear in it. */
function linkingFor(start: Start): LinkingOptions<ParamListBase> {
  const isSignedIn = () => {
    const side = getShownSide();
    // While no side is shown yet, as on the first load, the kept session decides. Afterwards the
    // side on screen does.
    return side ? side === 'SignedInNavigator' : start.isSessionKept;
  };
  return {
    prefixes: [],
    getStateFromPath(address) {
      // The app sets a state on each history entry that it has shown.
      const isRevisit = window.history.state !== null;
      // The spread comes first so that the current sign-in state replaces the one from the start.
      const visitor = { ...start, isSessionKept: isSignedIn(), isRevisit };
      const { side, ...page } = readAddress(address, visitor);
      // The page sits one level below its side, matching the nesting of Root and Pages.
      return { routes: [{ name: side, state: { routes: [page] } }] };
    },
    getPathFromState(state) {
      const name = getActiveRouteName(state) ?? '';
      // A name that is not a page, including the empty one, gets the root address.
      return isPageName(name) ? pathOf(name, start.location) : '/';
    },
  };
}

interface RemoveEvent {
  data: { action: NavigationAction };
  preventDefault(): void;
}

/** Keeps the browser's Back and Forward on the current side. Only the app itself switches sides. */
const guardBorder = (side: Side) => ({
  beforeRemove({ data: { action }, preventDefault }: RemoveEvent) {
    const { payload, source } = action;
    const routes = payload && 'routes' in payload ? payload.routes : undefined;
    // A reset that lists this side again only changes pages within it. For example, on the
    // signed-out side, a reset to SignedInNavigator alone is cancelled unless its source is
    // ownChange.
    const staysHere = Array.isArray(routes) && routes.some((route) => route.name === side);
    if (source !== ownChange && !staysHere) preventDefault();
  },
});

/** The pages in browsers, each at its own address, without header, drawer or tab bar. */
export const Navigator = memo(function Navigator({ start, onNavigate }: NavigatorProps) {
  // The initializer runs once, so the container keeps the same linking object across renders.
  const [linking] = useState(() => linkingFor(start));

  useEffect(() => {
    // A page that the browser restores from its cache is stale, so load it again.
    const onShow = ({ persisted }: PageTransitionEvent) => {
      if (persisted) window.location.reload();
    };
    window.addEventListener('pageshow', onShow);
    return () => window.removeEventListener('pageshow', onShow);
  }, []);

  const onChange = (state?: NavigatorState) => {
    // Runs on every state change, so the mark follows the current token while the customer is
    // signed in, and goes as soon as another side shows.
    if (getShownSide() === 'SignedInNavigator') {
      storeSession(sessionMark, markOf(tabSession.authToken));
    } else removeSession(sessionMark);
    onNavigate(getActiveRouteName(state) ?? '');
  };

  return (
    <NavigationContainer
      ref={setTopLevelNavigator}
      linking={linking}
      documentTitle={{ enabled: false }}
      onReady={() => onNavigatorReady(onChange)}
      onStateChange={onChange}
      onUnhandledAction={() => {}}
    >
      <Root.Navigator>
        <Root.Screen
          name="SignedOutNavigator"
          component={SignedOutPages}
          listeners={guardBorder('SignedOutNavigator')}
        />
        <Root.Screen
          name="SignedInNavigator"
          component={SignedInPages}
          listeners={guardBorder('SignedInNavigator')}
        />
      </Root.Navigator>
    </NavigationContainer>
  );
});
