/*
 * Tests the toast's timing, its replacement rules, its content and its place over dialogs. The
 * tests call show through a ref, as a caller in the app would, and move fake timers forward
 * instead of waiting. The expected times include the fade, so they check ranges and not the exact
 * duration.
 */
import { act, render, screen, within } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState, type AppStateStatus, Modal, StyleSheet, Text } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import type { ToastRequest } from '#/core/AppContext';
import { OverDialog } from '#/ui/overDialogs';
import { Toast } from './Toast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function openToast() {
  const toast = createRef<Toast>();
  await render(<Toast ref={toast} />);
  return {
    // Wrapping the call in act lets the state update render before the test looks at the screen.
    show: (request: ToastRequest) => act(async () => toast.current?.show(request)),
    wait: (time: number) => act(() => jest.advanceTimersByTimeAsync(time)),
  };
}

test('only one toast shows at a time, always for the same duration', async () => {
  const { show, wait } = await openToast();
  // The requested 16 seconds must have no effect: the toast is gone after 1000 + 2500 = 3500 ms.
  // The second message is dropped, not queued, so neither text is left by then.
  await show({ message: 'first', duration: 16_000 });
  await wait(1000);
  await show({ message: 'second' });
  screen.getByText('first');
  await wait(2500);
  expect(screen.queryByText(/first|second/)).toBeNull();
  await show({ message: 'third' });
  screen.getByText('third');
});

test('a toast requested while the app is in the background shows when the customer returns', async () => {
  // The spy must be in place before the toast mounts, because the component subscribes on
  // mounting.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { show, wait } = await openToast();
  const turn = async (state: AppStateStatus) => {
    // The state is set before the listener is called, since the toast reads AppState.currentState
    // and ignores the listener's argument.
    AppState.currentState = state;
    await act(async () => listen.mock.lastCall?.[1](state));
  };
  await turn('background');
  await show({ message: 'Not saved', errortype: 'error' });
  // A minute in the background uses up none of the toast's time. Its countdown starts on the
  // return: still there after 2500 ms, gone after 3500 ms.
  await wait(60_000);
  await turn('active');
  await wait(2500);
  screen.getByText('Not saved');
  await wait(1000);
  expect(screen.queryByText('Not saved')).toBeNull();
});

// The first wait is early in the success message's life, the second close to its end.
test.each([100, 3100])('an error replaces a success message after %p ms', async (time) => {
  const { show, wait } = await openToast();
  await show({ message: 'Login Successful' });
  await wait(time);
  await show({ message: 'The code was not sent', errortype: 'error' });
  expect(screen.queryByText('Login Successful')).toBeNull();
  // In the second case this is 6000 ms after the first toast, so the error must run on its own
  // timer. While it shows, both a success and another error are dropped.
  await wait(2900);
  await show({ message: 'Saved' });
  await show({ message: 'Not saved', errortype: 'error' });
  screen.getByText('The code was not sent');
  await wait(500);
  expect(screen.queryAllByText(/./)).toEqual([]);
});

test.each<[string, ToastRequest, string | null, string | null]>([
  ['a missing message', {}, 'Unable to process the request, please try after some time', '✓'],
  ['an error', { message: 'No', errortype: 'error' }, 'No', '✕'],
  ['a function', { message: () => 'Made now' }, 'Made now', '✓'],
  ['a view', { message: <Text>Own look</Text> }, 'Own look', null],
  ['an empty text', { message: '' }, null, null],
  // The service may send these instead of a text.
  ['a number', JSON.parse('{"message":7}'), '7', '✓'],
  ['an object', JSON.parse('{"message":{"code":7}}'), null, null],
])('the toast shows the right text and icon for %s', async (_case, request, text, mark) => {
  const { show } = await openToast();
  await show(request);
  const texts = screen.queryAllByText(/./).map(({ props }) => props.children);
  // The icon comes before the text in the tree. Nulls are filtered out, so a case with neither
  // expects an empty list.
  expect(texts).toEqual([mark, text].filter(Boolean));
});

test('a toast shows in an open dialog, and stays in place when the dialog closes', async () => {
  const toast = createRef<Toast>();
  const page = (isOpen: boolean) => (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Toast ref={toast} />
      {isOpen && (
        <Modal testID="dialog">
          <OverDialog />
        </Modal>
      )}
    </SafeAreaProvider>
  );
  // Climbs from the text to the box and then to the overlay, which carries the top inset.
  const place = () => StyleSheet.flatten(screen.getByText('Try again').parent?.parent?.props.style);
  await render(page(true));
  await act(async () => toast.current?.show({ message: 'Try again' }));
  within(screen.getByTestId('dialog')).getByText('Try again');
  expect(place()).toMatchObject({ top: 47 });
  // The toast's component stays mounted, so its request and its running timer must survive the
  // loss of the dialog that displayed it.
  await screen.rerender(page(false));
  screen.getByText('Try again');
  expect(place()).toMatchObject({ top: 47 });
  await act(() => jest.advanceTimersByTimeAsync(3500));
  expect(screen.queryByText('Try again')).toBeNull();
});
