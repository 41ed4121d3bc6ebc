import { homeWith } from '#/sendmoney/transferForTests';
import { typeAmount } from './transferPrice';
import {
  benefitNotice,
  offerBenefits,
  pressOption,
  pressPromoCode,
  promoCodeDataOf,
  restoreChoice,
  typePromoCode,
  type HomeTransfer,
} from './benefits';

const category = { status: 'success', diffrate: '25', custCatgCode: 'GOLD', upperSlab: '4000' };

test.each([
  [
    'the better rate and a promo code',
    {},
    4000,
    ['Get extra 25 paise pref rate', 'Apply Promo Code'],
  ],
  ['above the upper amount', {}, '4000.01', ['Apply Promo Code']],
  ['without an upper amount', { upperSlab: undefined }, 100, ['Apply Promo Code']],
  ['without a category', { custCatgCode: null }, 100, ['Apply Promo Code']],
  ['without a benefit', { diffrate: '0' }, 100, ['Apply Promo Code']],
  ['after a failure', { status: 'fail' }, 100, ['Apply Promo Code']],
])('the offer: %s', (_case, answer, amount, labels) => {
  const offer = offerBenefits({ ...category, ...answer }, amount);
  expect(offer.radioProps.map(({ label }) => label)).toEqual(labels);
  expect(offer.onlyPromoButton).toBe(labels.length === 1);
});

/** Presses options one after the other. */
function press(home: HomeTransfer, ...values: number[]) {
  const questions = values.map((value) => {
    const { change, question } = pressOption(home, value);
    home = { ...home, ...change };
    return question;
  });
  return { home, questions };
}

test('each option is taken by one press and given up by the next', () => {
  const benefit = press(homeWith(1000), 0, 0, 0);
  expect(benefit.questions).toEqual(['applyBenefit', 'giveUpBenefit', 'applyBenefit']);
  const promo = press(homeWith(1000), 1, 1);
  expect(promo.questions).toEqual(['startPromoCode', undefined]);
  expect(promo.home).toMatchObject({ selectedLoyaltyButton: -1, selectedRadioBtnState: -1 });
});

test('the only option, a promo code, has the value of the better rate', () => {
  const { home, questions } = press(homeWith(1000, { onlyPromoButton: true }), 0);
  expect(questions).toEqual(['startPromoCode']);
  expect(home).toMatchObject({ selectedRadioBtnState: 0, selectedLoyaltyButton: 1 });
});

test('the better rate and a promo code exclude each other', () => {
  const withCode = homeWith(1000, { promoCode: 'DIWALI', promoApplied: true });
  const { home, questions } = press({ ...withCode, promoRadioButtonClickCount: 1 }, 0, 1);
  expect(questions).toEqual(['applyBenefit', 'startPromoCode']);
  expect(home).toMatchObject({ promoCode: '', promoApplied: false });
});

test('an option pressed over an amount without a price asks nothing and keeps the amount', () => {
  const edited = homeWith(1000, { sendMoneyAmount: '500', disableSendMoneyButton: true });
  for (const option of [0, 1]) {
    const { home, questions } = press(edited, option);
    expect(questions).toEqual([undefined]);
    expect(home).toMatchObject({ sendMoneyAmount: '500', selectedRadioBtnState: option });
  }
  expect(press(homeWith(0), 0).questions).toEqual([undefined]);
});

test('a code of letters and digits is applied in capitals, then removed', () => {
  expect(typePromoCode(' diwali25 ')).toEqual({ promoCode: 'diwali25' });
  for (const text of ['a-b', 'a b', '']) {
    expect(typePromoCode(text)).toEqual({ promoCode: '', promoCodeError: 'Invalid promo code' });
  }
  const typed = homeWith(1000, { promoCode: 'diwali25' });
  const applied = { ...typed, ...pressPromoCode(typed) };
  expect(applied).toMatchObject({ promoCode: 'DIWALI25', promoApplied: true });
  expect(pressPromoCode(applied)).toMatchObject({ promoCode: '', promoApplied: false });
  expect(pressPromoCode(homeWith(1000))).toEqual({ promoCodeError: 'Please enter the promo code' });
});

const applied = { selectedLoyaltyButton: 0, promoApplied: true, lowerSlab: 100 };

test('the notice under the better rate goes with its price', () => {
  const home = homeWith(1000, { ...applied, promoCodeRate: 250 });
  expect(benefitNotice({ ...home, ...typeAmount('2') })).toEqual({});
  // The new amount has been left, and waits for its price.
  expect(benefitNotice({ ...home, disableSendMoneyButton: true })).toEqual({});
});

test.each([
  ['enough', 1000, { ...applied, promoCodeRate: 250 }, { extra: 'INR 250' }],
  ['the least amount', 100, { ...applied, promoCodeRate: 25 }, { extra: 'INR 25' }],
  ['too little', 99.99, { ...applied, promoCodeRate: '0.00' }, { leastAmount: 100 }],
  ['no price yet', 1000, { ...applied, promoCodeRate: '' }, {}],
  ['no extra', 1000, { ...applied, promoCodeRate: '0.00' }, {}],
  ['a promo code', 1000, { ...applied, promoCodeRate: 250, selectedLoyaltyButton: 1 }, {}],
])('the notice under the better rate: %s', (_case, amount, more, notice) => {
  expect(benefitNotice(homeWith(amount, more))).toEqual(notice);
});

test('on the way back a promo code stands as it was, and the better rate is pressed again', () => {
  const code = { promoCode: 'DIWALI', promoApplied: true, selectedLoyaltyButton: 1 };
  const promo = homeWith(1000, { ...code, selectedRadioBtnState: 0, onlyPromoButton: true });
  expect(restoreChoice(promoCodeDataOf(promo))).toMatchObject({ change: code });
  const benefit = { ...press(homeWith(1000), 0).home, promoApplied: true };
  expect(restoreChoice(promoCodeDataOf(benefit)).pressAgain).toBe(0);
  expect(restoreChoice(promoCodeDataOf(homeWith(1000)))).toEqual({ change: {} });
});
