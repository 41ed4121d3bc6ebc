/*
 * Checks the comparison of version numbers on its own, then the whole update check with mocked App
 * Store answers against an installed 2.0.9.
 */
import { checkForUpdate, compareVersions } from './storeVersion';

jest.mock('expo-application', () => ({ nativeApplicationVersion: '2.0.9' }));

// Pieces compare as numbers, so 10 beats 9 although it sorts lower as text. A missing piece counts
// as 0, which makes 2.0 equal to 2.0.0.
test.each([
  ['2.0.10', '2.0.9', true],
  ['2.1', '2.0.9', true],
  ['2.0', '2.0.0', false],
  ['2.0.9', '2.0.9', false],
  ['1.9.9', '2.0', false],
])('version %s is newer than %s: %s', (listed, installed, isNewer) => {
  expect(compareVersions(listed, installed)).toBe(isNewer);
});

// The answers are functions, so the rejected promise is made only once `fetch` is called, within
// the `try` of `checkForUpdate`.
test.each([
  [
    'finds an update if the App Store has a newer version',
    () => Response.json({ results: [{ version: '2.0.10' }] }),
    true,
  ],
  [
    'finds no update if the App Store has the same version',
    () => Response.json({ results: [{ version: '2.0.9' }] }),
    false,
  ],
  [
    'finds no update if the App Store does not list the app',
    () => Response.json({ results: [] }),
    false,
  ],
  ['finds no update if the response is not JSON', () => new Response('<html>'), false],
  [
    'finds no update without a response',
    () => Promise.reject(new TypeError('Network request failed')),
    false,
  ],
])('%s', async (_case, answer, isOutdated) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());
  expect(await checkForUpdate()).toBe(isOutdated);
});
