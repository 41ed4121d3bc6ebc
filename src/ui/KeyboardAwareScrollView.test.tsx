/*
 * Tests how the scroll view reacts to the keyboard, without a real one. Mocked `Keyboard` methods
 * supply a keyboard whose top edge is at 500 and collect the listeners, which `tell` then calls by
 * event name. `hostAt` stands in for measured views, so each expected margin and scroll position
 * follows from plain sums.
 */
import { Keyboard, ScrollView, TextInput, type KeyboardEvent } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

const keyboard = { screenX: 0, screenY: 500, width: 390, height: 344 };
const listeners = new Map<string, (event: KeyboardEvent) => void>();
const tell = (name: string) =>
  act(() => listeners.get(name)?.({ duration: 0, easing: 'keyboard', endCoordinates: keyboard }));

/** A host view at a given place on the screen. */
const hostAt = (top: number, height: number) =>
  ({
    measure: (report: (...box: number[]) => void) => report(0, 0, 390, height, 0, top),
  }) as unknown as ReturnType<typeof TextInput.State.currentlyFocusedInput>;

it('ends at the top of the keyboard and scrolls the focused input into view', async () => {
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners.set(name, listener);
    return { remove() {} } as ReturnType<typeof Keyboard.addListener>;
  });
  jest.spyOn(Keyboard, 'metrics').mockReturnValue(keyboard);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(hostAt(560, 40));
  const host = jest.spyOn(ScrollView.prototype, 'getNativeScrollRef');
  host.mockReturnValue(hostAt(60, 724));
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  await render(<KeyboardAwareScrollView testID="form" extraScrollHeight={30} />);
  const form = screen.getByTestId('form');

  // An input on another page has the focus.
  await tell('keyboardDidShow');
  // The form has had no focus event yet, so it doesn't scroll for the focused input. Its margin is
  // still set: it ends at 60 + 724 = 784, which is 284 below the keyboard's top.
  expect(scrollTo).not.toHaveBeenCalled();
  expect(form).toHaveStyle({ marginBottom: 284 });
  // The tab bar below the form has disappeared.
  host.mockReturnValue(hostAt(60, 500));
  // The measured height already lacks the margin of 284, so that is added back: 60 + 500 + 284 -
  // 500 = 344.
  await fireEvent(form, 'layout', { nativeEvent: {} });
  expect(form).toHaveStyle({ marginBottom: 344 });
  await tell('keyboardDidHide');
  expect(form).not.toHaveStyle({ marginBottom: 344 });

  await fireEvent.scroll(form, { nativeEvent: { contentOffset: { y: 200 } } });
  await fireEvent(form, 'focus');
  // The input ends at 560 + 40 = 600. With the extra 30 it reaches 130 below the keyboard's top,
  // which is added to the current offset of 200.
  expect(scrollTo).toHaveBeenCalledWith({ y: 200 + 600 + 30 - 500 });
});
