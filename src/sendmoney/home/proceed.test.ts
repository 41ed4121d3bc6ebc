/*
 * Follows the home page from entry to "Proceed", using a `FakeService` and the real store
 * functions. The entry functions decide what is restored from the app context, which transfer the
 * service proposes and which amount is priced first. `proceedObstacle` then says what is still in
 * the way, and `registerTransfer` turns the service's reply into the next page or a toast.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { initialContext } from '#/core/AppContext';
import { RequestFailure } from '#/core/screen/ask';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { category, homeWith, priceOf, sender } from '#/sendmoney/transferForTests';
import { fetchProposal, enterHome, firstConversion, readStanding } from './homeEntry';
import { forgetOtherRecipient, proceedObstacle, registerTransfer } from './proceed';

beforeEach(() => AsyncStorage.clear());

const complete = { occupationFlag: true, allBeneRelFlag: true };

// The amount is checked first, so an amount of 0 with no details at all still returns "amount". A
// detail flag given as 1 doesn't count as `true`.
test.each([
  ['nothing', homeWith(1000), complete, undefined],
  ['no amount', homeWith(1000, { sendMoneyAmount: 0 }), {}, 'amount'],
  ['an amount below the minimum', homeWith(5, { sendMoneyError: 'x' }), complete, 'amount'],
  ['missing details', homeWith(1000), { ...complete, allBeneRelFlag: false }, 'details'],
  ['details given as 1', homeWith(1000), { ...complete, occupationFlag: 1 }, 'details'],
])('returns what blocks "Proceed": %s', (_case, home, standing, expected) => {
  expect(proceedObstacle(home, standing)).toBe(expected);
});

test('continues with a registered transfer, using the product that the service returns', async () => {
  const service = new FakeService({
    sendMoney: {
      findForward: 'success',
      landingInfoBeanObj: { l_prodID: 100026, promoCode: 'DIWALI' },
    },
  });
  // The code is in lower case and not saved, yet it must be sent, in upper case. A promo code
  // brings no `categoryRate`, hence the 0 below.
  const benefit = { kind: 'promoCode', code: 'diwali', isSaved: false } as const;
  const home = homeWith(1000, { benefit });
  const carried = { conversionMode: '1' as const };
  const next = await registerTransfer(service.makeAPICall, sender, home, carried);
  expect(service.payloadOf('sendMoney')).toMatchObject({
    login: 'DH5BDD==',
    landingInfoBean: { promoCode: 'DIWALI', categoryRate: 0, l_fcyAmtWtChrgs: 1000 },
  });
  // The reply holds only a product and a code, so the amount of 1000 must come from `home`. The
  // product id in the reply replaces the one in the last price.
  expect(next).toMatchObject({
    page: 'SelectAccountDetails',
    context: {
      senderAmt: '1000',
      userPromoCodes: 'DIWALI',
      conversionMode: '1',
      landingInfoBeanObj: { l_fcyAmtWtChrgs: 1000, l_prodID: 100026 },
    },
  });
  // The snapshot is built from the context of the next page, so it has the new product id as well.
  expect(await getPrefData('currencyConverter')).toMatchObject({ productId: 100026 });
});

test('opens the identity check if the service requires it, and reports a refusal', async () => {
  // `findForward` alone selects the outcome. Only an exact "success" leads to the account details,
  // and any value other than that or "kycRedirect" keeps the customer on the page with a toast.
  const register = (sendMoney: object) =>
    registerTransfer(new FakeService({ sendMoney }).makeAPICall, sender, homeWith(1000), {});
  expect(await register({ findForward: 'kycRedirect', UniqueRefNum: 'K1' })).toMatchObject({
    page: 'UserIdentification',
    context: { kycRefNo: 'K1' },
  });
  expect(await register({ findForward: 'fail', message: 'Unknown code' })).toMatchObject({
    toast: { message: 'Unknown code', errortype: 'error' },
  });
});

test('removes a stored recipient unless the customer comes back with an amount', async () => {
  storePrefData('bene_id', '1001');
  // With an amount carried over, the function returns before it reaches the recipient's keys.
  await forgetOtherRecipient({ senderAmt: 100 });
  expect(await getPrefData('bene_id')).toBe('1001');
  await forgetOtherRecipient({});
  expect(await getPrefData('bene_id')).toBeUndefined();
});

test('restores the transfer only if the customer comes back to it', () => {
  const setContext = jest.fn();
  const context = { ...initialContext, setContext, senderAmt: '70', fromPageRepeat: '' };
  expect(enterHome(context, { fromSelectDetailsPage: true })).toMatchObject({ senderAmt: '70' });
  expect(setContext).not.toHaveBeenCalled();
  expect(enterHome(context, {})).toEqual({});
  expect(setContext.mock.lastCall[0]).toMatchObject({ userPromoCodes: null });
  // Checks for the key itself, as its value may be undefined. An update without the key wouldn't
  // say that the old "70" has to go.
  expect(Object.keys(setContext.mock.lastCall[0])).toContain('senderAmt');
});

test('returns the proposed transfer, and throws if there is none', async () => {
  const ask = (postLoginCalculation: object) =>
    fetchProposal(new FakeService({ postLoginCalculation }).makeAPICall, sender);
  const obj = priceOf(1000);
  // "kycRedirect" sets `kycVerified` to true, so the flag means that verification is still due,
  // not done.
  expect(await ask({ kycStatus: 'kycRedirect', obj })).toEqual({
    proposal: obj,
    kycVerified: true,
  });
  await expect(ask({ status: 'success' })).rejects.toThrow(RequestFailure);
});

// With nothing carried over, the proposal's 1000 is priced as direct. A carried `senderAmt` wins
// over `acceptReqAmount`, so 70 is used and not 9. Its mode is "2" unless a mode is carried too or
// the customer comes from "Transaction".
test.each([
  [{}, 1000, true, '1'],
  [{ senderAmt: 70 }, 70, undefined, '2'],
  [{ senderAmt: 70, conversionMode: '1' as const }, 70, undefined, '1'],
  [{ senderAmt: 70, fromPage: 'Transaction', acceptReqAmount: 9 }, 70, undefined, '1'],
  [{ acceptReqAmount: 9 }, 9, undefined, '1'],
])(
  'selects the first amount to price when %j is carried over',
  (carried, amount, isDirect, mode) => {
    const { conversion, conversionMode } = firstConversion(carried, priceOf(1000));
    expect([conversion.amount, conversion.isDirect, conversionMode]).toEqual([
      amount,
      isDirect,
      mode,
    ]);
  },
);

// The flag is true only for "NA" with an individual account. Without a benefit rate it stays
// undefined rather than false, while the terms flag and the offer's amount are still filled in.
test.each([
  ['NA', 'INDIVIDUAL' as const, '25', true],
  ['NA', 'BUSINESS' as const, '25', false],
  ['Y', 'INDIVIDUAL' as const, '25', false],
  ['NA', 'INDIVIDUAL' as const, null, undefined],
])(
  'reads the risk flag "%s" (account type: %s, benefit: %s)',
  (riskFlag, accountType, diffrate, expected) => {
    const reply = { ...category, diffrate, termsFlag: true };
    const standing = readStanding(reply, { riskFlag, accountType }, 1000);
    expect(standing.riskRatingFlag).toBe(expected);
    expect(standing).toMatchObject({ termsFlags: true, offer: { amount: 1000 } });
  },
);
