import { checkForUpdate, compareVersions } from './storeVersion';

jest.mock('expo-application', () => ({ nativeApplicationVersion: '2.0.9' }));

test.each([
  ['2.0.10', '2.0.9', true],
  ['2.1', '2.0.9', true],
  ['2.0', '2.0.0', false],
  ['2.0.9', '2.0.9', false],
  ['1.9.9', '2.0', false],
])('version %s is newer than %s: %s', (listed, installed, isNewer) => {
  expect(compareVersions(listed, installed)).toBe(isNewer);
});

test.each([
  ['a newer version', () => Response.json({ results: [{ version: '2.0.10' }] }), true],
  ['the same version', () => Response.json({ results: [{ version: '2.0.9' }] }), false],
  ['no such app', () => Response.json({ results: [] }), false],
  ['something else', () => new Response('<html>'), false],
  ['no answer', () => Promise.reject(new TypeError('Network request failed')), false],
])('the App Store has %s', async (_case, answer, isOutdated) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());
  expect(await checkForUpdate()).toBe(isOutdated);
});
