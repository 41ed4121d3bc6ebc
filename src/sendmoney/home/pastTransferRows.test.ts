/*
 * Checks the text and status built for a past transfer, and which rows a list shows.
 */
import { pastTransferStatus, pastTransferSummary, shownTransfers } from './pastTransferRows';

// The name is upper-cased before it is searched for SOFORT, and the time after the date is
// dropped.
test.each([
  ['Sofort GmbH', 'EUR 245 on 05-Jan-2024 using SOFORT'],
  ['trustly', 'EUR 245 on 05-Jan-2024 using TRUSTLY'],
  [undefined, 'EUR 245 on 05-Jan-2024'],
])('summarises a transfer by %s', (PAYMENTNAME, expected) => {
  const transfer = { AMOUNT1: 245, ACTDATE: '2024-01-05 10:15', PAYMENTNAME };
  expect(pastTransferSummary(transfer, 'EUR')).toBe(expected);
});

test('shows up to five new rows, and a status that the customer understands', () => {
  const rows = Array.from({ length: 7 }, (_, row) => ({ TRACKNO: String(row) }));
  expect(shownTransfers('recent', rows, [])).toEqual(rows.slice(0, 5));
  // An empty response keeps the earlier recent transfers, as the very same array, but clears the
  // favourites.
  expect(shownTransfers('recent', [], rows)).toBe(rows);
  expect(shownTransfers('favourite', [], rows)).toEqual([]);
  expect(pastTransferStatus({ STATDESC: 'Request Received' }).text).toBe('Funds awaited');
  expect(pastTransferStatus({ STATDESC: 'Request Cancelled' }).isCancelled).toBe(true);
});
