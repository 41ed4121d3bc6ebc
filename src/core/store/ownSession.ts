/**
 * The session that this tab, or this run of the app, acts for: the one that it has stored itself, or taken
 * up when it started. It is known at once. The store, which the browser's tabs share, may hold another one
 * by now.
 */
export const ownSession: { authToken?: string; isSignedIn: boolean } = { isSignedIn: false };

/** Whether the bearer token in the store belongs to somebody for whom this tab does not act. */
export const isOfAnother = (storedToken?: string) =>
  storedToken ? storedToken !== ownSession.authToken : ownSession.isSignedIn;
