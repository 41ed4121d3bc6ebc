/*
 * Renders dialogs and a check box, and presses their controls by role or text. Handlers made by
 * `on` push their names into the shared `calls` array, so one `toEqual` checks which of them ran
 * and in what order. The array is emptied before each test, while presses within a test add up.
 * Where a prop changes the outcome, `rerender` gives the mounted component new props instead of
 * mounting a second one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { AppContext, initialContext } from '#/core/AppContext';
import type { Measure } from '#/core/measure';
import { AppText } from './AppText';
import { CheckBox } from './CheckBox';
import { ClickHereMessagePopup } from './ClickHereMessagePopup';
import { DeleteConfirmPopup } from './DeleteConfirmPopup';
import { EnableTouchIdPopup } from './EnableTouchIdPopup';
import { OrangeButton } from './OrangeButton';
import { AlertDialog } from './AlertDialog';

const calls: string[] = [];
const on = (name: string) => () => void calls.push(name);
// Empties the array in place, because the handlers, including those created once in `message`,
// push into this same array.
beforeEach(() => calls.splice(0));

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * A button without an `accessibilityLabel` prop is listed as 'labelled', so it still counts but
 * can't pass for 'Close'.
 */
const buttons = () =>
  screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel ?? 'labelled');

const message = {
  isVisible: true,
  message: 'It exists. Click here to login, else click here to go on',
  submit: on('submit'),
  dismissPopup: on('dismissPopup'),
  closePopUp: on('closePopUp'),
};

test('the close button of a message calls a different handler during sign-up', async () => {
  await render(<ClickHereMessagePopup {...message} />);
  await press('Close');
  await screen.rerender(<ClickHereMessagePopup {...message} fromSignUp />);
  await press('Close');
  expect(calls).toEqual(['dismissPopup', 'closePopUp']);
  await screen.rerender(<ClickHereMessagePopup {...message} isVisible={false} />);
  expect(screen.toJSON()).toBeNull();
});

test('a dialog shows Cancel and Close only if it gets their handlers', async () => {
  const answer = <OrangeButton onPress={on('ok')}>OK</OrangeButton>;
  await render(<AlertDialog text="Leave?">{answer}</AlertDialog>);
  expect(buttons()).toHaveLength(1);
  await screen.rerender(
    <AlertDialog text="Leave?" onCancel={on('cancel')}>
      {answer}
    </AlertDialog>,
  );
  await press('Cancel');
  await press('OK');
  expect(calls).toEqual(['cancel', 'ok']);
  // With neither a child nor `onCancel`, Close is the only button left.
  await screen.rerender(<AlertDialog text="Leave?" onClose={on('close')} />);
  expect(buttons()).toEqual(['Close']);
});

test('a dialog shows a number that the service sends instead of a text', async () => {
  // `JSON.parse` returns `any`, so the compiler accepts the number 500 whatever type the prop
  // declares.
  await render(<AlertDialog text={JSON.parse('500')} />);
  screen.getByText('500');
});

test('each "Click here" in a sign-up message has its own action', async () => {
  await render(<ClickHereMessagePopup {...message} fromSignUp />);
  for (const link of screen.getAllByText('Click here')) await fireEvent.press(link);
  expect(calls).toEqual(['submit', 'dismissPopup']);
});

test.each<[Measure, string, string[]]>([
  ['XHDPI', 'column', ['Confirm', 'Cancel']],
  ['XXHDPI', 'row', ['Cancel', 'Confirm']],
])('at %s the buttons of a deletion are in a %s: %s', async (measure, direction, answers) => {
  await render(
    <DeleteConfirmPopup
      visible
      measure={measure}
      heading="Delete Recipient"
      message="Are you sure?"
      subject={['Meena Iyer', undefined, 'XXXX5667']}
      onDeleteClose={on('close')}
      onDeleteConfirm={on('confirm')}
    />,
  );
  const cancel = screen.getByRole('button', { name: 'Cancel' });
  // This depends on the nesting: the direction is read two levels above the Cancel button, so
  // another wrapper in between would break the check.
  expect(StyleSheet.flatten(cancel.parent?.parent?.props.style).flexDirection).toBe(direction);
  // The pattern matches whole texts only, and the matches come in render order: Confirm first in
  // the column, Cancel first in the row.
  const shown = screen.getAllByText(/^(Cancel|Confirm)$/).map((text) => text.props.children);
  expect(shown).toEqual(answers);
  await press('Confirm');
  await press('Cancel');
  expect(calls).toEqual(['confirm', 'close']);
});

test('pressing the text ticks a check box only with `isTextPressed`, and pressing a link in it never does', async () => {
  const text = (
    <AppText>
      I accept the <AppText onPress={on('terms')}>terms</AppText>
    </AppText>
  );
  await render(<CheckBox isChecked={false} onClick={on('tick')} rightTextView={text} />);
  expect(screen.getByRole('checkbox')).toHaveProp('accessibilityLabel', 'I accept the terms');
  // The anchor picks the outer text, since the nested one starts with "terms".
  await fireEvent.press(screen.getByText(/^I accept/));
  expect(calls).toEqual([]);
  await screen.rerender(
    <CheckBox isChecked={false} isTextPressed onClick={on('tick')} rightTextView={text} />,
  );
  await fireEvent.press(screen.getByText(/^I accept/));
  // If this press also reached the check box, `calls` would hold a second 'tick'.
  await fireEvent.press(screen.getByText('terms'));
  expect(calls).toEqual(['tick', 'terms']);
});

test.each([
  [true, 'Enable Face ID', 'Click on ok to enable Face Id '],
  [false, 'Enable Touch Id', 'Click on ok to enable Touch Id '],
])("the popup names the device's biometric login (notch: %s)", async (iphoneX, title, text) => {
  await render(
    <AppContext value={{ ...initialContext, iphoneX }}>
      <EnableTouchIdPopup confirmEnableTouchId={on('ok')} rejectEnableTouchId={on('cancel')} />
    </AppContext>,
  );
  expect(screen.getByRole('heading')).toHaveTextContent(title);
  // The expected texts end in a space. The default normalizer would trim it from the shown text,
  // so this one returns the text unchanged.
  expect(screen.getByText(text, { normalizer: (shown) => shown })).toBeOnTheScreen();
  await press('Ok');
  await press('Cancel');
  expect(calls).toEqual(['ok', 'cancel']);
});
