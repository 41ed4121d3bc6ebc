/** A browser that blocks site data throws when its storage is named, so each operation names it. */
const storeIn = (storage: () => Storage) => ({
  getItem: async (key: string) => storage().getItem(key),
  setItem: async (key: string, text: string) => storage().setItem(key, text),
  removeItem: async (key: string) => storage().removeItem(key),
});

/** Texts that outlive a run of the app, in clear. Any operation may fail. */
export const keyValueStore = storeIn(() => localStorage);

/** Texts of this tab: they outlive a reload, and no other tab sees them. */
export const tabStore = storeIn(() => sessionStorage);

/** Calls back when another tab may have changed the store; a tab that slept hears of it when it shows again. */
export function watchStore(onChange: () => void) {
  window.addEventListener('storage', onChange);
  document.addEventListener('visibilitychange', onChange);
}
