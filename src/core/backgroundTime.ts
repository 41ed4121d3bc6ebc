/** When the app last went to the background; the one-time-password pages share this record. */
export const background: { since?: Date } = {};

/** The current time, to be noted when the app goes to the background. */
export const GetBGTimer = () => new Date();

/** The seconds since a noted time, with their fraction; zero when none was noted. */
export function ActiveAppStateFunc(since: Date = new Date()): number {
  return (Date.now() - since.getTime()) / 1000;
}
