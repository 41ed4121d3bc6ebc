/*
 * Checks that the confirmation page tells the customer when a chosen schedule won't be followed.
 */
import { screen } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import type { TransferDetailsParams } from '#/sendmoney/sendMoneyContext';
import { priceOf } from '#/sendmoney/transferForTests';
import Confirmation from './Confirmation';

// A one-time transfer counts as scheduled only with the send-later flag, a recurring one even
// without it.
test.each<[TransferDetailsParams, boolean]>([
  [{}, false],
  [{ transType: 'selectedOneTimeTab', selectedSendLaterTab: false }, false],
  [{ transType: 'selectedOneTimeTab', selectedSendLaterTab: true }, true],
  [{ transType: 'selectedRecurringTab', selectedSendLaterTab: false }, true],
])('with the schedule %j, warns that it does not apply: %s', async (params, isTold) => {
  const { tell } = await openScreen((props) => <Confirmation {...props} params={params} />, {
    landingInfoBeanObj: priceOf(80),
    selectedRecipientAccount: { BENENAME: 'Vikram Rao' },
    selectedPurposeForTransfer: { key: 3, value: 'Education' },
  });
  await tell('focus');
  // Waiting for the recipient's name shows that the page has loaded; on a blank page, the check
  // for no warning would pass for nothing.
  expect(await screen.findByText('Vikram Rao')).toBeOnTheScreen();
  expect(screen.queryAllByText(/^This transfer will be sent once/)).toHaveLength(isTold ? 1 : 0);
});
