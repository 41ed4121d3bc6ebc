const entry = 'last_use';

/** When somebody last used the signed-in side, in any tab; 0 when nobody knows. A browser may block its storage. */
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
    // Each tab then counts for itself, and a load of the page ends the session.
  }
}
