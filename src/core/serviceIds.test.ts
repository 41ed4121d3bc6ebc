/*
 * Feeds makeSessionId fixed bytes and checkLN sample records, then checks the results.
 */
import { randomBytes } from './platform/randomBytes';
import { checkLN, makeSessionId } from './serviceIds';

jest.mock('./platform/randomBytes', () => ({ randomBytes: jest.fn() }));

test('every character is equally likely in a session id', () => {
  // Bytes from 248 on would favour the first letters, so new ones are drawn instead.
  jest
    .mocked(randomBytes)
    .mockReturnValueOnce(Uint8Array.of(0, 61, 248, 255, 62))
    .mockReturnValueOnce(Uint8Array.of(247, 26));
  // Modulo 62, bytes 0, 61 and 62 give A, 9 and A. 248 and 255 are dropped, so a second draw
  // supplies 247 and 26: 9 and a.
  expect(makeSessionId(5)).toBe('A9A9a');
  expect(makeSessionId(0)).toBe('');
});

test.each([
  [{}, true],
  [{ LNSTATUS: 'FAILURE' }, true],
  [{ LNSTATUS: 'SUCCESS' }, false],
  [{ LNSTATUS: 'LN Success Manual' }, false],
])('checkLN(%j) is %s', (record, expected) => {
  expect(checkLN(record)).toBe(expected);
});
