/*
 * Catches errors thrown while the components inside it render, reports them and shows a message in
 * their place. React calls `getDerivedStateFromError` to switch to the message and
 * `componentDidCatch` to report the error. Both buttons go through `leave`, which navigates and
 * then clears the flag, so that the children are mounted afresh.
 */
import { Component, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { navigate } from '#/core/navigation/NavigationService';
import { reportCrash } from '#/core/platform/crashReports';
import { endTabSession } from '#/core/session';
import { tabSession } from '#/core/store/tabSession';
import { AppText } from '#/ui/AppText';
import { palette } from '#/ui/styles/palette';
import { startAgain } from './startAgain';

/** Replaces a page that fails to render with ways to leave it. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  /**
   * Runs during rendering, so it may only compute state; the report, a side effect, waits for
   * `componentDidCatch`.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  /**
   * React doesn't call this for errors in event handlers or in promises.
   */
  override componentDidCatch(error: Error) {
    reportCrash(error);
  }

  /**
   * Navigates before it shows the children again, as otherwise the page that failed could be the
   * first to render. If they fail once more, the message returns.
   */
  leave(lead: () => void) {
    lead();
    this.setState({ hasFailed: false });
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.page}>
        <AppText style={styles.title}>Something went wrong</AppText>
        <AppText style={styles.text}>
          This page could not be shown. Please check your internet connection and try again. If you
          have just confirmed a transfer, check your transactions before you send it again.
        </AppText>
        <Pressable role="button" style={styles.button} onPress={() => this.leave(startAgain)}>
          <AppText style={styles.label}>Back to Home</AppText>
        </Pressable>
        {tabSession.isSignedIn && (
          <Pressable role="button" style={styles.link} onPress={() => this.leave(signOut)}>
            <AppText style={styles.linkLabel}>Logout</AppText>
          </Pressable>
        )}
      </View>
    );
  }
}

/** Ends the session here, as the sign-out page may fail too. */
function signOut() {
  // Isn't awaited, so the customer leaves the page without waiting for it.
  void endTabSession();
  navigate('Logout');
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 400, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { fontSize: 24, fontWeight: 'bold', marginBottom: 12 },
  text: { fontSize: 16, textAlign: 'center', maxWidth: 420, marginBottom: 24 },
  button: {
    backgroundColor: palette.orange,
    borderRadius: 4,
    paddingVertical: 14,
    paddingHorizontal: 28,
  },
  label: { color: 'white', fontSize: 16 },
  link: { marginTop: 8, padding: 14 },
  linkLabel: { color: palette.orange, fontSize: 16 },
});
