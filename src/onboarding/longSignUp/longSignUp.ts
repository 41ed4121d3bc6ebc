import type { PersonalEntries } from '#/onboarding/personalDetails/personalForm';
import type { AddressEntries } from './addressForm';

/** The personal details, and those that only residents of the USA were asked for. */
interface LongDetails extends PersonalEntries {
  age?: string;
  /** The social security number. */
  ssn?: string;
  /** 1 if the customer's work involves little cash. */
  custRiskRateVal?: number;
}

/**
 * What the three steps of the long sign-up (personal details, address and review) pass to each
 * other. It is meant for residents of countries outside Europe.
 */
export interface LongSignUp {
  personalDetails?: LongDetails;
  personalAddress?: AddressEntries;
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    PersonalDetailAddress: LongSignUp;
    PersonalDetailReview: LongSignUp;
  }
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** How many times the customer's bank accounts have been reverified. */
    ach_verify: ServiceId;
    customer_reward_info: string;
    /** Why the customer can't send money yet. */
    validation_transaction_flag: string;
  }
}
