/** For how many seconds a code can be entered, and how long to wait for another one. */
const VALIDITY = 300;
const RESEND_WAIT = 20;

export interface CodeClock {
  /** What is left of the validity, such as "04:59". */
  validity: string;
  /** The seconds until another code may be asked for, as two digits; nothing when it may be. */
  resendWait?: string;
  isOver: boolean;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Reads the clock of a code that was sent a while ago. It also counts the time in the background. */
export function readCodeClock(millisecondsSinceSent: number): CodeClock {
  // The first second still shows the full time.
  const passed = Math.max(0, Math.floor(millisecondsSinceSent / 1000) - 1);
  const left = Math.max(0, VALIDITY - passed);
  const wait = RESEND_WAIT - passed;
  return {
    validity: `${twoDigits(Math.floor(left / 60))}:${twoDigits(left % 60)}`,
    resendWait: wait > 0 ? twoDigits(wait) : undefined,
    isOver: left === 0,
  };
}
