export { shownTransfers } from './pastTransferRows';
