import { nativeApplicationVersion } from 'expo-application';
import { BackHandler, Platform } from 'react-native';
import { openUrl } from '#/core/platform/openUrl';
import { webPages } from '#/core/tables/links';

const numbersOf = (version: string) => version.split('.').map((piece) => Number(piece) || 0);

/** Whether the first version is newer than the second. */
export function compareVersions(listed: string, installed: string): boolean {
  const [theirs, ours] = [numbersOf(listed), numbersOf(installed)];
  for (let index = 0; index < Math.max(theirs.length, ours.length); index++) {
    const difference = (theirs[index] ?? 0) - (ours[index] ?? 0);
    if (difference) return difference > 0;
  }
  return false;
}

async function readAppStore(): Promise<string | undefined> {
  const response = await fetch(webPages.appStoreRecord);
  const record: { results?: { version?: string }[] } = await response.json();
  return record.results?.[0]?.version;
}

/** The Play Store has no API for this, so the version is read from the app's page. */
async function readPlayStore(): Promise<string | undefined> {
  const response = await fetch(webPages.playStoreListing);
  return /\[\[\["\s*([\d.]+)\s*"\]\]/.exec(await response.text())?.[1];
}

/** Whether the store has a newer version of the app; false if the store can't be read. */
export async function checkForUpdate(): Promise<boolean> {
  try {
    const listed = await (Platform.OS === 'ios' ? readAppStore() : readPlayStore());
    return Boolean(
      listed && nativeApplicationVersion && compareVersions(listed, nativeApplicationVersion),
    );
  } catch {
    return false;
  }
}

/** Opens the app's page in the store. Android can't replace a running app, so it closes there. */
export function openStore() {
  if (Platform.OS === 'ios') {
    openUrl(webPages.appStore);
    return;
  }
  openUrl(webPages.playStore);
  BackHandler.exitApp();
}
