/** Browsers only: a phone's screen has no room for the guide. */
export const TransferGuide = () => null;
