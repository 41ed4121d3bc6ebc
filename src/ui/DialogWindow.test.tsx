/*
 * Takes one tree of three dialogs through opening, nesting and closing, and checks which texts are
 * visible after each step. Fake timers are needed because a closed dialog keeps its place in the
 * queue for 500 ms.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

/**
 * Gets the real module even where a mock is registered for it.
 */
const { DialogWindow } = jest.requireActual<typeof import('./DialogWindow')>('./DialogWindow');

test('dialogs open one at a time, and only a nested dialog opens on top of another', async () => {
  jest.useFakeTimers();
  const draw = ({ first = false, second = false, inner = false }) => (
    <>
      {second && (
        <DialogWindow>
          <Text>second</Text>
        </DialogWindow>
      )}
      <DialogWindow visible={first}>
        <Text>first</Text>
        <DialogWindow visible={inner}>
          <Text>inner</Text>
        </DialogWindow>
      </DialogWindow>
    </>
  );
  const shown = () => screen.queryAllByText(/./).map(({ children }) => children.join(''));
  const later = () => act(() => jest.advanceTimersByTimeAsync(1000));

  await render(draw({ first: true }));
  expect(shown()).toEqual(['first']);
  await screen.rerender(draw({ first: true, second: true, inner: true }));
  // Both new dialogs entered after `first`. `second` waits because `first` doesn't contain it,
  // while `inner` lies in `first` and may open.
  expect(shown()).toEqual(['first', 'inner']);

  // The first one is fading out.
  await screen.rerender(draw({ second: true }));
  expect(shown()).toEqual([]);
  await later();
  expect(shown()).toEqual(['second']);

  // Here `second` is unmounted rather than hidden, which must hold back the next dialog just the
  // same.
  await screen.rerender(draw({ first: true }));
  expect(shown()).toEqual([]);
  await later();
  expect(shown()).toEqual(['first']);
});
