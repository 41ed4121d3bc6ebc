import { deliverDocument } from '#/core/platform/documents';
import { highValueDocument } from '#/receipts/printing/highValueDocument';

/** Saves sample instructions for a transfer of a large sum. No control of the list offers it. */
export const saveHighValueSteps = () =>
  deliverDocument(() => highValueDocument('highValueViewReciept'), 'Write permission err');
