import type { AppContextValue } from '#/core/AppContext';
import type { PageName, RouteName } from './pages';

export type { PageName, RouteName };

/**
 * The parameters of pages. Features add theirs with `declare module '#/core/navigation/types'`; a
 * page that is not listed takes none.
 */
export interface RouteParams {
  HomePage: { allowLandingPage?: boolean };
}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : Record<string, never>;

/**
 * Replaces the top screen, without a step to go back to. `ReplaceManageScreen` is for pages in the
 * "Manage" tab, and for phones only.
 */
export interface ReplaceScreenAction {
  type: 'ReplaceSignedInScreen' | 'ReplaceManageScreen';
  routeName: RouteName;
  key: string;
}

/** For phones only: opens a new instance of a page, with nothing below it to go back to. */
export interface RestartAction {
  type: 'RestartAtScreen';
  routeName: RouteName;
}

/** Navigates from anywhere, by the names of pages alone. */
export interface AppNavigation {
  navigate<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void;
  /** Like `navigate`, for a page that only redirects: it is replaced, so that Back skips it. */
  replace<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void;
  /** Opens the side's first page when there is nothing to go back to. */
  goBack(): void;
  dispatch(action: ReplaceScreenAction | RestartAction): void;
  openDrawer(): void;
  closeDrawer(): void;
  toggleDrawer(): void;
}

/** The navigation of a screen. Its `goBack` does nothing once the customer has left the screen. */
export interface ScreenNavigation extends AppNavigation {
  /** In the browser, preloads the script of a page that is about to open. */
  prefetchPage(name: PageName): void;
  /**
   * Calls back whenever the page comes to the front or is covered, and once when it opens, as it
   * can open below another page. Returns the function that unsubscribes.
   */
  addListener(event: 'focus' | 'blur', callback: () => void): () => void;
}

/** The props of every screen. */
export interface AppScreenProps<Name extends RouteName = RouteName> {
  navigation: ScreenNavigation;
  /** The parameters that the page was opened with; empty if there are none. */
  params: Partial<ParamsOf<Name>>;
  screenProps: Pick<
    AppContextValue,
    'notificationCount' | 'hideMenu' | 'toolbarHeaderName' | 'accountType' | 'iphoneX'
  >;
}

export interface DrawerMenuProps {
  navigation: AppNavigation;
  isOpen: boolean;
}

/** Pressing a tab navigates to its name. */
export interface TabBarProps {
  navigation: AppNavigation;
  tabs: { name: TabName; title: string; isActive: boolean }[];
}

export type TabName = 'SendMoney' | 'MyTransactions' | 'Manage' | 'UploadDocument';
