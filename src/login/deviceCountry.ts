import { settings } from '#/core/settings';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';

/** Looks up the device's country once. Failures don't matter: only page addresses depend on it. */
export async function onLoadCountryInfo(): Promise<void> {
  const { countryLookupUrl } = settings;
  if (!countryLookupUrl || (await getPrefData(StorageKey.USER_LOCATION))) return;
  try {
    const response = await fetch(countryLookupUrl, { credentials: 'omit' });
    const { country }: { country?: unknown } = await response.json();
    if (typeof country === 'string') storePrefData(StorageKey.USER_LOCATION, country);
  } catch {
    // The next visit tries again.
  }
}
