/*
 * Checks how lists from the service are cleaned up when the JSON differs from its declared type,
 * and when a response without rows counts as a refusal.
 */
import { refusesList, rowsOf, textsOf } from './rows';

interface Recipient {
  BENEID?: string | number;
  NAME?: string;
  BANK?: string;
}

/** Parses JSON that may not match its declared type. */
const received = (text: string) => JSON.parse(text);

// `toEqual` ignores properties that are undefined, so a `BANK` of null or true may be absent from
// the expected row. `BENEID` stays a number because only the named fields are converted.
test.each<[string, Recipient[]]>([
  ['[{"BENEID": 7, "NAME": "Meera"}]', [{ BENEID: 7, NAME: 'Meera' }]],
  ['[null, "Meera", 7, {"NAME": "Ravi"}]', [{ NAME: 'Ravi' }]],
  ['[{"BENEID": 7, "NAME": 4711, "BANK": null}]', [{ BENEID: 7, NAME: '4711' }]],
  ['[{"NAME": {"first": "Meera"}, "BANK": true}]', [{}]],
  ['{"NAME": "Meera"}', []],
  ['null', []],
])('%s is read as the rows %j', (text, rows) => {
  expect(rowsOf<Recipient>(received(text), ['NAME', 'BANK'])).toEqual(rows);
});

test('a list of texts includes numbers, but nothing else', () => {
  expect(textsOf(received('["One", null, 2, {}]'))).toEqual(['One', '2']);
});

// A refusal needs a status, one that is not a success, and no rows: a single entry, even an empty
// object, makes it a list.
test.each([
  ['{"status": "fail", "message": "Not now."}', true],
  ['{"status": "fail", "result": []}', true],
  ['{"status": "fail", "result": [{}]}', false],
  ['{"status": "success", "result": null}', false],
  ['{"result": []}', false],
])('the response %s refuses a list: %s', (text, isRefusal) => {
  expect(refusesList(received(text))).toBe(isRefusal);
});
