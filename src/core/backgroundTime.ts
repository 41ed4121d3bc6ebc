/** When the app last went to the background. The one-time-password dialogs share this record. */
export const background: { since?: Date } = {};

/** The current time, for `background.since`. */
export const GetBGTimer = () => new Date();

/** Seconds since the given time, with fractions; zero without one. */
export function ActiveAppStateFunc(since: Date = new Date()): number {
  return (Date.now() - since.getTime()) / 1000;
}
