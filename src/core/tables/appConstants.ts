/** Numbers that several pages share. */
export const appConstants = {
  /** Milliseconds without a touch before the inactivity sign-out. */
  APP_TIMEOUT: 600_000,
  /** Milliseconds a toast stays on screen. */
  TOAST_DURATION: 3000,
  /** Fewest typed characters with which a state or city search goes to the service. */
  SEARCH_FREQUENCY: 2,
  /** The CSRF token is for the pre-login request. */
  CSRF_PRE_LOGIN_SERVICE: 1,
  /** The CSRF token is for the login request. */
  CSRF_LOGIN_SERVICE: 2,
  /** Benefit choice: the loyalty preferential rate. */
  LOYALTY_REWARDS: 0,
  /** Benefit choice: a promo code, offered beside the loyalty rate. */
  PROMO_CODE_SELECTION: 1,
  /** Benefit choice when a promo code is the only benefit offered. */
  ONLY_PROMO_CODE_SELECTION: 0,
  /** The purpose code with which the standard list of purposes is requested. */
  PURPOSE_CODE: 100005,
  /** Rate type: floating rate. */
  FLOATING_RATE_VALUE: 1,
  /** Rate type: guaranteed fixed rate. */
  GUARANTEED_FIXED_RATE_VALUE: 2,
  /** Payment mode: online payment through a payment gateway. */
  PAYMENT_GATEWAY: 1,
  /** Payment mode: a transfer from the customer's own bank account. */
  QUICKWIRE: 2,
  /** India as a citizenship or a recipient's country. */
  INDIA_COUNTRY_ID: 751477,
  /** The rupees that the price calculator starts with. */
  DEFAULT_RECEIVED_AMMOUNT: 150000,
} as const;

export const instanceConfig = {
  /** The European instance of the service; requests name it. */
  INSTANCE_ID_EUROPE: 1771601921,
} as const;

export const { INSTANCE_ID_EUROPE } = instanceConfig;
