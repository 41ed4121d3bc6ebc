/** Texts that outlive a run of the app, in clear. Any operation may fail. */
export const keyValueStore = {
  getItem: async (key: string) => localStorage.getItem(key),
  setItem: async (key: string, text: string) => localStorage.setItem(key, text),
  removeItem: async (key: string) => localStorage.removeItem(key),
};

/** Calls back when another tab may have changed the store; a tab that slept hears of it when it shows again. */
export function watchStore(onChange: () => void) {
  window.addEventListener('storage', onChange);
  document.addEventListener('visibilitychange', onChange);
}
