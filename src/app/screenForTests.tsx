import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { MenuProvider } from 'react-native-popup-menu';
import { AppContext, changeBy, initialContext, type AppContextValue } from '#/core/AppContext';
import type { ScreenNavigation } from '#/core/navigation/types';
import { PageInFront } from '#/core/screen/useIsInFront';

const nothing = () => {};

/** What the navigator hands to a screen; it leads nowhere except where `moves` says so. */
export const screenProps = (moves: Partial<ScreenNavigation> = {}) => ({
  navigation: {
    navigate: nothing,
    leadOn: nothing,
    goBack: nothing,
    dispatch: nothing,
    openDrawer: nothing,
    closeDrawer: nothing,
    toggleDrawer: nothing,
    fetchPage: nothing,
    addListener: () => nothing,
    ...moves,
  },
  params: {},
  screenProps: initialContext,
});

type ScreenProps = ReturnType<typeof screenProps>;

/**
 * Opens a screen, or a part of one, in a phone's window, with menus that can be opened and an app
 * context that changes as the app's does.
 */
export async function openScreen(
  draw: (props: ScreenProps) => ReactNode,
  start: Partial<AppContextValue> = {},
) {
  const listeners = { focus: new Set<() => void>(), blur: new Set<() => void>() };
  const navigate = jest.fn();
  const goBack = jest.fn();
  const ShowToast = jest.fn<void, Parameters<AppContextValue['ShowToast']>>();
  const props = screenProps({
    navigate,
    leadOn: navigate,
    goBack,
    addListener: (event, callback) => {
      listeners[event].add(callback);
      return () => void listeners[event].delete(callback);
    },
  });
  // The news have been asked for already.
  const tickerValues = { ...initialContext.tickerValues, api_called: true };
  let shared: AppContextValue = { ...initialContext, tickerValues, ...start };

  function Phone() {
    const [state, setState] = useState(shared);
    const [isInFront, setInFront] = useState(true);
    const setContext: AppContextValue['setContext'] = (update, callback) => {
      shared = { ...shared, ...changeBy(update, shared) };
      setState(shared);
      callback?.();
    };
    useEffect(() => {
      listeners.focus.add(() => setInFront(true));
      listeners.blur.add(() => setInFront(false));
    }, []);
    return (
      <AppContext value={{ ...state, ShowToast, setContext }}>
        <MenuProvider skipInstanceCheck>
          <PageInFront value={isInFront}>
            <View>{draw(props)}</View>
          </PageInFront>
        </MenuProvider>
      </AppContext>
    );
  }

  await render(<Phone />);
  // The menu host measures the window before it opens anything.
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  if (screen.root) await fireEvent(screen.root, 'layout', { nativeEvent: { layout } });
  return {
    navigate,
    goBack,
    /** The texts of the toasts so far. */
    toasts: () => ShowToast.mock.calls.map(([{ message }]) => message),
    /** What the app shares at the moment. */
    context: () => shared,
    /** The customer leaves the page, or comes back to it. */
    tell: (event: 'focus' | 'blur') => act(async () => listeners[event].forEach((call) => call())),
  };
}
