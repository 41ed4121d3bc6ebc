/*
 * Tests the page that asks for the recipient and purpose of a transfer, by pressing its buttons
 * and reading the screen, the shared context and the device store. A fake service answers from a
 * fixed table, and its answers can be held back and released one at a time to play out requests
 * that overlap with new choices. The cases cover redirects, preselected values, declarations and
 * answers that arrive too late.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { AppContextValue } from '#/core/AppContext';
import { openScreen } from '#/app/screenForTests';
import { getPrefData, storePrefData, type ServiceId } from '#/core/store/deviceStore';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import { priceOf } from '#/sendmoney/transferForTests';
import SelectAccountDetails from './SelectAccountDetails';

/**
 * The two recipients differ in bntp, so that a test can tell from the device store which one was
 * saved.
 */
const vikram = {
  BENEID: 'P1',
  BENENAME: 'Vikram Rao A/c No. X1',
  MASKEDACCNO: 'X1',
  bntp: 'INDIVIDUAL',
};
const lotus = { BENEID: 'P2', BENENAME: 'Lotus A/c No. X2', MASKEDACCNO: 'X2', bntp: 'BUSINESS' };
/**
 * The one purpose here that needs a declaration. It has the form that the page keeps, with key and
 * value, while the service sends PURPOSEID and PURPOSEDESCRIPTION.
 */
const house = { key: 5, value: 'Buying a house' };

const answers = {
  selectRecipientList: { status: 'success', result: [vikram, lotus] },
  PurposeOfTransferList: {
    status: 'success',
    result: [
      { PURPOSEID: 3, PURPOSEDESCRIPTION: 'Education' },
      { PURPOSEID: house.key, PURPOSEDESCRIPTION: house.value },
    ],
  },
  // Answers by purpose: key 5 gives the code 'S5', which opens the declaration, and key 3
  // (Education) gives no code, so Review can go on.
  GetPurposePopup: (payload: { purposeId?: ServiceId }) => ({
    status: 'success',
    purposeCode: payload.purposeId === house.key ? 'S5' : undefined,
  }),
  confirmOnetimeTransaction: {
    status: 'success',
    deliveryMode: '200003',
    landingInfoBean: priceOf(70),
  },
};

/**
 * Builds only the fields given here, hence the cast. The amount decides whether the confirmation
 * belongs to the open transfer, which is priced at 80 in these tests.
 */
const confirmationOfTransfer = (amount: number) =>
  ({
    standing: 'registered',
    transfer: { context: {}, bean: priceOf(amount) },
  }) as AppContextValue['confirmation'];

// With real timers, the delayed check of an earlier purpose could run too early on a slow machine.
jest.useFakeTimers();

/** Opens the page as it opens from the home page. */
async function open(start: Partial<AppContextValue> = {}) {
  const service = new FakeService(answers);
  const page = await openScreen(
    (props) => <SelectAccountDetails {...props} makeAPICall={service.makeAPICall} />,
    { landingInfoBeanObj: priceOf(80), ...start },
  );
  // The page loads its data when it is entered, not when it is mounted, so the test has to report
  // the focus itself.
  await page.tell('focus');
  return { ...page, service };
}

/** Lets the delayed check of a purpose from an earlier visit start. */
const aMoment = () => act(async () => void (await jest.advanceTimersByTimeAsync(700)));

/**
 * The button's accessible name ends with the chosen purpose or with the error shown in its place.
 * Awaiting this is therefore a check in itself: it fails if that text doesn't appear.
 */
const purpose = (name: string) =>
  screen.findByRole('button', { name: `Purpose For Transfer, ${name}` });
const declaration = () => screen.queryByText('I confirm that currently I am :');

const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

async function choose(list: RegExp, choice: string) {
  await press(list);
  await fireEvent.press(await screen.findByText(choice));
  // Waits until the menu has closed, so that the next press doesn't meet a list that is still
  // open.
  await waitFor(() => expect(screen.queryByRole('menuitem')).toBeNull());
}

beforeEach(async () => {
  await AsyncStorage.clear();
  // Stored after the clearing, and with the same price of 80 that open() puts into the context.
  storePrefData('currencyConverter', snapshotOf(priceOf(80)));
});

test('redirects to the home page if there is no price', async () => {
  // This bean has an amount but no price. The page calls replace, which the navigate mock records
  // too, and it must stop before asking for recipients.
  const { service, navigate } = await open({ landingInfoBeanObj: { l_fcyAmtWtChrgs: 80 } });
  expect(navigate.mock.calls).toEqual([['SendMoneyForRegUser']]);
  expect(service.names).not.toContain('selectRecipientList');
});

test('redirects to the home page if the transfer was already sent', async () => {
  const { service, navigate } = await open({ confirmation: confirmationOfTransfer(80) });
  expect(navigate.mock.calls).toEqual([['SendMoneyForRegUser']]);
  expect(service.names).not.toContain('selectRecipientList');
});

test('lets the customer select a recipient for a new transfer after sending another', async () => {
  // The confirmation is for 500 and the open transfer for 80, so it must not lock the page.
  const { service, navigate } = await open({ confirmation: confirmationOfTransfer(500) });
  await waitFor(() => expect(service.names).toContain('selectRecipientList'));
  expect(navigate).not.toHaveBeenCalled();
});

test('passes a recipient selected on an earlier page to the summary', async () => {
  // Only the device store knows this recipient. The stored id 2 has to lead to Lotus, whose BENEID
  // is P2.
  storePrefData('bene_id', 2);
  const { context, navigate } = await open();
  await choose(/^Purpose/, 'Education');
  await press(/^Review/);
  expect(navigate).toHaveBeenLastCalledWith('Confirmation');
  // The price went in as 80 and comes out as 70, because the answer to the Review request replaces
  // it.
  expect(context()).toMatchObject({
    selectedRecipientAccount: lotus,
    selectedPurposeForTransfer: { key: 3, value: 'Education' },
    purposeId: 3,
    deliveryModeId: '200003',
    landingInfoBeanObj: priceOf(70),
  });
  expect(await getPrefData('beneficiary_recipient')).toBe('BUSINESS');
});

test('restores the purpose of an earlier visit, but asks for its declaration and keeps a newer choice', async () => {
  const { tell } = await open({
    selectedRecipientAccount: vikram,
    selectedPurposeForTransfer: house,
  });
  // The purpose is selected at once, but Review asks for its declaration.
  await purpose(house.value);
  await press(/^Review/);
  await waitFor(() => expect(declaration()).toBeOnTheScreen());
  await press('Close');
  expect(declaration()).toBeNull();
  // Closing the declaration has deselected the purpose, so this Review finds none and shows the
  // error.
  await press(/^Review/);
  await purpose('Please select purpose of transfer');

  // The context still holds the purpose, so the second visit restores it and schedules its check.
  // Choosing Education must cancel that check, or the declaration would open about a purpose that
  // is no longer selected.
  await tell('blur');
  await tell('focus');
  await choose(/^Purpose/, 'Education');
  await aMoment();
  await purpose('Education');
  expect(declaration()).toBeNull();
});

test('blocks Review until the service has said whether a declaration is required', async () => {
  const { service, context } = await open({ selectedRecipientAccount: vikram });
  await waitFor(() => expect(service.names).toContain('PurposeOfTransferList'));
  // From here answers wait until they are released by number, counted from 0 in the order of the
  // requests.
  const arrive = service.hold();
  await choose(/^Purpose/, house.value);
  await press(/^Review/);
  await act(async () => arrive(0));
  await act(async () => arrive(1));
  // Both answers are in, but the declaration hasn't been made: the transfer must not go out for
  // confirmation, and the purpose must not be stored yet.
  expect(service.names).not.toContain('confirmOnetimeTransaction');
  expect(await getPrefData('purpose_id')).toBeUndefined();

  await userEvent.press(screen.getByRole('radio', { name: /^a non-resident Indian/ }));
  await userEvent.press(screen.getByRole('radio', { name: 'Commercial' }));
  await userEvent.press(screen.getByText(/^I hereby declare/));
  await press('Submit');
  expect(declaration()).toBeNull();
  // The context holds the answers as the numbers 0 and 1, while the store below gets '1' and the
  // text 'Commercial', together with the service's code 'S5'.
  expect(context()).toMatchObject({
    selectedRadioBtnState: 0,
    selectedRemittance: 1,
    isCheckedSecondTermsAndCondtions: true,
  });
  expect(await getPrefData('purpose_id')).toBe(house.key);
  expect(await getPrefData('purpose_detail')).toMatchObject({
    immovableValue: 'S5',
    getRadio1Popup5: '1',
    getRadio2Popup5: 'Commercial',
  });
  await press(/^Review/);
  expect(service.names).toContain('confirmOnetimeTransaction');

  // The declaration also counts for another recipient.
  await choose(/^Select Recipient/, 'Lotus');
  // Changing the recipient removes the stored declaration, but the page still remembers that one
  // was made. Request 2, the confirmation, stays held; 3 loads the purposes for Lotus and 4 asks
  // about the purpose again, after which the declaration is stored without a popup.
  expect(await getPrefData('purpose_detail')).toBeUndefined();
  await act(async () => arrive(3));
  await choose(/^Purpose/, house.value);
  await act(async () => arrive(4));
  expect(declaration()).toBeNull();
  expect(await getPrefData('purpose_detail')).toMatchObject({ getRadio2Popup5: 'Commercial' });
});

test('stays on the page if the customer chooses again while Review is pending', async () => {
  const { service, navigate } = await open({ selectedRecipientAccount: vikram });
  await choose(/^Purpose/, 'Education');
  const arrive = service.hold();
  await press(/^Review/);
  await choose(/^Purpose/, house.value);
  // Request 0 belongs to Review and succeeds, but for Education. The purpose is now the house, so
  // the answer must be dropped; request 1 then opens the declaration for it.
  await act(async () => arrive(0));
  expect(navigate).not.toHaveBeenCalled();
  await act(async () => arrive(1));
  expect(declaration()).toBeOnTheScreen();
});

test('clears the purpose and its pending declaration when the recipient changes', async () => {
  const { service } = await open({ selectedRecipientAccount: vikram });
  await waitFor(() => expect(service.names).toContain('PurposeOfTransferList'));
  const arrive = service.hold();
  await choose(/^Purpose/, house.value);
  await choose(/^Select Recipient/, 'Lotus');
  expect(await getPrefData('purpose_id')).toBeUndefined();
  // Request 0 asks about the house for Vikram. Its answer comes after the change to Lotus and must
  // not open a declaration.
  await act(async () => arrive(0));
  expect(declaration()).toBeNull();
  // The other recipient's purposes are still loading.
  await press('Purpose For Transfer');
  await screen.findByText('Loading…');
  await act(async () => arrive(1));
  await fireEvent.press(await screen.findByText('Education'));
  await purpose('Education');
});
