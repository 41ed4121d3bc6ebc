import { Platform } from 'react-native';
import { isWithinIdleTime } from '#/core/idleTime';
import { getPrefData, storePrefData, type StoredValues } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { UserDetail } from '#/login/signUpDetails';
import type { PersonalEntries } from './personalDetails/personalForm';
import type { Registered } from './registration';

/**
 * What somebody has begun on the way to becoming a customer. It lives in this module alone, and in this tab:
 * what all tabs and all customers of a device share hears of it at the sign-in after the registration.
 */
export interface SignUp {
  /** What the device store will hold of the customer. */
  values: Partial<StoredValues>;
  /** What the first form has taken; whoever has come back through the login has not seen it. */
  visitor?: UserDetail;
  /** The service knows the e-mail address, and whoever signs up has proved it or means to begin anew. */
  isKnown?: boolean;
  /** The service has taken the code; it would not take it twice. */
  isProved?: boolean;
  /** The service has the first password, or may have it: a login leads back to the last form. */
  hasLogin?: boolean;
  /** The first password in the form of `wrapPassword`. It opens the last form. */
  pword?: string;
  /** The same as it was typed, for the way back to its pane and for a biometric login. */
  password?: string;
  /** What the last form holds while it does not show. */
  entries?: PersonalEntries;
  /** What was sent last to register the customer, as text: it counts, whatever the form says by now. */
  sent?: string;
  /** The registration, once it is on its way. */
  registration?: Promise<Registered>;
  /** No answer has come to a registration: it may have been accepted. */
  isAnswerLost?: boolean;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** What a tab of the browser finds of its sign-up when its page is loaded again: no password. */
    sign_up: Pick<SignUp, 'values' | 'visitor' | 'isKnown' | 'isProved' | 'hasLogin'> & {
      lastUse: number;
    };
  }
}

let begun: SignUp | undefined;
let lastUse = 0;

function keep({ values, visitor, isKnown, isProved, hasLogin }: SignUp) {
  if (Platform.OS !== 'web') return;
  storePrefData(StorageKey.SIGN_UP, { values, visitor, isKnown, isProved, hasLogin, lastUse });
}

/** A sign-up is as old as its last step. */
function touch(signUp: SignUp) {
  lastUse = Date.now();
  keep(signUp);
}

const ownerOf = (signUp?: SignUp) => signUp?.values.user_detail?.emailId?.toUpperCase();

/** The sign-up that was begun in this tab, as long as it has not lain for longer than a session may. */
export const getSignUp = () => (isWithinIdleTime(lastUse) ? begun : undefined);

/** The same after the page was loaded again. */
export async function takeUpSignUp() {
  const kept = begun ? undefined : await getPrefData(StorageKey.SIGN_UP);
  // Somebody else may have taken it up meanwhile.
  if (kept && !begun) ({ lastUse, ...begun } = kept);
  return getSignUp();
}

/**
 * Begins a sign-up in the place of any other. The same person finds the last form as it was left, and is not
 * asked again what the service knows already.
 */
export function beginSignUp(signUp: SignUp) {
  const earlier = getSignUp();
  if (ownerOf(earlier) === ownerOf(signUp)) {
    signUp.entries = earlier?.entries;
    signUp.isKnown ??= earlier?.isKnown;
  }
  begun = signUp;
  touch(signUp);
}

/** Notes how far a sign-up is. */
export function noteSignUp(signUp: SignUp, { values, ...progress }: Partial<SignUp>) {
  Object.assign(signUp.values, values);
  Object.assign(signUp, progress);
  if (signUp === begun) touch(signUp);
}

/**
 * Gives up a sign-up: the first form is empty again, and only the password opens the last one. A registration
 * that is on its way, or accepted, still leads to its sign-in.
 */
export function giveUpSignUp() {
  if (!begun) return;
  begun.visitor = undefined;
  if (!begun.registration) begun.pword = undefined;
  keep(begun);
}

/** Somebody is signed in: nothing is left of a sign-up. */
export function endSignUp() {
  begun = undefined;
}
