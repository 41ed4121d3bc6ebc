import AsyncStorage from '@react-native-async-storage/async-storage';

/** Unencrypted storage that outlives a run of the app. Any operation can fail. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};

/** Storage of a single browser tab; phone apps have no tabs. */
export const tabStore = keyValueStore;

/** Calls back when another browser tab has changed the store; never on phones. */
export function watchStore(_onChange: () => void) {}
