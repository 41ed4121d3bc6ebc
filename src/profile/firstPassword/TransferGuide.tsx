/** The phone's page has no room for what the browser tells of sending money. */
export const TransferGuide = () => null;
