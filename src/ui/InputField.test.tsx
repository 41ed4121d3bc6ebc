/*
 * Checks the text fields: where the label stands, which text is shown and which is reported, how
 * errors and passwords appear, and in what order focus is handled. Several tests wrap the field in
 * a small component that plays the screen and holds the value, sometimes refusing or changing it,
 * so that the shown text can be compared with the held one. Time is faked, so the label moves only
 * when a test lets time pass.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { onTypingEnd, onTypingStart } from '#/core/screen/signedInFooter';
import { FloatingLabel } from './FloatingLabel';
import { InputField, type InputFieldProps } from './InputField';
import { PasswordField } from './PasswordField';
import { PlainTextInput } from './PlainTextInput';

// Jest lifts this call above the imports, so the fields and the tests get the same mock functions.
jest.mock('#/core/screen/signedInFooter', () => ({
  onTypingStart: jest.fn(),
  onTypingEnd: jest.fn(),
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

/**
 * The label is the same whatever the placeholder, so a test can have only one field on the screen
 * at a time.
 */
const input = () => screen.getByLabelText('See an informative alert');
const labelLook = () => {
  const { fontSize, top, color } = StyleSheet.flatten(screen.getByText('City').props.style);
  return { fontSize, top, color };
};
const up = { fontSize: 12, top: -17, color: '#4a4a4a' };
const down = { fontSize: 16, top: 2, color: '#AAA' };
/**
 * Runs inside `act` so that the updates made by the timers are applied before the next check.
 */
const settle = () => act(() => jest.advanceTimersByTime(250));

function City(props: InputFieldProps) {
  const [city, setCity] = useState('');
  // The props come last, so a test can replace the value and the handler, as `Name` does below.
  return <InputField placeholder="City" value={city} onChangeText={setCity} {...props} />;
}

describe('the label', () => {
  it('starts raised above a value or a placeholder, and lowered otherwise', async () => {
    await render(<InputField placeholder="City" value="Berlin" />);
    expect(labelLook()).toEqual(up);
    // Another type of component in the same place is mounted anew, so this checks where the label
    // starts, with no time passing.
    await screen.rerender(<FloatingLabel placeholder="Where you live">City</FloatingLabel>);
    expect(labelLook()).toEqual(up);
    await screen.rerender(<InputField key="empty" placeholder="City" value="" />);
    expect(labelLook()).toEqual(down);
  });

  it('rises on focus and drops back when the field is left empty', async () => {
    await render(<City />);
    await fireEvent(input(), 'focus');
    await settle();
    expect(labelLook()).toEqual(up);
    await fireEvent(input(), 'blur');
    await settle();
    expect(labelLook()).toEqual(down);

    await fireEvent(input(), 'focus');
    await fireEvent.changeText(input(), 'Bonn');
    await fireEvent(input(), 'blur');
    await settle();
    expect(labelLook()).toEqual(up);
  });

  it('rises when the screen sets a value, and stays up when the screen clears it', async () => {
    await render(<InputField placeholder="City" value="" />);
    // The second round empties the value from outside, without a blur, which is what would lower
    // the label.
    for (const value of ['Berlin', '']) {
      await screen.rerender(<InputField placeholder="City" value={value} />);
      await settle();
      expect(labelLook()).toEqual(up);
      expect(input().props.value).toBe(value);
    }
  });

  it('sits above the first line of a multiline field', async () => {
    await render(<InputField placeholder="City" value="Berlin" multiline numberOfLines={3} />);
    const label = StyleSheet.flatten(screen.getByText('City').props.style);
    const text = StyleSheet.flatten(input().props.style);
    // The lower edge of the label. Its `top` is -17 when raised, so it makes the sum smaller.
    const endOfLabel = label.marginTop + label.paddingTop + label.top + label.fontSize;
    expect(text.marginTop + text.paddingTop).toBeGreaterThan(endOfLabel);
  });

  it('uses the colours that the screen passes', async () => {
    await render(<InputField placeholder="City" value="Berlin" animatedTextColor="blue" />);
    expect(labelLook().color).toBe('blue');
    await screen.rerender(
      <InputField
        placeholder="City"
        value=""
        animatedTextColor="blue"
        labelStyle={{ color: 'red' }}
      />,
    );
    expect(labelLook().color).toBe('red');
  });
});

it('keeps the typed text if the screen passes no value', async () => {
  await render(<InputField placeholder="City" />);
  await fireEvent.changeText(input(), 'Bonn');
  expect(input().props.value).toBe('Bonn');
});

// Each row holds the entered text, the props and the text that must be shown. Digits of other
// scripts become 0 to 9, and a no-break space or hyphen becomes a plain one. Text that fills
// `maxLength` keeps its invisible mark: with the mark, the fourth row has 5 characters, which is
// the limit. A password keeps its digits as typed, unless the keyboard is numeric; giving
// `securetextentry` at all, even as false, is enough for that.
it.each([
  ['٢٤6', {}, '246'],
  // Copied from a messenger; the invisible character within the Hindi word belongs there.
  ['\u2068+49\u00a0170\u20111234\u2069', {}, '+49 170-1234'],
  ['\u200eक्‍ष', {}, 'क्‍ष'],
  // `maxLength` may have cut off its last digit.
  ['\u20681234', { maxLength: 5 }, '\u20681234'],
  [' 1234 ', { maxLength: 6, keyboardType: 'number-pad' }, ' 1234'],
  ['२४۶６', { keyboardType: 'number-pad', securetextentry: true }, '2466'],
  ['Pass٢', { securetextentry: true }, 'Pass٢'],
  ['Pass٢', { securetextentry: false }, 'Pass٢'],
] as const)('turns %p into plain characters only if that is safe', async (text, props, taken) => {
  await render(<InputField {...props} />);
  await fireEvent.changeText(input(), text);
  expect(input().props.value).toBe(taken);
});

// Commas part the successive contents of the field, each being the whole text and not one key. A
// space at the end is shown but kept from the screen until more text follows, so "Nina Maria " is
// held without its space, and the blur then removes it from view. A space alone is neither held
// nor shown.
test.each([
  // Letter by letter, and in whole words, as keyboards insert suggestions.
  ['Anna,Anna ,Anna M,Anna Ma', 'Anna Ma', 'Anna Ma'],
  ['Nina ,Nina Maria ', 'Nina Maria', 'Nina Maria '],
  ['Bad,Bad ,Bad 5,Bad O', 'Bad O', 'Bad O'],
  ['Bonn ,Bonn', 'Bonn', 'Bonn'],
  [' ', '', ''],
])('after typing %p, the screen holds %p and the field shows %p', async (keys, held, shown) => {
  const onChangeText = jest.fn();
  function Name() {
    const [name, setName] = useState('');
    // Called while rendering, so the mock records what the screen holds and not what the field
    // reports.
    onChangeText(name);
    // This screen ignores any text with a digit. After "Bad 5" it still holds "Bad", and the next
    // entry must arrive as "Bad O" with its space intact.
    return <City value={name} onChangeText={(text) => /\d/.test(text) || setName(text)} />;
  }
  await render(<Name />);
  for (const text of keys.split(',')) await fireEvent.changeText(input(), text);
  expect(onChangeText).toHaveBeenLastCalledWith(held);
  expect(input()).toHaveProp('value', shown);
  await fireEvent(input(), 'blur');
  expect(input()).toHaveProp('value', held);
});

it('hides a space that the screen rejects, but reports it with the next character', async () => {
  const onChangeText = jest.fn();
  await render(<InputField value="1012" rejectsSpaces onChangeText={onChangeText} />);
  await fireEvent.changeText(input(), '1012 ');
  expect(input()).toHaveProp('value', '1012');
  // The input no longer shows the space, so the next key gives "1012A". The field puts the space
  // back and reports "1012 A", which lets the screen judge what was really typed.
  await fireEvent.changeText(input(), '1012A');
  expect(onChangeText.mock.calls).toEqual([['1012'], ['1012 A']]);
});

it('shows letters as typed until the field loses the focus, even if the screen capitalises them', async () => {
  function ZipCode() {
    const [zip, setZip] = useState('');
    // The held value differs from the typed one in two ways: "1012 a" loses its space and becomes
    // "1012A".
    const onChangeText = (text: string) => setZip(text.replace(' ', '').toUpperCase());
    return (
      <InputField {...{ value: zip, onChangeText }} rejectsSpaces autoCapitalize="characters" />
    );
  }
  await render(<ZipCode />);
  await fireEvent(input(), 'focus');
  for (const [entry, shown] of [
    ['1012', '1012'],
    ['1012 ', '1012'],
    ['1012a', '1012a'],
    ['1012ab', '1012ab'],
  ] as const) {
    await fireEvent.changeText(input(), entry);
    expect(input()).toHaveProp('value', shown);
  }
  // The blur brings the held value into view, and a new focus must not bring back the letters as
  // typed.
  for (const event of ['blur', 'focus']) {
    await fireEvent(input(), event);
    expect(input()).toHaveProp('value', '1012AB');
  }
});

it('trims the spaces around an email address', async () => {
  await render(<InputField placeholder="Email" keyboardType="email-address" />);
  await fireEvent.changeText(input(), ' asha@example.com ');
  expect(input().props.value).toBe('asha@example.com');
});

it.each([InputField, PlainTextInput])(
  'shows an error below the field, and nothing for an empty error',
  async (Input) => {
    await render(<Input value="" error="Please enter the city" />);
    const error = screen.getByText('Please enter the city');
    expect(StyleSheet.flatten(error.props.style)).toMatchObject({ color: 'red', fontSize: 13 });
    await screen.rerender(<Input value="" error="" />);
    // The pattern matches any text of at least one character, so an empty error may not leave a
    // visible line behind.
    expect(screen.queryByText(/./)).toBeNull();
  },
);

it('masks a password only if the prop is spelled in lower case', async () => {
  await render(<InputField value="" securetextentry />);
  expect(input().props.secureTextEntry).toBe(true);
  // Typed as a bare object so that the compiler does not compare the prop with those of the field.
  const mixedCase: object = { secureTextEntry: true };
  await screen.rerender(<InputField value="" {...mixedCase} />);
  expect(input().props.secureTextEntry).toBe(false);
});

it("calls the screen's focus and blur handlers before it adjusts the footer", async () => {
  const calls: string[] = [];
  // Recording `autoFocus` shows that the field passes an object with its own setting, besides
  // proving the order.
  jest
    .mocked(onTypingStart)
    .mockImplementation((field) => void calls.push(`start ${field?.autoFocus}`));
  jest.mocked(onTypingEnd).mockImplementation(() => void calls.push('end'));
  await render(
    <InputField autoFocus onFocus={() => calls.push('focus')} onBlur={() => calls.push('blur')} />,
  );
  await fireEvent(input(), 'focus');
  await fireEvent(input(), 'blur');
  expect(calls).toEqual(['focus', 'start true', 'blur', 'end']);

  // Emptied in place, because the mocks keep writing to this same array.
  calls.length = 0;
  await screen.rerender(<PlainTextInput />);
  await fireEvent(input(), 'focus');
  await fireEvent(input(), 'blur');
  expect(calls).toEqual(['start undefined', 'end']);
});

// The button is named after what a press will do, so finding it by name also checks that the name
// changes with the state.
it('hides a password until the customer presses the eye', async () => {
  await render(<PasswordField placeholder="Password" value="secret" />);
  expect(input()).toHaveProp('secureTextEntry', true);
  await fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(input()).toHaveProp('secureTextEntry', false);
  await fireEvent.press(screen.getByRole('button', { name: 'Hide password' }));
  expect(input()).toHaveProp('secureTextEntry', true);
});
