/*
 * Pins that a sentence ends only before a capital: "approx. 3" runs on, and unsplit text returns
 * whole.
 */
import { firstSentence } from './elementText';

test.each([
  ['Delete this account? It cannot be undone.', 'Delete this account?'],
  ['It takes approx. 3 days. Go on?', 'It takes approx. 3 days.'],
  ['Are you sure?', 'Are you sure?'],
  ['No end', 'No end'],
])('the first sentence of "%s" is "%s"', (text, first) => {
  expect(firstSentence(text)).toBe(first);
});
