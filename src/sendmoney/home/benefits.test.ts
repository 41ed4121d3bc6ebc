/*
 * Checks the rules for the benefits of a transfer: which options are offered, how presses switch
 * between them, when an offer still fits the amount, how a promo code is typed and saved, and
 * which notice appears. The tested functions return their changes instead of making them, so the
 * tests spread the results over a transfer or a code before the next step.
 */
import { category, homeWith, priceOf } from '#/sendmoney/transferForTests';
import { typeAmount } from './transferPrice';
import {
  benefitNotice,
  hasCurrentOffer,
  offerBenefits,
  pressOption,
  pressPromoCode,
  typePromoCode,
  type Benefit,
  type HomeTransfer,
} from './benefits';

// Each row overrides a category that offers both options up to 4000: exactly 4000 is still within
// reach, 4000.01 isn't. A missing upper amount is parsed to NaN, and a comparison with NaN is
// false, so the better rate is left out.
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
])('lists the available benefits: %s', (_case, answer, amount, labels) => {
  const { options } = offerBenefits({ ...category, ...answer }, amount);
  expect(options.map(({ label }) => label)).toEqual(labels);
});

/** Presses options one after the other. */
function press(home: HomeTransfer, ...kinds: Benefit['kind'][]) {
  // `home` is replaced within the loop, so each press starts from the benefit that the previous
  // one left. An undefined benefit has to overwrite the old one, as that is how an option is
  // deselected.
  const questions = kinds.map((kind) => {
    const { benefit, question } = pressOption(home, kind);
    home = { ...home, benefit };
    return question;
  });
  return { benefit: home.benefit, questions };
}

test('toggles an option on each press, and allows only one at a time', () => {
  const home = homeWith(1000);
  expect(press(home, 'betterRate', 'betterRate', 'betterRate').questions).toEqual([
    'applyBenefit',
    'giveUpBenefit',
    'applyBenefit',
  ]);
  // Deselecting a promo code needs no new price, hence the undefined question.
  expect(press(home, 'promoCode', 'promoCode')).toEqual({
    questions: ['startPromoCode', undefined],
    benefit: undefined,
  });
  const withCode = homeWith(1000, {
    benefit: { kind: 'promoCode', code: 'DIWALI', isSaved: true },
  });
  // The better rate replaces the saved code, so coming back to the promo code starts with an empty
  // one; "DIWALI" isn't restored.
  expect(press(withCode, 'betterRate', 'promoCode')).toEqual({
    questions: ['applyBenefit', 'startPromoCode'],
    benefit: { kind: 'promoCode', code: '', isSaved: false },
  });
});

test('applies an offer only to its own amount', () => {
  const home = homeWith(1000);
  expect(hasCurrentOffer(home)).toBe(true);
  expect(hasCurrentOffer({ ...home, ...typeAmount('5000') })).toBe(false);
  // The price is for 5000 but the offer is still the one made for 1000, so the two amounts differ.
  expect(hasCurrentOffer({ ...homeWith(5000), offer: home.offer })).toBe(false);
});

test('saves a code of letters and digits in upper case, and removes it on the next press', () => {
  // Typing keeps the case; capitals come only with saving. `toEqual` ignores the undefined `error`
  // in the result.
  expect(typePromoCode(' diwali2 ')).toEqual({ code: 'diwali2' });
  // One wrong character discards the whole text, and only outer spaces are trimmed, so "a b"
  // fails.
  for (const text of ['a-b', 'a b', '']) {
    expect(typePromoCode(text)).toEqual({ code: '', error: 'Invalid promo code' });
  }
  const typed = { kind: 'promoCode', code: 'diwali25', isSaved: false } as const;
  const saved = { ...typed, ...pressPromoCode(typed) };
  expect(saved).toMatchObject({ code: 'DIWALI25', isSaved: true });
  expect(pressPromoCode(saved)).toMatchObject({ code: '', isSaved: false });
  expect(pressPromoCode({ ...typed, code: '' })).toEqual({ error: 'Please enter the promo code' });
});

const betterRate = { kind: 'betterRate' } as const;
/**
 * A transfer whose better rate is both chosen (`benefit`) and part of the last price
 * (`betterRate`); the notice needs both.
 */
const atBetterRate = (amount: number, categoryRate: number | string): Partial<HomeTransfer> => ({
  benefit: betterRate,
  betterRate,
  landingObj: { ...priceOf(amount), categoryRate },
});

test('hides the notice under the better rate when its price is out of date', () => {
  const home = homeWith(1000, atBetterRate(1000, 250));
  // The check for a current price has to come first, or an amount as small as 2 would get the
  // notice about the minimum.
  expect(benefitNotice({ ...home, ...typeAmount('2') })).toEqual({});
  // The customer has left the field with the new amount, whose price is loading.
  expect(benefitNotice({ ...home, disableSendMoneyButton: true })).toEqual({});
});

// The minimum itself is sufficient: 100 gets the extra, 99.99 the notice. The rate is shown as it
// came, so "25.00" keeps its decimals.
test.each([
  ['a sufficient amount', 1000, atBetterRate(1000, 250), { extra: 'INR 250' }],
  ['the minimum amount', 100, atBetterRate(100, '25.00'), { extra: 'INR 25.00' }],
  ['less than the minimum', 99.99, atBetterRate(99.99, '0.00'), { leastAmount: 100 }],
  ['no price yet', 1000, { benefit: betterRate }, {}],
  ['deselected', 1000, { ...atBetterRate(1000, 250), benefit: undefined }, {}],
  ['no extra', 1000, atBetterRate(1000, '0.00'), {}],
  [
    'a promo code',
    1000,
    { benefit: { kind: 'promoCode', code: 'DIWALI', isSaved: true } as const },
    {},
  ],
])('returns the notice under the better rate: %s', (_case, amount, more, notice) => {
  expect(benefitNotice(homeWith(amount, more))).toEqual(notice);
});
