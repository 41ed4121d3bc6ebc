import { act, render } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { AppContext, initialContext, type AppContextValue } from '#/core/AppContext';
import type { ScreenNavigation } from '#/core/navigation/types';

/** Draws a part of a page with an app context that changes as the app's does. */
export async function renderOnPage(
  draw: (navigation: Pick<ScreenNavigation, 'addListener'>) => ReactNode,
  start: Partial<AppContextValue> = {},
) {
  const listeners = { focus: new Set<() => void>(), blur: new Set<() => void>() };
  const ShowToast = jest.fn<void, Parameters<AppContextValue['ShowToast']>>();
  const navigation: Pick<ScreenNavigation, 'addListener'> = {
    addListener: (event, callback) => {
      listeners[event].add(callback);
      return () => void listeners[event].delete(callback);
    },
  };

  function Page() {
    const [context, setState] = useState<AppContextValue>({ ...initialContext, ...start });
    const setContext: AppContextValue['setContext'] = (update, callback) => {
      setState((state) => ({ ...state, ...update }));
      callback?.();
    };
    return (
      <AppContext value={{ ...context, ShowToast, setContext }}>{draw(navigation)}</AppContext>
    );
  }
  await render(<Page />);

  return {
    /** The texts of the toasts so far. */
    toasts: () => ShowToast.mock.calls.map(([{ message }]) => message),
    /** The customer leaves the page, or comes back to it. */
    tell: (event: 'focus' | 'blur') => act(async () => listeners[event].forEach((call) => call())),
  };
}
