import { RequestFailure } from '#/core/screen/ask';
import { failureText, Refusal } from '#/core/screen/failures';
import { PageLeft } from '#/core/screen/PageVisits';

/** What most dialogs say of a code that the service refuses. */
export const CODE_NOT_VERIFIED =
  'OTP not verified. Please enter the OTP sent to your registered mobile number';

export const CODE_SENT_TO_BOTH =
  'A 6 digit OTP is sent to your registered mobile number and email ID';

/** How long a one-time password serves, and what its dialog does with it. Times are in seconds. */
export interface CodeRules {
  /** For how long a code can be entered. Then the dialog closes. */
  validity: number;
  /** At the end the dialog stays open: the service decides about a late code. */
  staysAtEnd?: boolean;
  /** How long to wait for another code; without it there is no wait. */
  resendWait?: number;
  /** How long a phone may be in the background before the dialog closes. */
  backgroundLimit?: number;
  /** The last digit submits the code. */
  submitsWhenFilled?: boolean;
  /** A wrong code is taken out of its cells; otherwise the customer corrects it. */
  emptiesWrongCode?: boolean;
  /** A request without an answer closes the dialog. */
  closesWhenLost?: boolean;
  /** The clock shows "04:59", not "4:59". */
  hasTwoDigitMinutes?: boolean;
}

export interface CodeClock {
  /** What is left of the validity, such as "9:59". */
  validity: string;
  /** The seconds until another code may be asked for, as two digits; nothing when it may be. */
  resendWait?: string;
  isOver: boolean;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Reads the clock of a code that was sent a while ago. It also counts the time in the background. */
export function readCodeClock(
  { validity, resendWait = 0, hasTwoDigitMinutes }: CodeRules,
  millisecondsSinceSent: number,
): CodeClock {
  // The first second still shows the full time.
  const passed = Math.max(0, Math.floor(millisecondsSinceSent / 1000) - 1);
  const left = Math.max(0, validity - passed);
  const wait = resendWait - passed;
  const minutes = Math.floor(left / 60);
  return {
    validity: `${hasTwoDigitMinutes ? twoDigits(minutes) : minutes}:${twoDigits(left % 60)}`,
    resendWait: wait > 0 ? twoDigits(wait) : undefined,
    isOver: left === 0,
  };
}

/** The attempt is over: the dialog closes, and a toast says why. */
export class CodeEnded extends Refusal {}

/** The service sends no further code. */
export class NoFurtherCode extends Refusal {}

/**
 * Why a code was refused after the answer to the wish for another one got lost: that one may have been sent, and
 * what belongs to it has not arrived.
 */
export function afterLostCode(failure: unknown): unknown {
  const isRefused =
    failure instanceof RequestFailure
      ? failure.error.isRefused
      : failure instanceof Refusal &&
        !(failure instanceof CodeEnded || failure instanceof NoFurtherCode);
  return isRefused
    ? new Refusal('This code cannot be checked. Please press “Resend OTP” for a new one.')
    : failure;
}

export interface CodeFailure {
  /** What the customer reads: in the dialog, or in a toast when it closes. */
  text?: string;
  closes?: boolean;
  isLastResend?: boolean;
}

/** What a failed check of a code, or a failed wish for another one, does to the dialog. */
export function readCodeFailure({ closesWhenLost }: CodeRules, failure: unknown): CodeFailure {
  if (failure instanceof PageLeft) return {};
  if (failure instanceof RequestFailure && closesWhenLost) {
    return { closes: true, text: 'Unable to verify OTP' };
  }
  return {
    text: failureText(failure),
    closes: failure instanceof CodeEnded,
    isLastResend: failure instanceof NoFurtherCode,
  };
}
