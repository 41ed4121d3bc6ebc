import type { PersonalEntries } from '#/onboarding/personalDetails/personalForm';
import type { AddressEntries } from './addressForm';

/** The personal details, with what only residents of the USA were asked. */
interface LongDetails extends PersonalEntries {
  age?: string;
  /** The social security number. */
  ssn?: string;
  /** 1 for somebody whose work involves little cash. */
  custRiskRateVal?: number;
}

/**
 * What the three steps of the long sign-up hand to each other: the personal details, the address and the
 * review. It was made for residents of countries outside Europe.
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
    /** How often the customer's bank accounts have been verified anew. */
    ach_verify: ServiceId;
    customer_reward_info: string;
    /** Why the customer cannot send money yet. */
    validation_transaction_flag: string;
  }
}
