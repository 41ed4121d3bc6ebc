import { currencyConverter, type Rate } from './currencyConverter';
import { priceOf, sender } from './transferForTests';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';

test('without an amount the service is asked for 235, but an empty one stays empty', () => {
  expect(currencyConverter(sender, {}).payload).toMatchObject({ txnAmount: 235, direct: '' });
  expect(currencyConverter(sender, { amount: '' }).payload).toMatchObject({ txnAmount: '' });
});

test('without a price to start from an empty one is sent, whatever the rate', () => {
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
])('rate %s, direct %s, is %j and a product that stays', (rate, isDirect, value, l_prodID) => {
  const landingBean = priceOf(100);
  const { payload } = currencyConverter(sender, { landingBean, rate, isDirect });
  expect(landingBean).toMatchObject({ l_prodID, prefRateFlag: 'N', categoryRate: '0.00' });
  expect(payload).toMatchObject({ checkBoxVal: value, obj: landingBean });
});

test('what the app does not know of a price goes back to the service too', () => {
  const landingBean: LandingInfoBean & { secret: string } = { secret: 'x', categoryRate: 12.5 };
  const { payload } = currencyConverter(sender, { landingBean, couponPaise: 25 });
  expect(payload).toMatchObject({ obj: { secret: 'x', categoryRate: 12.5, couponPaise: 25 } });
});

test('an absent category is null, an empty one stays empty', () => {
  const stranger = { ...sender, custcatgid: undefined };
  expect(currencyConverter(stranger, {}).payload).toMatchObject({ custcatgid: null });
  const unknown = { ...sender, custcatgid: '' };
  expect(currencyConverter(unknown, {}).payload).toMatchObject({ custcatgid: '' });
});
