interface TabSession {
  authToken?: string;
  isSignedIn: boolean;
}

const session: TabSession = { isSignedIn: false };

/**
 * The session that this tab, or this run of the app, acts for: one that it began itself, or resumed
 * when it started. It can be read synchronously. The store, which all browser tabs share, may
 * already hold another one.
 */
export const tabSession: Readonly<TabSession> = session;

/** Only for `session.ts` and for the navigation, which sets `isSignedIn` when it changes sides. */
export const updateTabSession = (change: Partial<TabSession>) =>
  void Object.assign(session, change);

/** Whether the stored bearer token is not this tab's, or is gone although the tab is signed in. */
export const belongsToOtherSession = (storedToken?: string) =>
  storedToken ? storedToken !== tabSession.authToken : tabSession.isSignedIn;
