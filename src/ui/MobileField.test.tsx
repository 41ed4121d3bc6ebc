/*
 * Tests the mobile number field inside a small form that, like a real one, can refuse what it is
 * given. The form reports its value to `onNumber`, while the input's `value` shows what the
 * customer sees. The two differ while the field keeps a text that the form can't hold, so many
 * tests check both.
 */
import { useState } from 'react';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { MobileField } from './MobileField';
import { INPUT_NAME } from './PlainTextInput';

const onNumber = jest.fn();

/** A form that accepts only digits, like most. */
function Form({ countryCode }: { countryCode?: string | number }) {
  const [number, setNumber] = useState('');
  // Runs on each render, so the last call has the form's current value.
  onNumber(number);
  return (
    <MobileField
      value={number}
      onChangeText={(text) => /^([1-9]\d*)?$/.test(text) && setNumber(text)}
      countryCode={countryCode}
      maxLength={13}
    />
  );
}

/**
 * Looked up again on each call, so that its `value` comes from the latest render.
 */
const input = () => screen.getByLabelText(INPUT_NAME);

test.each([
  ['+491701234567', 49, '1701234567'],
  ['+49 170 1234567 ', '+49', '1701234567'],
  ['+49 (0)170-1234567', 49, '1701234567'],
  ['0049 170 1234567', 49, '1701234567'],
  ['0170/1234567', 49, '1701234567'],
  ['0170 1234567', undefined, '1701234567'],
  ['+47 412 34 567', 47, '41234567'],
  // May be a complete number that happens to start like the country code.
  ['47123456', 47, '47123456'],
])('%p with country code %p gives %p, filled in or typed', async (text, countryCode, number) => {
  const { rerender } = await render(<Form key="filled" countryCode={countryCode} />);
  await fireEvent.changeText(input(), text);
  expect(onNumber).toHaveBeenLastCalledWith(number);

  // Another key mounts a new form, so typing starts from an empty field.
  await rerender(<Form key="typed" countryCode={countryCode} />);
  // Each key is added to what the field shows by then, as the field may already have removed a
  // prefix or a space.
  for (const key of text) await fireEvent.changeText(input(), String(input().props.value) + key);
  expect(onNumber).toHaveBeenLastCalledWith(number);
  expect(input()).toHaveProp('value', number);
});

test.each([
  ['+47 412 34 567', 'a +49 number'],
  ['+44 20 7946 0000', 'a +49 number'],
  ['0044 20 7946 0000', 'a +49 number'],
  ['Mobile: 170 1234567', 'a +49 number'],
])('%p is rejected with the country code +49, and the field says why', async (text, reason) => {
  await render(<Form countryCode={49} />);
  // Gives the form a valid number first, to show that a rejected text clears it instead of leaving
  // the old number behind.
  await fireEvent.changeText(input(), '15');
  await fireEvent.changeText(input(), text);
  expect(onNumber).toHaveBeenLastCalledWith('');
  expect(input()).toHaveProp('value', text);
  expect(screen.getByText(reason, { exact: false })).toBeOnTheScreen();
  // The text can be deleted or corrected.
  await fireEvent.changeText(input(), text.slice(0, -1));
  expect(input()).toHaveProp('value', text.slice(0, -1));
  await fireEvent.changeText(input(), '151');
  expect(screen.queryByText(reason, { exact: false })).toBeNull();
});

test('a number from another country is accepted once that country is chosen', async () => {
  const { rerender } = await render(<Form countryCode={49} />);
  await fireEvent.changeText(input(), '+47 412 34 567');
  // The refused text is still in the field, and the new country code makes the field read it
  // again. Once the form has the digits, they replace the text.
  await rerender(<Form countryCode={47} />);
  expect(onNumber).toHaveBeenLastCalledWith('41234567');
  expect(input()).toHaveProp('value', '41234567');
});

test('letters typed by mistake are ignored', async () => {
  await render(<Form countryCode={49} />);
  // Without the x or the a, the text equals what the field already shows. It is therefore passed
  // on as it is, and the form's pattern refuses it.
  for (const key of '0x1a5') {
    await fireEvent.changeText(input(), String(input().props.value) + key);
  }
  expect(onNumber).toHaveBeenLastCalledWith('15');
  expect(input()).toHaveProp('value', '15');
});

test('a number that is too long is rejected, not cut off', async () => {
  await render(<Form countryCode={49} />);
  // Both numbers together have 20 digits, more than the 13 allowed, so the form isn't given any of
  // them.
  await fireEvent.changeText(input(), '170 1234567 170 1234567');
  expect(onNumber).toHaveBeenLastCalledWith('');
  expect(screen.getByText('This mobile number is too long')).toBeOnTheScreen();
});

test('the digits before a zero can be deleted and retyped', async () => {
  await render(<Form countryCode={49} />);
  // The third text starts with a zero, which the form's pattern can't hold. The field has to keep
  // showing it, or the 5 typed in front of it would give 51234567.
  for (const text of ['1701234567', '701234567', '01234567', '501234567']) {
    await fireEvent.changeText(input(), text);
    expect(input()).toHaveProp('value', text);
  }
  expect(onNumber).toHaveBeenLastCalledWith('501234567');
});
