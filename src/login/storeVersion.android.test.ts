/*
 * Feeds small Play Store pages to `checkForUpdate`, with 2.0.9 as the installed version.
 */
import { checkForUpdate } from './storeVersion';

jest.mock('expo-application', () => ({ nativeApplicationVersion: '2.0.9' }));

// The first page also holds 1.0, but only 2.0.10 follows three brackets. The last page has the
// number without brackets, so no version is read.
test.each([
  ['<script>data:[["x"],[[["2.0.10"]],[["1.0"]]]</script>', true],
  ['<script>data:[[["2.0.9"]]]</script>', false],
  ['<p>2.0.10</p>', false],
])('the Play Store page %s lists a newer version: %s', async (page, isOutdated) => {
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(page));
  expect(await checkForUpdate()).toBe(isOutdated);
  expect(fetch).toHaveBeenCalledWith(expect.stringContaining('id=com.tarvelo.app&hl=en'));
});
