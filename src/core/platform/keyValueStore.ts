import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that outlive a run of the app, in clear. Any operation may fail. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};

/** Texts of one tab of the browser; a phone's app has no tabs. */
export const tabStore = keyValueStore;

/** Calls back when another tab of the browser has changed the store; a phone's app has it to itself. */
export function watchStore(_onChange: () => void) {}
