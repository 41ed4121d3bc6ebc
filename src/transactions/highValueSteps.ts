import { deliverDocument } from '#/core/platform/documents';
import { highValueDocument } from '#/receipts/printing/highValueDocument';

/** Saves sample instructions for a high-value transfer. Not used by any page. */
export const saveHighValueSteps = () =>
  deliverDocument(() => highValueDocument('highValueViewReciept'), 'Write permission err');
