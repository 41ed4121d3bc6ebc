import { Component } from 'react';
import { Dimensions, Platform } from 'react-native';
import { MenuProvider } from 'react-native-popup-menu';
import { AppContext, changeBy, initialContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { navigate } from '#/core/navigation/NavigationService';
import { AppWindow } from './AppWindow';
import { Navigator } from './Navigator';
import type { Start } from '#/core/navigation/start';
import { readStart } from './readStart';
import { enableCrashReports } from '#/core/platform/crashReports';
import { watchStore } from '#/core/platform/keyValueStore';
import { ErrorBoundary } from './ErrorBoundary';
import { InactivityWatcher } from './InactivityWatcher';
import { retargetClicks } from './retargetClicks';
import { Loader } from '#/ui/Loader';
import { errorToast, IDLE_SIGN_OUT } from '#/core/screen/failures';
import { onPageChange, watchWindow } from '#/core/screen/signedInFooter';
import { Toast } from './Toast';
import { endTabSession, isSessionFresh, isSessionLost, resumeSession } from '#/core/session';
import { storePrefData } from '#/core/store/deviceStore';
import { tabSession } from '#/core/store/tabSession';
import { StorageKey } from '#/core/store/storageKeys';
import { appConstants } from '#/core/tables/appConstants';

interface Props {
  /** Called once, when pages can be opened. */
  onStart?: () => void;
}

type State = Omit<AppContextValue, 'setContext'> & { start?: Start };

/** The root of the app: its shared state, the pages, and what is around and above them. */
export class App extends Component<Props, State> {
  toast?: Toast | null;
  loader?: Loader | null;
  loading = new Set<object>();

  override state: State = {
    ...initialContext,
    iphoneX: isTallIphone(),
    ShowToast: (request) => this.toast?.show(request),
    ShowLoader: ({ isLoading, owner = this }) => {
      if (isLoading) this.loading.add(owner);
      else this.loading.delete(owner);
      this.loader?.showLoader(this.loading.size > 0);
    },
    ShowToolBarHeader: ({ header }) => this.setState({ toolbarHeaderName: header }),
    ShowBadgeCount: ({ count }) => this.setState({ notificationCount: count }),
    hideDrawerMenu: ({ hideMenu }) => this.setState({ hideMenu }),
    getCustType: ({ accountType }) => this.setState({ accountType }),
  };

  override componentDidMount() {
    enableCrashReports();
    watchWindow();
    retargetClicks();
    watchStore(this.leaveLostSession);
    void this.start();
  }

  /** Reads the session of an earlier run before the first page shows, which may clear the store. */
  async start() {
    const start = await readStart();
    const { endsSession, isSessionKept } = start;
    // Leaves a session alone that another browser tab keeps while it waits for a partner.
    if (endsSession || isSessionKept !== false) {
      await resumeSession({ isSignedIn: isSessionKept === true });
    }
    if (endsSession) await endTabSession();
    if (isSessionKept) {
      // The sign-in put these into the context, which a browser reload has emptied.
      const { accountType, resCountryId: cCodeId = null } = await readCustomer();
      this.setContext({ accountType, cCodeId });
    }
    this.setState({ start }, () => {
      this.props.onStart?.();
      if (start.wasIdle) this.state.ShowToast(errorToast(IDLE_SIGN_OUT));
    });
  }

  setContext: AppContextValue['setContext'] = (update, callback) => {
    this.setState((state) => ({ ...state, ...changeBy(update, state) }), callback);
  };

  /**
   * Called by the inactivity watcher when time runs out, and at the next activity, with no session
   * left to end.
   */
  logoutUser = async () => {
    if ((await endTabSession()) && tabSession.isSignedIn) navigate('Logout', { wasIdle: true });
  };

  /**
   * Opens the sign-out page if this tab's session is no longer the one in the store. That page
   * doesn't end other sessions. An idle session ends in all its tabs.
   */
  leaveLostSession = async () => {
    if (await isSessionLost()) navigate('Logout', { wasIdle: !isSessionFresh() });
  };

  onNavigate = (routeName: string) => {
    storePrefData(StorageKey.ROUTER, routeName);
    onPageChange();
  };

  override render() {
    const { start, ...state } = this.state;
    return (
      <InactivityWatcher limit={appConstants.APP_TIMEOUT} onReport={this.logoutUser}>
        <AppContext value={{ ...state, setContext: this.setContext }}>
          <AppWindow>
            {/* Includes open menus, which `MenuProvider` renders outside their pages. */}
            <ErrorBoundary>
              <MenuProvider>
                {start && <Navigator start={start} onNavigate={this.onNavigate} />}
              </MenuProvider>
            </ErrorBoundary>
            <Toast ref={(toast) => void (this.toast = toast)} />
            <Loader ref={(loader) => void (this.loader = loader)} />
          </AppWindow>
        </AppContext>
      </InactivityWatcher>
    );
  }
}

/** Works in landscape too. */
function isTallIphone() {
  const { width, height } = Dimensions.get('screen');
  return Platform.OS === 'ios' && !Platform.isPad && Math.max(width, height) >= 812;
}
