/** Numbers that several pages share. */
export const appConstants = {
  /** Milliseconds without activity before the customer is signed out. */
  APP_TIMEOUT: 600_000,
  /** Milliseconds that a toast stays on the screen. */
  TOAST_DURATION: 3000,
  /** Minimum number of typed characters for a state or city search. */
  SEARCH_FREQUENCY: 2,
  CSRF_PRE_LOGIN_SERVICE: 1,
  CSRF_LOGIN_SERVICE: 2,
  /** Benefit choice: the preferential rate for loyal customers. */
  LOYALTY_REWARDS: 0,
  /** Benefit choice: a promo code, offered alongside the preferential rate. */
  PROMO_CODE_SELECTION: 1,
  /** Benefit choice: a promo code, if that is the only benefit on offer. */
  ONLY_PROMO_CODE_SELECTION: 0,
  /** The purpose code that requests the standard list of purposes. */
  PURPOSE_CODE: 100005,
  FLOATING_RATE_VALUE: 1,
  GUARANTEED_FIXED_RATE_VALUE: 2,
  /** Payment mode: online, through a payment gateway. */
  PAYMENT_GATEWAY: 1,
  /** Payment mode: a transfer from the customer's own bank account. */
  QUICKWIRE: 2,
  /** India's id as a citizenship or a recipient's country. */
  INDIA_COUNTRY_ID: 751477,
  /** In rupees; unused. */
  DEFAULT_RECEIVED_AMMOUNT: 150000,
} as const;

export const instanceConfig = {
  /** The service's European instance; requests name it. */
  INSTANCE_ID_EUROPE: 1771601921,
} as const;

export const { INSTANCE_ID_EUROPE } = instanceConfig;
