/*
 * Tests the behaviour that the coloured buttons share, mostly through `BaseButton` and a few of
 * its variants. Logging and the press handler both write to `calls`, so one array shows what ran
 * and in which order. `button`, `look` and `press` expect a single button on the screen.
 */
import { StyleSheet, View } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setAnalyticsService } from '#/core/platform/analytics';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { AppText } from './AppText';
import { BaseButton } from './BaseButton';
import { BlueGradientButton } from './BlueGradientButton';
import { GrayButton } from './GrayButton';
import { OrangeGradientButton } from './OrangeGradientButton';
import { WhiteButton } from './WhiteButton';
import { WhiteOrangeButton } from './WhiteOrangeButton';

/**
 * Shared by all tests and emptied before each one. It is cleared in place because the closures
 * below keep hold of this very array.
 */
const calls: string[] = [];
const logEvent = jest.fn((name: string) => void calls.push(`log ${name}`));
const onPress = () => void calls.push('press');

beforeEach(() => {
  calls.length = 0;
  setAnalyticsService({ logEvent, setUserId() {} });
});

const button = () => screen.getByRole('button');
/**
 * Merges the nested style arrays into the values that finally apply, so the tests don't depend on
 * how a variant nests them.
 */
const look = () => StyleSheet.flatten(button().props.style);
const press = () => fireEvent.press(button());

describe('a press', () => {
  // A number is logged as text, 42 as "log 42". An empty ID counts as none, so only the press is
  // recorded.
  it.each([
    ['send', ['log send', 'press']],
    [42, ['log 42', 'press']],
    ['', ['press']],
    [undefined, ['press']],
  ])('with the ID %p is logged first, if there is an ID', async (nativeID, expected) => {
    for (const Button of [BaseButton, OrangeGradientButton, WhiteButton, AnalyticsTouchable]) {
      // `beforeEach` runs once per row, not per component, so the loop must clear the calls
      // itself.
      calls.length = 0;
      await render(<Button nativeID={nativeID} onPress={onPress} />);
      await press();
      expect(calls).toEqual(expected);
      // Two mounted buttons would make `getByRole` throw.
      await screen.unmount();
    }
  });

  it('still runs the handler when logging fails', async () => {
    // Fails for one call only, so the mock records again in later tests.
    logEvent.mockImplementationOnce(() => {
      throw new Error('offline');
    });
    await render(<BaseButton nativeID="send" onPress={onPress} />);
    await press();
    expect(calls).toEqual(['press']);
  });

  it('does nothing on a disabled button, which looks disabled and is announced as such', async () => {
    await render(<OrangeGradientButton disabled nativeID="send" onPress={onPress} />);
    await press();
    expect(calls).toEqual([]);
    expect(button()).toBeDisabled();
    expect(look().opacity).toBe(0.5);
    const grey = { backgroundColor: 'grey' };
    // A style given by the caller takes the place of the default opacity of 0.5.
    await screen.rerender(<WhiteButton disabled disabledContainerStyle={grey} />);
    expect(look()).toMatchObject(grey);
  });
});

it('ignores presses while its handler is still running', async () => {
  let finish = () => {};
  // The promise stays open until the test calls `finish`, which keeps the handler running across
  // the second press.
  const begin = jest.fn(() => new Promise<void>((done) => (finish = done)));
  await render(<BaseButton onPress={begin} />);
  await press();
  await press();
  expect(begin).toHaveBeenCalledTimes(1);
  // `act` also lets the promise callbacks run, and it is one of these that unlocks the button.
  await act(finish);
  await press();
  expect(begin).toHaveBeenCalledTimes(2);
});

it('joins adjacent texts into one label, next to the other children', async () => {
  await render(
    <BaseButton disabled style={{ fontSize: 20 }} styleDisabled={{ color: 'grey' }}>
      Pay {12} EUR
      <View testID="sign" />
      {null}
    </BaseButton>,
  );
  // Three pieces, "Pay ", 12 and " EUR", must become one text, or a screen reader could read them
  // separately. The `null` child leaves no trace.
  const label = screen.getByText('Pay 12 EUR');
  expect(StyleSheet.flatten(label.props.style)).toMatchObject({ fontSize: 20, color: 'grey' });
  expect(screen.getByTestId('sign').parent).toBe(label.parent);
  expect(label.parent).toHaveStyle({ flexDirection: 'row' });

  await screen.rerender(
    <BaseButton>
      <AppText>Alone</AppText>
    </BaseButton>,
  );
  // A lone child sits directly in the button, without the row around it.
  expect(screen.getByText('Alone').parent).toBe(button());
});

it("keeps its own shape or takes the caller's, depending on the variant", async () => {
  const containerStyle = { borderRadius: 12, minHeight: 70, marginTop: 5 };
  await render(<WhiteOrangeButton containerStyle={containerStyle} />);
  // The caller's radius of 12 and height of 70 lose to 4 and 50, while the margin, which the
  // variant leaves open, gets through.
  expect(look()).toMatchObject({ borderRadius: 4, minHeight: 50, marginTop: 5 });
  await screen.rerender(<OrangeGradientButton containerStyle={containerStyle} />);
  expect(look()).toMatchObject({ borderRadius: 4, minHeight: 50, marginTop: 5 });
  await screen.rerender(<WhiteButton containerStyle={containerStyle} />);
  expect(look()).toMatchObject(containerStyle);
  for (const Button of [GrayButton, BlueGradientButton]) {
    await screen.rerender(<Button />);
    expect(look().minHeight).toBe(50);
    // Zero must count as a given height and not fall back to 50.
    await screen.rerender(<Button minHeight={0} />);
    expect(look().minHeight).toBe(0);
  }
});
