import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { MenuProvider } from 'react-native-popup-menu';
import { AppContext, changeBy, initialContext, type AppContextValue } from '#/core/AppContext';
import type { ScreenNavigation } from '#/core/navigation/types';
import { PageInFront } from '#/core/screen/useIsInFront';

const nothing = () => {};

/** The props that the navigator passes to a screen. Navigation does nothing except for `moves`. */
export const screenProps = (moves: Partial<ScreenNavigation> = {}) => ({
  navigation: {
    navigate: nothing,
    replace: nothing,
    goBack: nothing,
    dispatch: nothing,
    openDrawer: nothing,
    closeDrawer: nothing,
    toggleDrawer: nothing,
    prefetchPage: nothing,
    addListener: () => nothing,
    ...moves,
  },
  params: {},
  screenProps: initialContext,
});

type ScreenProps = ReturnType<typeof screenProps>;

/** Opens a screen, or part of one, in a phone's window, with menus and an app context that work. */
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
    replace: navigate,
    goBack,
    addListener: (event, callback) => {
      listeners[event].add(callback);
      return () => void listeners[event].delete(callback);
    },
  });
  // The news has already been loaded.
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
  // Menus only open in a window that has been measured.
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  if (screen.root) await fireEvent(screen.root, 'layout', { nativeEvent: { layout } });
  return {
    navigate,
    goBack,
    /** The messages of all toasts so far. */
    toasts: () => ShowToast.mock.calls.map(([{ message }]) => message),
    /** The current app context. */
    context: () => shared,
    /** Makes the customer leave the page, or come back to it. */
    tell: (event: 'focus' | 'blur') => act(async () => listeners[event].forEach((call) => call())),
  };
}
