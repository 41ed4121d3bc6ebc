import { RequestFailure } from '#/core/screen/ask';
import { failureText, Refusal } from '#/core/screen/failures';
import { PageLeftError } from '#/core/screen/PageVisits';

/** What most dialogs show when the service refuses a code. */
export const CODE_NOT_VERIFIED =
  'OTP not verified. Please enter the OTP sent to your registered mobile number';

export const CODE_SENT_TO_BOTH =
  'A 6 digit OTP is sent to your registered mobile number and email ID';

/** How long a one-time password is valid, and how its dialog behaves. Times are in seconds. */
export interface CodeRules {
  /** How long a code can be entered before the dialog closes. */
  validity: number;
  /** Keeps the dialog open after that: the service decides about a late code. */
  staysAtEnd?: boolean;
  /** How long until another code can be requested; by default, there is no wait. */
  resendWait?: number;
  /** How long the app may be in the background before the dialog closes. */
  backgroundLimit?: number;
  /** Submits the code when its last digit is entered. */
  submitsWhenFilled?: boolean;
  /** Clears a wrong code; otherwise the customer corrects it. */
  emptiesWrongCode?: boolean;
  /** Closes the dialog if a request gets no response. */
  closesWhenLost?: boolean;
  /** Shows "04:59" rather than "4:59". */
  hasTwoDigitMinutes?: boolean;
}

export interface CodeClock {
  /** The remaining time, such as "9:59". */
  validity: string;
  /** The seconds until another code can be requested, as two digits; undefined when it can. */
  resendWait?: string;
  isOver: boolean;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The countdowns of a code. They include time that the app spent in the background. */
export function readCodeClock(
  { validity, resendWait = 0, hasTwoDigitMinutes }: CodeRules,
  millisecondsSinceSent: number,
): CodeClock {
  // The first tick still shows the full time.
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

/** Ends the attempt: the dialog closes, and a toast shows the message. */
export class CodeEnded extends Refusal {}

/** The service won't send another code. */
export class NoFurtherCode extends Refusal {}

/**
 * Explains why a code was refused after the response to a request for another one got lost: that
 * code may have been sent, but the data that belongs to it never arrived.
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
  /** Shown in the dialog, or in a toast if the dialog closes. */
  text?: string;
  closes?: boolean;
  isLastResend?: boolean;
}

/** How the dialog reacts to a failed check, or to a failed request for another code. */
export function readCodeFailure({ closesWhenLost }: CodeRules, failure: unknown): CodeFailure {
  if (failure instanceof PageLeftError) return {};
  if (failure instanceof RequestFailure && closesWhenLost) {
    return { closes: true, text: 'Unable to verify OTP' };
  }
  return {
    text: failureText(failure),
    closes: failure instanceof CodeEnded,
    isLastResend: failure instanceof NoFurtherCode,
  };
}
