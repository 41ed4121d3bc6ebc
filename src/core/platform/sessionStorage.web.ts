/** A browser that blocks its storage throws at the first touch; then nothing is kept. */
function attempt<Result>(touch: (storage: Storage) => Result): Result | null {
  try {
    return touch(sessionStorage);
  } catch {
    return null;
  }
}

/** Keeps a text as long as the browser's tab; phones have no such store. */
export function storeSession(key: string, text: string) {
  attempt((storage) => storage.setItem(key, text));
}

export function removeSession(key: string) {
  attempt((storage) => storage.removeItem(key));
}

export function getSession(key: string): string | null {
  return attempt((storage) => storage.getItem(key));
}
