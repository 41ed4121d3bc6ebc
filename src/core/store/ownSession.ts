interface OwnSession {
  authToken?: string;
  isSignedIn: boolean;
}

const own: OwnSession = { isSignedIn: false };

/**
 * The session that this tab, or this run of the app, acts for: the one that it has begun itself, or taken
 * up when it started. It is known at once. The store, which the browser's tabs share, may hold another one
 * by now.
 */
export const ownSession: Readonly<OwnSession> = own;

/** For `session.ts`, which begins and ends sessions, and for the navigation, which changes sides with them. */
export const changeOwnSession = (change: Partial<OwnSession>) => void Object.assign(own, change);

/** Whether the bearer token in the store belongs to somebody for whom this tab does not act. */
export const isOfAnother = (storedToken?: string) =>
  storedToken ? storedToken !== ownSession.authToken : ownSession.isSignedIn;
