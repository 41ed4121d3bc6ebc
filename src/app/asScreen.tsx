import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { AppContext } from '#/core/AppContext';
import { ErrorBoundary } from './ErrorBoundary';
import { OnceLoaded } from '#/ui/lazyView';
import { appNavigation } from '#/core/navigation/NavigationService';
import { loadScreen, readyScreen } from './lazyScreens';
import { PageInFront } from '#/core/screen/useIsInFront';
import type { PageName, ParamsOf, ScreenNavigation } from '#/core/navigation/types';

/** The props that the navigation library passes to a route. */
export interface RouteProps {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

type FocusEvent = 'focus' | 'blur';

interface Listeners extends Record<FocusEvent, Set<() => void>> {
  /** The page's last event, for a part of it that mounts later. */
  told?: FocusEvent;
}

function tell(listeners: Listeners, event: FocusEvent) {
  listeners.told = event;
  [...listeners[event]].forEach((listener) => listener());
}

/** Returns what navigators mount for a page: its screen with the app's own navigation props. */
export function asScreen<Name extends PageName>(name: Name) {
  const load = () => loadScreen(name);
  return function Page({ navigation: navigator, route }: RouteProps) {
    const context = useContext(AppContext);
    const [listeners] = useState<Listeners>(() => ({ focus: new Set(), blur: new Set() }));
    const [navigation] = useState<ScreenNavigation>(() => ({
      ...appNavigation,
      goBack: () => {
        if (navigator.isFocused()) appNavigation.goBack();
      },
      // If this fails, the page loads its script itself when it opens.
      prefetchPage: (name) => void loadScreen(name).catch(() => {}),
      addListener: (event, callback) => {
        listeners[event].add(callback);
        if (listeners.told === event) callback();
        return () => void listeners[event].delete(callback);
      },
    }));
    const { notificationCount, hideMenu, toolbarHeaderName, accountType, iphoneX } = context;
    const screenProps = { notificationCount, hideMenu, toolbarHeaderName, accountType, iphoneX };

    return (
      <ErrorBoundary>
        <OnceLoaded ready={readyScreen(name)} load={load}>
          {(Screen) => (
            <>
              <InFront>
                <Screen
                  navigation={navigation}
                  params={paramsOf<Name>(route)}
                  screenProps={screenProps}
                />
              </InFront>
              <FocusEvents listeners={listeners} />
            </>
          )}
        </OnceLoaded>
      </ErrorBoundary>
    );
  };
}

/** `navigate` has already checked the parameters' type. */
const paramsOf = <Name extends PageName>({ params }: RouteProps['route']) =>
  (params ?? {}) as Partial<ParamsOf<Name>>;

/** Re-renders only the users of `PageInFront` when the page comes to the front or is covered. */
const InFront = ({ children }: { children: ReactNode }) => (
  <PageInFront value={useIsFocused()}>{children}</PageInFront>
);

/**
 * Tells a screen whether it is in front. It mounts together with the screen, whose script may load
 * long after the navigator's own event. A page may also open beneath another one.
 */
function FocusEvents({ listeners }: { listeners: Listeners }) {
  const isFocused = useIsFocused();
  useEffect(() => tell(listeners, isFocused ? 'focus' : 'blur'), [isFocused, listeners]);
  return null;
}
