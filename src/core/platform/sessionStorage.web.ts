/** A browser that blocks its storage throws on first access; then nothing is stored. */
function attempt<Result>(touch: (storage: Storage) => Result): Result | null {
  try {
    return touch(sessionStorage);
  } catch {
    return null;
  }
}

/** Stores a text for as long as the browser tab is open; does nothing on phones. */
export function storeSession(key: string, text: string) {
  attempt((storage) => storage.setItem(key, text));
}

export function removeSession(key: string) {
  attempt((storage) => storage.removeItem(key));
}

export function getSession(key: string): string | null {
  return attempt((storage) => storage.getItem(key));
}
