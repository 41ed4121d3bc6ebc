/** Takes a function, as a browser that blocks site data throws on mere access to its storage. */
const storeIn = (storage: () => Storage) => ({
  getItem: async (key: string) => storage().getItem(key),
  setItem: async (key: string, text: string) => storage().setItem(key, text),
  removeItem: async (key: string) => storage().removeItem(key),
});

/** Unencrypted storage that outlives a run of the app. Any operation can fail. */
export const keyValueStore = storeIn(() => localStorage);

/** Storage of this tab only, which survives a reload. */
export const tabStore = storeIn(() => sessionStorage);

/** Calls back when another tab changes the store, or when this one shows and may have missed it. */
export function watchStore(onChange: () => void) {
  window.addEventListener('storage', onChange);
  document.addEventListener('visibilitychange', onChange);
}
