import { residenceOf } from './bank/customer';
import { countryCurrencyIds, currencyIds } from './bank/prices';
import { is, type Form } from './fields';

/** The id of the service's European instance. */
export const INSTANCE_ID = '1771601921';

/** The id of the currency that recipients get. */
export const RUPEE_ID = '458753';

// The service sends ids as numbers in some responses and as strings in others, and accepts both.
// The forms below accept no other ids, so that a request that mixes two up is refused.

export const instance = is(INSTANCE_ID, Number(INSTANCE_ID));
export const instanceText = is(INSTANCE_ID);
export const instanceNumber = is(Number(INSTANCE_ID));
export const rupee = is(RUPEE_ID, Number(RUPEE_ID));
export const sendingCurrency = is(...Object.values(currencyIds).flatMap((id) => [id, String(id)]));
export const countryCurrency = is(
  ...Object.values(countryCurrencyIds).flatMap((id) => [id, String(id)]),
);
export const residence: Form = {
  is: 'the id of a country of residence',
  holds: (value) => ['string', 'number'].includes(typeof value) && !!residenceOf(String(value)),
};
