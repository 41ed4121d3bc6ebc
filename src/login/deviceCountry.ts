import { settings } from '#/core/settings';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';

/** Finds out once in which country the device is. Only page addresses depend on it, so a failure may pass. */
export async function onLoadCountryInfo(): Promise<void> {
  const { countryLookupUrl } = settings;
  if (!countryLookupUrl || (await getPrefData(StorageKey.USER_LOCATION))) return;
  try {
    const response = await fetch(countryLookupUrl, { credentials: 'omit' });
    const { country }: { country?: unknown } = await response.json();
    if (typeof country === 'string') storePrefData(StorageKey.USER_LOCATION, country);
  } catch {
    // The next visit asks again.
  }
}
