/*
 * Tests sending money from end to end: prices, limits, benefits, promo codes, recipients, repeated
 * transfers and what can block a transfer. Requests go through a test client to a service that is
 * started afresh for each test, so a test may change customers without affecting the next. The
 * helpers price, send and confirm speak as asha through the shared ask, and as gives a function
 * for another user. The order of requests within a test matters, because the service remembers
 * earlier steps.
 */
import { Client } from '../clientForTests';
import { startService, type Service } from '../startService';

/**
 * Both are replaced before each test. The helpers below read ask when they are called, so they
 * always reach the current service.
 */
let service: Service;
let ask: (path: string, payload?: object) => ReturnType<Client['ask']>;
beforeEach(async () => {
  // The helpers send only the fields that a test is about, not everything the app would send,
  // which is why the service starts with this option.
  service = await startService({ takesPartialRequests: true });
  ask = as('asha');
});
afterEach(() => service.close());

/**
 * Makes one client and one set of headers per call, so requests through the returned function
 * share them. It needs a running service, so call it inside a test or hook.
 */
const as = (userId: string) => {
  const client = new Client(service);
  const headers = client.bearer(userId);
  return (path: string, payload: object = {}) => client.ask(path, payload, headers);
};

/**
 * A checkBoxVal of 1, the default, asks for the floating rate and 2 for the fixed one.
 */
const price = (txnAmount: unknown, obj: object = {}, checkBoxVal: unknown = 1) =>
  ask('/moneytransfer/IPBasedCountryService', { txnAmount, obj, checkBoxVal });
/**
 * The bean is spread after the default, so a test can replace the amount of 1000, as the limit
 * test does.
 */
const send = (bean: object) =>
  ask('/signup/sendMoney', { landingInfoBean: { l_fcyAmtWtChrgs: 1000, ...bean } });
const confirm = (beneId: string, bean: object = {}) =>
  ask('/signup/confirmOnetimeTransaction', {
    beneId,
    landingInfoBeanDTO: { l_fcyAmtWtChrgs: 1000, ...bean },
  });

// The fee comes off before the conversion: 1000 - 5 = 995, and 995 * 90.25 = 89798.75. The rate of
// 500 and the couponPaise of 900 in the request must leave no trace, which categoryRate 0
// confirms.
it('prices an amount at the floating and the fixed rate, ignoring the rate that the app sends', async () => {
  expect(await price('1000', { l_prodID: 100005, l_exchangeRt: 500, couponPaise: 900 })).toEqual({
    status: 'success',
    obj: expect.objectContaining({
      l_fcyAmtWtChrgs: 1000,
      l_commissionVal: 5,
      l_transferAmt: 995,
      l_exchangeRt: 90.25,
      l_lcyAmt: 89798.75,
      l_lcyAmtWtChrgs: 89798.75,
      categoryRate: 0,
      l_prodID: 100005,
    }),
  });
  // At the fixed rate the same 995 gives 995 * 90.1 = 89649.5, under another product id.
  expect(await price(1000, {}, 2)).toMatchObject({
    obj: { l_exchangeRt: 90.1, l_lcyAmtWtChrgs: 89649.5, l_prodID: 100026 },
  });
  // For 100 EUR the answer has the floating rate's product although the request asks for the fixed
  // one.
  expect(await price(100, {}, 2)).toMatchObject({ obj: { l_prodID: 100005 } });
});

it.each([
  ['9.99', 'success', 'Transfer amount cannot be less than 10 EUR'],
  ['10', 'success', expect.stringMatching(/^A floating rate will be applied/)],
  ['350', 'success', 'Amount is valid'],
  ['15000', 'success', expect.stringMatching(/^A floating rate will be applied/)],
  ['15000.01', 'fail', expect.stringContaining('15000 EUR')],
])('answers the limit check for %s with %s', async (amount, status, message) => {
  expect(await ask('/commons/getLimit', { amount })).toEqual({ status, message });
  // The limit check answers 'success' even for 9.99 and puts the problem only in its message, so
  // the status alone doesn't tell whether sendMoney will accept the amount. The minimum has to be
  // tested separately here.
  const isSendable = Number(amount) >= 10 && status === 'success';
  expect(await send({ l_fcyAmtWtChrgs: amount })).toMatchObject({
    findForward: isSendable ? 'success' : 'fail',
  });
});

// The benefit is 25 paise per euro: 90.25 + 0.25 = 90.5, and on the 995 left after the fee that
// makes 995 * 0.25 = 248.75 INR. Added to 89798.75, this gives the 90047.5 expected below.
it('applies the category benefit only to amounts that qualify', async () => {
  expect(await ask('/commons/getCustCategory')).toMatchObject({ diffrate: '25', termsFlag: true });
  const apply = (diffRate: string) =>
    ask('/signup/applyCategoryBenifit', {
      diffRate,
      landingInfoBeanDTO: { l_fcyAmtWtChrgs: 1000 },
    });
  expect(await apply('diffValue')).toMatchObject({
    couponPaise: 25,
    exchangeRatePromo: 90.5,
    finalSavedAmountCurrency: '248.75 INR',
  });
  expect(await apply('diffValueReset')).toMatchObject({ couponPaise: 0, prefRateFlag: 'N' });
  // The benefit adds to the floating rate on screen, although the app sends the fixed rate's product.
  expect(await price(1000, { prefRateFlag: 'Y', l_prodID: 100026 }, '1')).toMatchObject({
    obj: { categoryRate: 248.75, l_lcyAmtWtChrgs: 90047.5 },
  });
  // The flag asks for the benefit, but 99 EUR is too little to qualify, so the service must decide
  // by the amount as well.
  expect(await price(99, { prefRateFlag: 'Y' })).toMatchObject({ obj: { categoryRate: 0 } });
});

it('applies a promo code only to the transfer that it was entered for', async () => {
  // Plain JavaScript objects inherit a property named "constructor", so a careless lookup by code
  // would find something there. It must be refused like a code that doesn't exist.
  for (const promoCode of ['NOSUCH', 'constructor']) {
    expect(await send({ promoCode })).toMatchObject({
      findForward: 'fail',
      message: expect.stringContaining('not valid'),
    });
  }
  expect(await send({ promoCode: 'WELCOME' })).toMatchObject({
    findForward: 'success',
    landingInfoBeanObj: { promoCode: 'WELCOME' },
  });
  // The confirmation doesn't send the code, so WELCOME must have been remembered from sendMoney.
  // Its value here is 497.5, which is 995 * 0.5.
  expect(await confirm('P1001')).toMatchObject({
    status: 'success',
    deliveryMode: '200001',
    receName: 'Vikram Rao',
    landingInfoBean: { promoCode: 'WELCOME', categoryRate: 497.5 },
  });
  // Repeating an old transfer starts a different one, so the remembered code must be gone at the
  // next confirmation. That one also gives the id without its "P".
  await ask('/managetransactions/repeatTransaction', { trackNo: 'G2N10000022' });
  expect(await confirm('1002')).toMatchObject({
    deliveryMode: '200003',
    landingInfoBean: { promoCode: '', categoryRate: 0 },
  });
});

it("accepts only the customer's own recipients, and repeats only their own transfers", async () => {
  const { result } = await as('karan')('/moneytransfer/selectRecipientList');
  expect(result).toEqual([
    {
      BENEID: 'P1041',
      BENENAME: 'Nisha Shah A/c No. XXXX6778',
      MASKEDACCNO: 'XXXX6778',
      ACCNO: '917010045566778',
      DELIVERYMODEID: 200003,
      DELIVERYMODEDESC: 'Other Bank Account',
      bntp: 'INDIVIDUAL',
      exOrNonExpress: 'Non Express Beneficiary',
      NICKNAME: 'nisha',
      BANK: 'Axis Bank',
    },
  ]);
  // P1041 is on karan's list, but confirm speaks as asha, so a recipient that exists must still be
  // refused.
  expect(await confirm('P1041')).toMatchObject({ status: 'fail' });

  const trackNo = 'G2N10000022';
  const paths = ['', 'Details', 'Validation'].map(
    (step) => `/managetransactions/repeatTransaction${step}`,
  );
  // The transfer is asha's. For karan the three steps must answer 404, and asha's success proves
  // that the number itself is right.
  for (const path of paths) {
    expect(await as('karan')(path, { trackNo })).toMatchObject({ code: 404 });
    expect(await ask(path, { trackNo })).toMatchObject({ status: 'success' });
  }
});

it('reports a deleted recipient when a transfer is repeated', async () => {
  // This relies on findCustomer returning the object that the service itself uses, so that
  // emptying the list here affects the request below. The condition is there for the type, as the
  // customer may be undefined.
  const asha = service.bank.findCustomer('asha');
  if (asha) asha.recipients = [];
  expect(
    await ask('/managetransactions/repeatTransactionValidation', { trackNo: 'G2N10000022' }),
  ).toMatchObject({
    message: { recipientAccountMessage: expect.stringContaining('not active'), purposeMessage: '' },
  });
});

it('blocks transfers while details or documents are missing, and saves the answers on terms and risk', async () => {
  const bean = { landingInfoBean: { l_fcyAmtWtChrgs: 1000 } };
  // The two customers are stopped in different ways: leela gets a plain failure, while divya is
  // sent on to the document check with a reference number.
  expect(await as('leela')('/signup/sendMoney', bean)).toMatchObject({ findForward: 'fail' });
  expect(await as('divya')('/signup/sendMoney', bean)).toEqual({
    findForward: 'kycRedirect',
    UniqueRefNum: 'KYC700105',
  });

  // Reads each value before and after it is saved, so a fixed answer couldn't pass. The terms are
  // sent as the text 'true' and come back as a boolean.
  const ravi = as('ravi');
  expect(await ravi('/commons/getCustCategory')).toMatchObject({ termsFlag: false });
  await ravi('/signup/updateTerms', { custId: '700102', termsFlag: 'true' });
  expect(await ravi('/commons/getCustCategory')).toMatchObject({ termsFlag: true });
  expect(await ravi('/login/PostLoginService')).toMatchObject({ custRiskFlag: null });
  await ravi('/login/riskRatingLogin', { custFlag: 'N' });
  expect(await ravi('/login/PostLoginService')).toMatchObject({ custRiskFlag: 'N' });
});

// Goes through the whole private list and collects the names of purposes with a declaration code.
// Comparing the complete list also catches a code on a purpose that shouldn't have one.
it('asks for a declaration only for property purchases', async () => {
  const { result } = await ask('/commons/PurposeOfTransferList');
  const due = [];
  for (const { PURPOSEID, PURPOSEDESCRIPTION } of result) {
    const { purposeCode } = await ask('/commons/GetPurposePopup', { purposeId: PURPOSEID });
    if (purposeCode) due.push(PURPOSEDESCRIPTION);
  }
  expect(due).toEqual(['Purchase of immovable property in India']);
});

it('prices transfers for visitors', async () => {
  const client = new Client(service);
  // Hides the outer ask on purpose within this test: it sends no bearer headers, so the price must
  // be available without signing in.
  const ask = (payload: object) => client.ask('/signup/NonLoginCalculation', payload);
  expect(await ask({ amount: 1000, currType: 'EUR', mode: '100005' })).toMatchObject({
    Rates: [{ F_Amount: 89798.75, ExchangeRate: 90.25, Transfer_Fees: 5 }],
  });
  expect(await ask({ amount: '2500', currType: 'DKK', mode: '100005' })).toMatchObject({
    Rates: [{ ExchangeRate: 12.02 }],
  });
  // An amount that isn't a number and a currency that isn't offered must both be rejected with
  // 400, not priced.
  expect(await ask({ amount: 'x', currType: 'EUR', mode: '100005' })).toMatchObject({ code: 400 });
  expect(await ask({ amount: 1, currType: 'USD', mode: '100005' })).toMatchObject({ code: 400 });
});
