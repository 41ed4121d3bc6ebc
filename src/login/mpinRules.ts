/** Returns the message under the MPIN, or undefined if it can be sent. */
export function mpinError(mpin: string): string | undefined {
  if (!/^\d*$/.test(mpin)) return 'Please enter valid MPIN';
  return mpin.length < 4 ? 'MPIN fields cannot be blank' : undefined;
}
