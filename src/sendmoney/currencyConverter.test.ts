/*
 * Checks the payload that `currencyConverter` puts into the request it returns: its defaults, the
 * empty price, the value sent for each rate, and what it writes into a price passed in.
 */
import { currencyConverter, type Rate } from './currencyConverter';
import { priceOf, sender } from './transferForTests';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';

// The default replaces only an undefined amount. An empty string is a value of its own and goes
// out unchanged.
test('requests a price for 235 by default, but keeps an empty amount', () => {
  expect(currencyConverter(sender, {}).payload).toMatchObject({ txnAmount: 235, direct: '' });
  expect(currencyConverter(sender, { amount: '' }).payload).toMatchObject({ txnAmount: '' });
});

// The rate still decides `checkBoxVal` here, but `l_prodID` stays 0, because only a price that is
// passed in gets a product.
test('sends an empty price if there is none to start from, whatever the rate', () => {
  expect(currencyConverter(sender, { rate: 'fixed', isDirect: true }).payload).toMatchObject({
    checkBoxVal: 2,
    obj: { l_countryID: 77, l_remType: 1, l_prodID: 0, l_country: 'GER', l_dualFlag: false },
  });
});

test.each<[Rate | undefined, boolean, number | string, number]>([
  [undefined, false, 1, 100005],
  ['floating', true, 1, 100005],
  ['fixed', true, 2, 100026],
  ['fixed', false, '1', 100026],
])(
  'sends rate %s (direct: %s) as %j, and sets its product in the price passed in',
  (rate, isDirect, value, l_prodID) => {
    // Each case needs a new price, because the call modifies it.
    const landingBean = priceOf(100);
    const { payload } = currencyConverter(sender, { landingBean, rate, isDirect });
    expect(landingBean).toMatchObject({ l_prodID, prefRateFlag: 'N', categoryRate: '0.00' });
    expect(payload).toMatchObject({ checkBoxVal: value, obj: landingBean });
  },
);

test('sends unknown fields of a price back to the service', () => {
  // A rate of 12.5 is kept, as only an empty or zero one becomes '0.00'.
  const landingBean: LandingInfoBean & { secret: string } = { secret: 'x', categoryRate: 12.5 };
  const { payload } = currencyConverter(sender, { landingBean, couponPaise: 25 });
  expect(payload).toMatchObject({ obj: { secret: 'x', categoryRate: 12.5, couponPaise: 25 } });
});

test('sends a missing category as null, and an empty one as it is', () => {
  const stranger = { ...sender, custcatgid: undefined };
  expect(currencyConverter(stranger, {}).payload).toMatchObject({ custcatgid: null });
  const unknown = { ...sender, custcatgid: '' };
  expect(currencyConverter(unknown, {}).payload).toMatchObject({ custcatgid: '' });
});
