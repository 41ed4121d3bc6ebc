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
import { keepPresses } from './keepPresses';
import { Loader } from '#/ui/Loader';
import { errorToast, IDLE_SIGN_OUT } from '#/core/screen/failures';
import { onPageChange, watchWindow } from '#/core/screen/signedInFooter';
import { Toast } from './Toast';
import { endOwnSession, isSessionFresh, isSessionLost, takeUpSession } from '#/core/session';
import { storePrefData } from '#/core/store/deviceStore';
import { ownSession } from '#/core/store/ownSession';
import { StorageKey } from '#/core/store/storageKeys';
import { appConstants } from '#/core/tables/appConstants';

interface Props {
  /** Started once, when pages can be reached. */
  onStart?: () => void;
}

type State = Omit<AppContextValue, 'setContext'> & { start?: Start };

/** The root of the app: its shared state, and what lies around and over the pages. */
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
    keepPresses();
    watchStore(this.leaveLostSession);
    void this.start();
  }

  /** The first page may clear the store, so the session of an earlier run is read before it shows. */
  async start() {
    const start = await readStart();
    const { endsSession, isSessionKept } = start;
    // In the browser another tab may be waiting with the session for a partner's answer.
    if (endsSession || isSessionKept !== false) {
      await takeUpSession({ isSignedIn: isSessionKept === true });
    }
    if (endsSession) await endOwnSession();
    if (isSessionKept) {
      // The sign-in told it to the context, which a load of the page has emptied.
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

  /** The inactivity watcher calls it when time runs out, and again at the next touch, with nothing left to end. */
  logoutUser = async () => {
    if ((await endOwnSession()) && ownSession.isSignedIn) navigate('Logout', { wasIdle: true });
  };

  /** The sign-out page leaves a session alone that is not its own. Idle tabs end together. */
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
            {/* Open menus are drawn by their host, outside of the pages that they belong to. */}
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

/** Also when it lies on its side. */
function isTallIphone() {
  const { width, height } = Dimensions.get('screen');
  return Platform.OS === 'ios' && !Platform.isPad && Math.max(width, height) >= 812;
}
