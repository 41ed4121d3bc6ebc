/** The answer that began a hand-off to an account-verification partner; Accounts names its fields. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface PartnerHandOff {}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** While it is there, some tab waits for the partner to send the customer back. */
    yodlee_info: PartnerHandOff;
  }
}

/** What the store says when the app starts. What is absent does not hold. */
export interface Start {
  /** A session of an earlier run ends now. */
  endsSession: boolean;
  /** Browser: the load of the page continues the session. */
  isSessionKept?: boolean;
  /** Browser: a customer comes back to a tab that was left for longer than the idle minutes. */
  wasIdle?: boolean;
  hasSignUpCode?: boolean;
  /** Whoever is signed in, or has begun to sign up in this tab, is a business. */
  isBusiness?: boolean;
  location?: string;
  /** Browser: the address was open in this tab before; Back, Forward or a reload leads to it again. */
  isRevisit?: boolean;
}
