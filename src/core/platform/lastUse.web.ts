const entry = 'last_use';

/** When any tab last used the signed-in side; 0 if unknown or if the browser blocks its storage. */
export function readLastUse(): number {
  try {
    return Number(localStorage.getItem(entry)) || 0;
  } catch {
    return 0;
  }
}

export function storeLastUse(now: number) {
  try {
    localStorage.setItem(entry, String(now));
  } catch {
    // Each tab then measures its own idle time, and a page load ends the session.
  }
}
