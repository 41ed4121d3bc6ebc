import { Platform } from 'react-native';
import { isWithinIdleTime } from '#/core/idleTime';
import { getPrefData, storePrefData, type StoredValues } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { UserDetail } from '#/login/signUpDetails';
import type { PersonalEntries } from './personalDetails/personalForm';
import type { Registered } from './registration';

/**
 * A sign-up in progress, known only to this module and this tab. The session that tabs share, and
 * what is stored about other customers, change only when the new customer is signed in.
 */
export interface SignUp {
  /** The customer's values for the device store. */
  values: Partial<StoredValues>;
  /** The entries of the first form; undefined if the sign-up was resumed by logging in. */
  visitor?: UserDetail;
  /** The service knows the email address, and the customer has verified it or is starting over. */
  isKnown?: boolean;
  /** The service has accepted the one-time password, and would refuse it a second time. */
  isProved?: boolean;
  /** The service has the first password, or may have it: a login leads back to the last form. */
  hasLogin?: boolean;
  /** The first password, encoded by `wrapPassword`. The last form opens only with it. */
  pword?: string;
  /** The first password as typed, for returning to its pane and for the biometric login. */
  password?: string;
  /** The entries of the last form while it isn't shown. */
  entries?: PersonalEntries;
  /** The last registration that was sent, as JSON. It counts even if the form has changed since. */
  sent?: string;
  /** Set while a registration is pending, and once it has been accepted. */
  registration?: Promise<Registered>;
  /** A registration got no response, and may have been accepted. */
  isAnswerLost?: boolean;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** What a browser tab restores when its page is reloaded; contains no password. */
    sign_up: Pick<SignUp, 'values' | 'visitor' | 'isKnown' | 'isProved' | 'hasLogin'> & {
      lastUse: number;
    };
  }
}

/** Whether the service doesn't have the first password, so that a login would fail. */
export const lacksLogin = ({ visitor, isProved, hasLogin }: SignUp) =>
  visitor !== undefined && isProved === true && !hasLogin;

export const kindOf = (signUp?: SignUp) =>
  signUp?.values.account_type === 'BUSINESS' ? 'business' : 'individual';

let begun: SignUp | undefined;
let lastUse = 0;

function keep({ values, visitor, isKnown, isProved, hasLogin }: SignUp) {
  if (Platform.OS !== 'web') return;
  storePrefData(StorageKey.SIGN_UP, { values, visitor, isKnown, isProved, hasLogin, lastUse });
}

/** Restarts the idle time of a sign-up. */
function touch(signUp: SignUp) {
  lastUse = Date.now();
  keep(signUp);
}

const ownerOf = (signUp?: SignUp) => signUp?.values.user_detail?.emailId?.toUpperCase();

/** Returns the sign-up of this tab, unless it has been idle for longer than a session may be. */
export const getSignUp = () => (isWithinIdleTime(lastUse) ? begun : undefined);

/** Like `getSignUp`, but also restores the sign-up after a reload. */
export async function resumeSignUp() {
  const kept = begun ? undefined : await getPrefData(StorageKey.SIGN_UP);
  // Another sign-up may have begun while the store was read.
  if (kept && !begun) ({ lastUse, ...begun } = kept);
  return getSignUp();
}

/**
 * Begins a sign-up in place of any other. For the same email address, the last form keeps its
 * entries, and the customer isn't asked again about an address that the service knows.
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

/** Records the progress of a sign-up. */
export function noteSignUp(signUp: SignUp, { values, ...progress }: Partial<SignUp>) {
  Object.assign(signUp.values, values);
  Object.assign(signUp, progress);
  if (signUp === begun) touch(signUp);
}

/**
 * Gives up a sign-up: the first form is empty again, and the last one needs a login with the
 * password. A registration that is pending or accepted still leads to its sign-in.
 */
export function giveUpSignUp() {
  if (!begun) return;
  begun.visitor = undefined;
  if (!begun.registration) begun.pword = undefined;
  keep(begun);
}

/** Call when somebody signs in, which also clears the stored copy. */
export function endSignUp() {
  begun = undefined;
}
