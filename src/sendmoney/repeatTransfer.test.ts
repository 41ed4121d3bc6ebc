/*
 * Runs the whole repetition of a past transfer against a fake service, and checks the requests
 * sent, the app context, the stored values, the page opened and the toast. A test replaces single
 * answers to steer the flow into one branch; the other answers stay successful. Navigation is
 * mocked, while the device store is the real one on top of AsyncStorage, so it has to be emptied
 * between tests.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { changeBy, initialContext, type AppContextValue } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { doRepeatTransaction } from './repeatTransfer';
import { priceOf } from './transferForTests';

jest.mock('#/core/navigation/NavigationService', () => ({ navigate: jest.fn() }));

const { recAccError, sourceAccError, purpooseOfTransferErr } = messages.repeatErrormessage;

/**
 * The validation answers with an object even if it objects to nothing. Empty texts match none of
 * the known error messages, so the flow goes on to the summary.
 */
const noObjections = {
  recipientAccountMessage: '',
  purposeMessage: '',
  subPurposeMessage: '',
  sourceMessage: '',
  sourceAccountMessage: '',
};

/**
 * The past transfer has the amount 105 and the new price 100 at a rate of 91, so a test can tell
 * which of the two a value was taken from.
 */
const answers = {
  repeatTransaction: { status: 'success', obj: priceOf(105), deliverymodeId: 200003 },
  IPBasedCountryService: { status: 'success', obj: { ...priceOf(100), l_exchangeRt: 91 } },
  repeatTransactionDetails: {
    status: 'success',
    recipientAccount: { BENEID: 'P1001', BENENAME: 'Asha Rao', bntp: 'INDIVIDUAL' },
    purposeOfTransfer: { PURPOSEID: 3, PURPOSEDESCRIPTION: 'Family' },
  },
  repeatTransactionValidation: { status: 'success', message: noObjections },
  GetPurposePopup: { status: 'success' },
  confirmOnetimeTransaction: { status: 'success' },
};

/** The current transfer, whose recipient has just been changed. */
const onPage = { landingInfoBeanObj: priceOf(1), isUnreviewed: true };

/** Repeats a transfer. Returns the service, the new app context and the toast's message. */
async function repeat(
  changed: Partial<Record<keyof typeof answers, object>> = {},
  last: Partial<AppContextValue> = {},
) {
  // An answer in "changed" replaces the usual one entirely; the two are not merged field by field.
  const service = new FakeService({ ...answers, ...changed });
  let context: Partial<AppContextValue> = onPage;
  const ShowToast = jest.fn();
  const loader: boolean[] = [];
  const host = {
    makeAPICall: service.makeAPICall,
    showLoader: () => loader.push(true),
    hideLoader: () => loader.push(false),
  };
  const setContext: AppContextValue['setContext'] = (update, callback) => {
    context = { ...context, ...changeBy(update, initialContext) };
    // The callback runs at once, so the navigation it contains has happened by the time the
    // repetition ends.
    callback?.();
  };
  await doRepeatTransaction('T1', undefined, host, { ...last, setContext, ShowToast });
  // Checked here for each repetition, failed ones included: the loader is shown once and hidden
  // once.
  expect(loader).toEqual([true, false]);
  return { service, context, toast: ShowToast.mock.lastCall?.[0].message };
}

beforeEach(async () => {
  jest.mocked(navigate).mockClear();
  // The clearing is awaited before the customer is stored, or it could wipe the new values. It
  // also removes the price kept by an earlier test, which the failure cases expect to be missing.
  await AsyncStorage.clear();
  storePrefData('user_id', 'ANNA');
  storePrefData('RESCOUNTRYCODE', 'GER');
});

test('requests a new price for a valid transfer, and opens the summary', async () => {
  const { service, context, toast } = await repeat();
  // The price is requested for the 105 that the customer paid last time. The customer has no
  // category here, so custcatgid is sent as an empty text.
  expect(service.payloadOf('IPBasedCountryService')).toMatchObject({
    txnAmount: 105,
    checkBoxVal: '1',
    custcatgid: '',
    obj: { l_prodID: 100026 },
  });
  // The rate 91 shows that the final check gets the new price, not the one of the past transfer.
  expect(service.payloadOf('confirmOnetimeTransaction')).toMatchObject({
    beneId: 'P1001',
    resCurrencyCode: 'GER',
    noOfTimeType: 'number',
    landingInfoBeanDTO: { l_exchangeRt: 91 },
  });
  // senderAmt stays at the 105 of the past transfer, while the price comes from the new answer.
  // The numeric delivery mode 200003 has become a text.
  expect(context).toMatchObject({
    senderAmt: 105,
    fromPageRepeat: 'Transaction',
    deliveryModeId: '200003',
    userPromoCodes: null,
    selectedRecipientAccount: { BENEID: 'P1001' },
    selectedPurposeForTransfer: { key: 3, value: 'Family' },
    landingInfoBeanObj: { l_exchangeRt: 91 },
  });
  // The page started with isUnreviewed set, so this shows that the mark of the previous transfer
  // was removed.
  expect(context.isUnreviewed).toBeFalsy();
  expect(jest.mocked(navigate).mock.calls).toEqual([['Confirmation']]);
  expect(toast).toBeUndefined();
  expect(await getPrefData('bene_id')).toBe('P1001');
  expect(await getPrefData('purpose_id')).toBe(3);
  // The stored snapshot is made from the new price, hence 100 and not 105.
  expect(await getPrefData('currencyConverter')).toMatchObject({
    senderAmt: 100,
    landingBeanObj: { l_exchangeRt: 91 },
  });
});

// An account objection opens the details before the final check is sent. A purpose objection lets
// the check run first and only then changes which page opens.
test.each([
  [{ recipientAccountMessage: recAccError }, false],
  [{ sourceAccountMessage: sourceAccError }, false],
  [{ purposeMessage: purpooseOfTransferErr }, true],
])('opens the details after the objection %j (checked: %s)', async (objection, isChecked) => {
  const message = { ...noObjections, ...objection };
  const validation = { status: 'success', message };
  const { service, context } = await repeat({ repeatTransactionValidation: validation });
  expect(jest.mocked(navigate).mock.lastCall?.[0]).toBe('SelectAccountDetails');
  expect(service.names.includes('confirmOnetimeTransaction')).toBe(isChecked);
  expect(context.landingInfoBeanObj).toMatchObject({ l_exchangeRt: 91 });
  // The objections travel in the context as messageError, so the details page can read them.
  expect(context.messageError?.purposeMessage).toBe(message.purposeMessage);
});

// The purpose code 7 makes a declaration necessary. Both runs carry an earlier declaration, and
// only the track number decides whether it still holds.
test('asks for a required declaration unless the customer pays for the same transfer again', async () => {
  const purpose = { GetPurposePopup: { status: 'success', purposeCode: 7 } };
  const declared = { isCheckedSecondTermsAndCondtions: true, selectedRemittance: 1 } as const;
  // T0 is the transfer in progress and T1 the one repeated, so the declaration belongs to another
  // transfer and is cleared.
  const other = await repeat(purpose, { ...declared, trackNo: 'T0' });
  expect(jest.mocked(navigate).mock.lastCall?.[0]).toBe('SelectAccountDetails');
  expect(other.context).toHaveProperty('selectedRemittance', undefined);

  const same = await repeat(purpose, { ...declared, trackNo: 'T1' });
  expect(jest.mocked(navigate).mock.lastCall?.[0]).toBe('Confirmation');
  // The property must be absent, not undefined: an update that contained it would erase the choice
  // the customer has made.
  expect(same.context).not.toHaveProperty('selectedRemittance');
});

const unable = 'We are currently unable to initiate your remittance';
const usual = 'Unable to process the request , please try after some time';
const refusal = { status: 'fail', message: 'Not now' };
const invalid = { ...noObjections, purposeMessage: purpooseOfTransferErr };

// Each case stops the flow at another step. Where the service gives a reason, the toast repeats
// it; otherwise the usual text appears. The validation may give its reason as an object of
// objections or as plain text, and both forms are covered.
test.each([
  ['an unknown transfer', { repeatTransaction: refusal }, 'Not now'],
  ['a refused price', { IPBasedCountryService: refusal }, 'Not now'],
  ['a price without amounts', { IPBasedCountryService: { status: 'success' } }, usual],
  ['refused details', { repeatTransactionDetails: { status: 'fail' } }, usual],
  [
    'a refused validation',
    { repeatTransactionValidation: { status: 'fail', message: invalid } },
    purpooseOfTransferErr,
  ],
  ['a validation refused with a message', { repeatTransactionValidation: refusal }, 'Not now'],
  ['a refused check', { confirmOnetimeTransaction: refusal }, 'Not now'],
  ['a lost connection', { repeatTransactionDetails: undefined }, usual],
])('stays on the page and shows a message after %s', async (_case, changed, message) => {
  const { context, toast } = await repeat(changed);
  expect(toast).toBe(message);
  expect(navigate).not.toHaveBeenCalled();
  // The context is written only after the last step that can fail, so it must equal the starting
  // one.
  expect(context).toEqual(onPage);
  expect(await getPrefData('currencyConverter')).toBeUndefined();
});

test('leaves it to the popup to explain a refusal of fixed rupees', async () => {
  const check = { status: 'fail', message: unable };
  const { context, toast } = await repeat({ confirmOnetimeTransaction: check });
  // Only the popup's flag is added; the current transfer keeps its price and its unreviewed mark.
  expect(context).toEqual({ ...onPage, showNoopPopUp: true });
  expect(toast).toBeUndefined();
  expect(navigate).not.toHaveBeenCalled();
});
