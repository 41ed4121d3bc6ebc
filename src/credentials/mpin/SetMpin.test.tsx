/*
 * Takes a signed-in customer through setting an MPIN against a test service: a failed code check,
 * a failed save, then success. One screen stays open throughout, so each step relies on what the
 * one before left in the form.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import SetMpin from './SetMpin';

const service = serviceForTests();

const fieldOf = (label: string) => screen.getByHintText(new RegExp(`^${label}`));

async function enterMpin() {
  await fireEvent.changeText(fieldOf('Set MPIN'), '4711');
  await fireEvent.changeText(fieldOf('Confirm MPIN'), '4711');
}

/**
 * Has to start from the form, because it presses Confirm to get a code. It presses nothing after
 * filling the cells, as the dialog submits a complete code by itself.
 */
async function enterCode() {
  await userEvent.press(screen.getByText('Confirm'));
  const cells = await screen.findByLabelText(messages.ENTER_SIX_DIGIT_OTP);
  await fireEvent.changeText(cells, service().bank.oneTimePassword);
}

test('a failure leads back to the form, and a new MPIN is noted on the device', async () => {
  const customer = signInAsha(service());
  storePrefData('Mpin_mobile_number', customer.mobile);
  const { toasts, navigate, tell } = await openScreen((props) => <SetMpin {...props} />);
  await enterMpin();

  service().refuse('/signup/verifyOTPOthers', 500, { times: 1 });
  await enterCode();
  await waitFor(() => expect(toasts()).toContain('Unable to verify OTP'));
  service().refuse('/mpin/save', 500, { times: 1 });
  await enterCode();
  // The typed MPIN survives the failed save, so the next attempt goes straight to the code.
  await waitFor(() => expect(fieldOf('Set MPIN')).toHaveProp('value', '4711'));
  expect(await getPrefData('pref mpin check')).toBeUndefined();

  // A null message makes the toast fall back to the screen's own text, expected below.
  service().answer('/mpin/save', (answer) => ({ ...answer, message: null }), { times: 1 });
  await enterCode();
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('SendMoneyForRegUser'));
  expect(toasts().at(-1)).toBe('Your MPIN has been set.');
  expect(customer.mpin).toBe('4711');
  expect(await getPrefData('pref mpin check')).toBe(true);
  expect(await getPrefData('Mpin_status_Check')).toBe(true);

  // The next visit starts with an empty form.
  await tell('focus');
  expect(fieldOf('Set MPIN')).toHaveProp('value', '');
});
