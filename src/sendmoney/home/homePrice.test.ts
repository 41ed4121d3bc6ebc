/*
 * Drives `priceTypedAmount` and `priceBenefit` against a `FakeService` that holds one canned
 * answer per request name. A test first looks at the payloads that were sent, then at the outcome
 * meant for the home page, and last at what was written to the device store. A typed amount needs
 * two answers in order, the limit check and then the price. Applying a better rate, or starting a
 * promo code, also takes two, while giving up a benefit takes only the price. Tests about
 * overtaken requests must share one `Pricing`, because its `prices` object decides which request
 * is the latest.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { getPrefData } from '#/core/store/deviceStore';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { homeWith, priceOf, sender } from '#/sendmoney/transferForTests';
import { priceBenefit, priceTypedAmount, type Pricing } from './homePrice';

/**
 * `priceAmount` takes the price only from a reply with a success status, so the status is needed
 * here. `reprice` also accepts a reply without one, which is why the benefit tests below leave it
 * out.
 */
const conversion = { status: 'success', obj: priceOf(200) };
const allowed = { status: 'success', message: 'Amount is valid' };

/**
 * Each call creates its own `LatestRequest`, so requests made through two results of this function
 * can't overtake each other.
 */
const pricingBy = (service: FakeService): Pricing => ({
  prices: new LatestRequest(service.makeAPICall),
  sender,
  proposal: priceOf(1000),
});

/**
 * The last price is for 1000 and the customer has since typed 200.5. A failure must therefore fall
 * back to 89550, the amount received for 1000.
 */
const typed = homeWith(1000, { sendMoneyAmount: '200.5', disableSendMoneyButton: true });

// Several tests expect that nothing was stored, which would fail on values left by an earlier
// test.
beforeEach(() => AsyncStorage.clear());

describe('a typed amount', () => {
  const price = (service: FakeService) => priceTypedAmount(pricingBy(service), typed);

  test('is checked as typed and priced as rounded', async () => {
    const service = new FakeService({ getLimit: allowed, IPBasedCountryService: conversion });
    const outcome = await price(service);
    // The limit check gets the text after `String(Number(...))`, so "200.5" stays as it is. Only
    // the price request uses `checkZeroInDecimal`, which makes it "200.50".
    expect(service.payloadOf('getLimit')).toMatchObject({ amount: '200.5', currencyId: 7 });
    expect(service.payloadOf('IPBasedCountryService')).toMatchObject({ txnAmount: '200.50' });
    // The amount shown is the 200 of the returned price, not the 200.5 that was typed. `benefit:
    // undefined` has to be present as a key, because a change without it would leave an earlier
    // benefit in place.
    expect(outcome?.change).toMatchObject({
      sendMoneyAmount: '200',
      receivedAmount: '17550',
      sendMoneyError: '',
      disableSendMoneyButton: false,
      benefit: undefined,
    });
    // The store holds the amounts as numbers, although the page gets the received amount as a
    // string.
    const snapshot = await getPrefData('currencyConverter');
    expect(snapshot).toMatchObject({ senderAmt: 200, receiverAmt: 17550, currencyode: 'EUR' });
    expect(await getPrefData('promo_detail')).toMatchObject({ promoApplied: false });
  });

  test('keeps the last price if it is refused', async () => {
    const refusal = { status: 'fail', message: 'Too much' };
    const limited = new FakeService({ getLimit: refusal });
    // The service's own words go to the popup, while the field gets the general error. `toEqual`
    // also proves that no toast is shown.
    expect(await price(limited)).toEqual({
      change: { sendMoneyError: 'Please enter a valid amount', receivedAmount: 89550 },
      limitNotice: 'Too much',
    });
    expect(limited.names).toEqual(['getLimit']);

    const unpriced = new FakeService({ getLimit: allowed, IPBasedCountryService: refusal });
    // Here the limit check has passed with an empty error. As the outcome has no `bean`, that
    // empty error must not replace the one that `priceAmount` set.
    expect(await price(unpriced)).toMatchObject({
      change: { sendMoneyError: 'Please enter a valid amount' },
      toast: { message: 'Too much', errortype: 'error' },
    });
    expect(await getPrefData('currencyConverter')).toBeUndefined();
  });

  test('is priced but keeps its error if it is below the minimum', async () => {
    const tooLittle = { status: 'success', message: 'Transfer amount cannot be less than 10 EUR' };
    const service = new FakeService({ getLimit: tooLittle, IPBasedCountryService: conversion });
    // `priceAmount` clears the error when a price arrives, so `priceTypedAmount` has to put back
    // the one that `readLimit` returned with its approval.
    expect((await price(service))?.change).toMatchObject({
      receivedAmount: '17550',
      sendMoneyError: `Please enter a valid amount. ${tooLittle.message}`,
    });
  });

  test('is not priced if it is edited again during the check', async () => {
    const service = new FakeService({ getLimit: allowed, IPBasedCountryService: conversion });
    // Holds the answers back until `answer` is called with the position of the request, so the
    // edit falls between the check and its reply.
    const answer = service.hold();
    const pricing = pricingBy(service);
    const outcome = priceTypedAmount(pricing, typed);
    pricing.prices.discardPending();
    answer(0);
    expect(await outcome).toBeUndefined();
    expect(service.names).toEqual(['getLimit']);
  });

  // The first case fails at the limit check, the second only at the price, where `hasBothAmounts`
  // is false. Both end as a `RequestFailure` in the same catch block, which marks the amount as
  // changed again so that it can be retried.
  test.each([
    ['a lost connection', {}],
    [
      'a price without its amounts',
      { getLimit: allowed, IPBasedCountryService: { status: 'success', obj: { l_currCD: 'EUR' } } },
    ],
  ])('can be tried again after %s', async (_case, answers) => {
    expect(await price(new FakeService(answers))).toMatchObject({
      change: { isAmountChanged: true },
      toast: { errortype: 'error' },
    });
    expect(await getPrefData('currencyConverter')).toBeUndefined();
  });
});

describe('a benefit', () => {
  // `checkPromoVal` and `checkPromo` go separate ways: "Y" is sent with the price request, and
  // "CATEGORY" ends up in the stored promo detail. Without `finalSavedAmountCurrency` the reply
  // would count as incomplete.
  const benefit = {
    couponPaise: 25,
    exchangeRatePromo: 90.25,
    checkPromoVal: 'Y',
    checkPromo: 'CATEGORY',
    finalSavedAmountCurrency: '250 INR',
    catgbenefit: '25',
    prefRateFlag: 'Y',
  };
  // The received amount is 250 above the 89550 of the last price, and `categoryRate` carries the
  // same 250.
  const better = { ...priceOf(1000), l_lcyAmtWtChrgs: 89800, categoryRate: 250 };
  const home = homeWith(1000);

  test('is applied by the service, then priced', async () => {
    const service = new FakeService({
      applyCategoryBenifit: benefit,
      IPBasedCountryService: { obj: better },
    });
    const outcome = await priceBenefit(pricingBy(service), home, 'applyBenefit');
    expect(service.payloadOf('applyCategoryBenifit')).toMatchObject({ login: 'ANNA' });
    // The amount comes from the last price in `home`, not from the input field. `obj` is a copy of
    // the proposal with the terms of the benefit added.
    expect(service.payloadOf('IPBasedCountryService')).toMatchObject({
      txnAmount: 1000,
      checkBoxVal: '1',
      couponCodeReset: 'N',
      obj: { prefRateFlag: 'Y', couponPaise: 25, exchangeRatePromo: 90.25, checkPromo: 'Y' },
    });
    // `benefit` is the customer's choice, and `betterRate` records what this price includes. The
    // two can differ later, and a failed request then needs the second to restore the first.
    expect(outcome).toMatchObject({
      change: {
        receivedAmount: '89800',
        benefit: { kind: 'betterRate', couponPaise: 25 },
        betterRate: { kind: 'betterRate', couponPaise: 25 },
      },
    });
    expect(await getPrefData('promo_detail')).toMatchObject({
      promoApplied: true,
      prefRateFlag: '25',
      checkPromo: 'CATEGORY',
    });
    expect(await getPrefData('currencyConverter')).toMatchObject({ promoReceiverDiscount: 250 });
  });

  // The refused reply has every field of a good one, so its status alone must stop it. The other
  // two carry no message, and the toast gets none from the service.
  test.each([
    ['refused', { ...benefit, status: 'fail', message: 'Not now' }, { obj: better }, 'Not now'],
    ['incomplete', {}, { obj: better }, undefined],
    ['unpriced', benefit, { status: 'success' }, undefined],
  ])('is dropped if it is %s, and the last price stays', async (_case, first, second, message) => {
    const service = new FakeService({ applyCategoryBenifit: first, IPBasedCountryService: second });
    const outcome = await priceBenefit(pricingBy(service), home, 'applyBenefit');
    expect(outcome).toMatchObject({
      change: { receivedAmount: '89550', benefit: undefined },
      toast: { message, errortype: 'error' },
    });
    // The promo detail is written only after the new price has arrived, so even the unpriced case
    // leaves nothing behind.
    expect(await getPrefData('promo_detail')).toBeUndefined();
  });

  const rate = { kind: 'betterRate', couponPaise: 25 } as const;
  const code = { kind: 'promoCode', code: 'DIWALI', isSaved: true } as const;
  // The columns are the choice on the page, the better rate in the last price, the option pressed,
  // and the choice to restore. A better rate in the last price wins over a cleared choice or an
  // empty code. A selected better rate that was never priced is dropped.
  test.each([
    ['a better rate that is being deselected', rate, rate, 'giveUpBenefit', rate],
    ['one that was deselected a moment ago', undefined, rate, 'applyBenefit', rate],
    ['one that is replaced by a code', { ...code, code: '' }, rate, 'startPromoCode', rate],
    ['one that has no price yet', { kind: 'betterRate' }, undefined, 'giveUpBenefit', undefined],
    ['a code that is replaced by a better rate', code, undefined, 'applyBenefit', code],
  ] as const)(
    'returns to the choice of the last price if the request fails: %s',
    async (_case, benefit, betterRate, question, expected) => {
      const pressed = homeWith(1000, { benefit, betterRate });
      const outcome = await priceBenefit(pricingBy(new FakeService({})), pressed, question);
      expect(outcome?.change).toHaveProperty('benefit', expected);
    },
  );

  test('does not come back if it is deselected before the response arrives', async () => {
    const service = new FakeService({
      applyCategoryBenifit: benefit,
      IPBasedCountryService: { obj: priceOf(1000) },
    });
    const answer = service.hold();
    const pricing = pricingBy(service);
    // Both calls start before any answer arrives, so the second makes the first obsolete. The
    // first then stops after its benefit reply and never asks for a price.
    const late = priceBenefit(pricing, home, 'applyBenefit');
    const plain = priceBenefit(pricing, home, 'giveUpBenefit');
    answer(0);
    answer(1);
    expect(await late).toBeUndefined();
    expect((await plain)?.change).toMatchObject({ benefit: undefined });
  });

  test('leaves nothing in the next price when a promo code replaces it', async () => {
    const service = new FakeService({
      applyCategoryBenifit: benefit,
      IPBasedCountryService: { obj: better },
    });
    const pricing = pricingBy(service);
    await priceBenefit(pricing, home, 'applyBenefit');
    await priceBenefit(pricing, home, 'startPromoCode');
    // Both requests have been sent twice by now, and `payloadOf` gives the later payload.
    expect(service.payloadOf('applyCategoryBenifit')).toMatchObject({
      diffRate: 'diffValueReset',
      login: 'DH5BDD==',
    });
    const { obj } = { obj: {}, ...service.payloadOf('IPBasedCountryService') };
    expect(obj).toMatchObject({ prefRateFlag: 'N', l_prodID: 100005 });
    // `reprice` copies the proposal for each request. If it were shared, the 25 of the better rate
    // could still be in it here.
    expect(obj).not.toHaveProperty('couponPaise');
  });
});
