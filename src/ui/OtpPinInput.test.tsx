/*
 * Drives OtpPinInput through a small screen that holds the code in state, because the component is
 * controlled and shows only what it is given. The helpers type into the invisible input and read
 * back the visible cells, while two shared mocks record what was reported.
 */
import { useState } from 'react';
import { Platform } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OtpPinInput, type OtpPinInputProps } from './OtpPinInput';

const onCodeChanged = jest.fn();
const onCodeFilled = jest.fn();

/**
 * Passes its own `code` as a second argument to the onCodeFilled mock, so two equal arguments
 * prove that the state was stored before the callback ran.
 */
function Code(props: Partial<OtpPinInputProps>) {
  const [code, setCode] = useState('');
  return (
    <OtpPinInput
      accessibilityLabel="Code"
      code={code}
      onCodeChanged={(newCode) => {
        setCode(newCode);
        onCodeChanged(newCode);
      }}
      onCodeFilled={(filled) => onCodeFilled(filled, code)}
      {...props}
    />
  );
}

const input = () => screen.getByLabelText('Code');
const type = (text: string) => fireEvent.changeText(input(), text);
/**
 * Matches exactly one character, so empty cells are left out. In a focused field the "|" of the
 * active cell would match too.
 */
const cells = () => screen.queryAllByText(/^.$/, { includeHiddenElements: true });
const shown = () => cells().map((cell) => cell.props.children);

beforeEach(() => jest.clearAllMocks());

it('reports each change, and the full code once the screen has stored it', async () => {
  await render(<Code />);
  for (const text of ['1', '12', '123', '1234', '12345']) await type(text);
  expect(onCodeFilled).not.toHaveBeenCalled();
  await type('123456');
  expect(onCodeChanged.mock.calls.flat()).toEqual(['1', '12', '123', '1234', '12345', '123456']);
  expect(onCodeFilled.mock.calls).toEqual([['123456', '123456']]);

  // Dropping to five digits and filling the last cell again must report the new code a second
  // time.
  await type('12345');
  await type('123459');
  expect(onCodeFilled).toHaveBeenLastCalledWith('123459', '123459');
});

it('takes only as many digits from a pasted message as there are cells', async () => {
  await render(<Code />);
  // Eight digits in three scripts: the first six arrive as 123456 in a single change, and 7 and 8
  // are dropped.
  await type('Code: 12 ٣٤ ५६ 78');
  expect(onCodeChanged.mock.calls).toEqual([['123456']]);
  expect(shown()).toEqual(['1', '2', '3', '4', '5', '6']);
});

it.each([
  '12:45 Your OTP for EUR 500 is 246810.',
  'EUR 500 is 246 810',
  'EUR 5 246810 until 12:45',
  'On 25-12-2024 it is 246810',
  'For INR 500 000 it is 246810',
])('finds the code among the other numbers in %j', async (message) => {
  await render(<Code />);
  await type(message);
  expect(onCodeChanged.mock.calls).toEqual([['246810']]);
});

it('clears the code from the pressed cell onwards', async () => {
  await render(<Code />);
  await type('1234');
  // The cell showing 3 has index 2, so the code is cut to its first two characters.
  await fireEvent.press(screen.getByText('3', { includeHiddenElements: true }));
  expect(onCodeChanged).toHaveBeenLastCalledWith('12');
});

it('continues an MPIN even if iOS clears the field at the first key press', async () => {
  await render(<Code mask pinCount={4} />);
  expect(input()).toHaveProp('secureTextEntry', true);
  await fireEvent(input(), 'focus');
  await type('1');
  await type('12');
  await fireEvent(input(), 'blur');
  await fireEvent(input(), 'focus');
  // After the second focus iOS delivers only the new key, which the component appends to the
  // stored "12"; elsewhere the field still holds the earlier text.
  await type(Platform.OS === 'ios' ? '3' : '123');
  await type('1234');
  expect(onCodeChanged.mock.calls.flat()).toEqual(['1', '12', '123', '1234']);
});

it('masks an MPIN, its last character after a moment, and leaves invalid characters to the screen', async () => {
  jest.useFakeTimers();
  await render(<Code mask pinCount={4} />);
  await type('1');
  await type('1a');
  expect(shown()).toEqual(['*', 'a']);
  await type('1a3');
  expect(shown()).toEqual(['*', '*', '3']);
  // The last character stays readable for 500 ms after a change, so 600 ms is enough to mask it.
  await act(() => jest.advanceTimersByTime(600));
  expect(shown()).toEqual(['*', '*', '*']);
  expect(onCodeFilled).not.toHaveBeenCalled();
  jest.useRealTimers();
});
