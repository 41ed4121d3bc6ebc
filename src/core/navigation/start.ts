/** The response that begins a hand-off to an account-verification partner; see `src/accounts`. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface PartnerHandOff {}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** Present while a tab waits for the partner to send the customer back. */
    yodlee_info: PartnerHandOff;
  }
}

/** The state in which the app starts, according to the store. */
export interface Start {
  /** A session from an earlier run has to end now. */
  endsSession: boolean;
  /** This page load continues the session; undefined on phones. */
  isSessionKept?: boolean;
  /** Browser only: the customer returns to a tab that was left for longer than the idle limit. */
  wasIdle?: boolean;
  hasSignUpCode?: boolean;
  /** The signed-in customer, or the visitor who is signing up in this tab, is a business. */
  isBusiness?: boolean;
  location?: string;
  /** Browser only: Back, Forward or a reload has led to an address that this tab showed before. */
  isRevisit?: boolean;
}
