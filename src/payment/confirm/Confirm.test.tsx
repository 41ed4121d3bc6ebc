/*
 * Runs the confirmation page against a test service, from typing the one-time password to the
 * transfer's outcome. Submitting sends two requests: a check of the price, then the confirmation
 * that registers the transfer. The tests change, delay or damage one of these answers and then
 * look at the page, the stored transfer, the list of sent transfers and the service's own records.
 * `enterCode` has to come first, as it signs the customer in and stores the transfer that the page
 * reads.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { getPrefData, storeValues } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import { readSentTransfers } from '#/payment/sentTransfers';
import { priceTransfer } from '../../../service/bank/prices';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import Confirm from './Confirm';

const service = serviceForTests();
const check = '/signup/confirmOnetimeTransaction';
const confirmation = '/signup/confirmTransaction';

// Keeps values stored by one test from reaching the next.
beforeEach(() => AsyncStorage.clear());

/** Opens the page with a transfer stored by the earlier steps, and types its one-time password. */
async function enterCode() {
  const asha = signInAsha(service());
  // Priced from the service's own rates, so that the check finds no change unless a test makes
  // one.
  const price = priceTransfer(service().bank.prices, asha, { amount: 1000 });
  storeValues({
    currencyConverter: snapshotOf({ ...price, prefRateFlag: 'N', promoCode: 'DIWALI' }),
    sender_amount_without_promo: 1000,
    bene_id: 'P1001',
    delivery_mode: 200001,
    purpose_id: '3',
    begun_transfer: 'this one',
  });
  const page = await openScreen((props) => <Confirm {...props} />);
  await typeCode();
  return { ...page, asha };
}

/**
 * Also used for a second attempt, since a refusal or a changed price makes the customer ask for
 * the password field again.
 */
async function typeCode() {
  await userEvent.press(screen.getByText('Confirm with OTP'));
  await fireEvent.changeText(
    await screen.findByLabelText(messages.ENTER_SIX_DIGIT_OTP),
    service().bank.oneTimePassword,
  );
}

const submit = () => userEvent.press(screen.getByText(messages.CONFIRM));

test('lets the customer change or resend a transfer that the service refuses to confirm', async () => {
  const { navigate, toasts } = await enterCode();
  const received = 'INR 89798.75, plus the benefit of your promo code DIWALI';
  screen.getByText(`You send EUR 1000.00 to Vikram Rao XXXX4567. The recipient gets ${received}.`);
  // Refuses once only, so the second attempt below gets the service's usual answer.
  service().answer(confirmation, { status: 'fail', message: 'Not to this account.' }, { times: 1 });
  await submit();
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('SelectAccountDetails'));
  expect(toasts()).toEqual(['Not to this account.']);
  // The transfer has to stay stored, or there would be nothing to send again.
  expect(await getPrefData('currencyConverter')).toMatchObject({ senderAmt: 1000 });
  await typeCode();
  await submit();
  await screen.findByText('Your transfer is registered.');
});

test('asks for another confirmation if the recipient would get less than shown', async () => {
  const { toasts, asha } = await enterCode();
  // Changed after the page has shown its price. The new amount equals 995 × 89.25 = 88803.75,
  // which is 995 rupees less than the 89798.75 shown.
  service().bank.prices.rates.EUR = { floating: 89.25, fixed: 89.1 };
  await submit();
  const told =
    'The price has changed: you now send EUR 1000.00, and the recipient gets INR 88803.75. Please confirm the transfer again.';
  await waitFor(() => expect(toasts()).toEqual([told]));
  // The check being the last request proves that no confirmation went out at the old price.
  expect(service().requests.at(-1)?.path).toBe(check);

  await typeCode();
  screen.getByText(/The recipient gets INR 88803.75/);
  await submit();
  await screen.findByText('Your transfer is registered.');
  expect(asha.transfers[0]?.price?.l_lcyAmtWtChrgs).toBe(88803.75);
});

test('asks for another confirmation if the transfer costs more than shown', async () => {
  const { toasts } = await enterCode();
  // The recipient's amount stays at 89798.75 and only the cost rises, from 1000 to 1001, so this
  // covers the sender's side alone.
  const dearer = { l_fcyAmtWtChrgs: 1001, l_lcyAmtWtChrgs: 89798.75 };
  service().answer(check, (answer) => ({ ...answer, landingInfoBean: dearer }));
  await submit();
  await waitFor(() =>
    expect(toasts()).toEqual([
      expect.stringMatching(/^The price has changed: you now send EUR 1001/),
    ]),
  );
  expect(service().requests.at(-1)?.path).toBe(check);
});

test('clears the transfer if the response is lost, as it may be registered', async () => {
  await enterCode();
  service().damage(confirmation, 'part1');
  await submit();
  await screen.findByText(/^We could not find out whether your transfer was registered/);
  // With the stored transfer gone it can't simply be sent again, while the entry among the sent
  // transfers remains for a later reminder.
  expect(await getPrefData('currencyConverter')).toBeUndefined();
  expect(await readSentTransfers()).toHaveLength(1);
});

test('reminds customers of a transfer if they leave while it is being sent', async () => {
  const { tell, asha } = await enterCode();
  // Holds the answer back long enough for the customer to leave before it arrives.
  service().delay(confirmation, 200);
  await submit();
  await waitFor(() => expect(service().requests.at(-1)?.path).toBe(confirmation));
  // The entry exists before the service has answered, so leaving the page can't lose it.
  expect(await readSentTransfers()).toHaveLength(1);
  await tell('blur');
  await waitFor(async () => {
    const trackNo = asha.transfers[0]?.trackingNumber;
    expect(await readSentTransfers()).toMatchObject([{ trackNo }]);
  });
});

test('does not send a transfer if the customer leaves before it has been checked', async () => {
  const { tell, asha } = await enterCode();
  const before = asha.transfers.length;
  service().delay(check, 200);
  await submit();
  await waitFor(() => expect(service().requests.at(-1)?.path).toBe(check));
  await tell('blur');
  // Waits well beyond the 200 ms delay, so that a confirmation wrongly sent after the check would
  // have shown up by now.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  await tell('focus');
  expect(screen.getByRole('button', { name: 'Confirm with OTP' })).toBeEnabled();
  // Compared with the count taken before submitting, so transfers the customer already had don't
  // matter.
  expect(asha.transfers).toHaveLength(before);
});
