import type { AppContextValue } from '#/core/AppContext';
import type { PageName, RouteName } from './pages';

export type { PageName, RouteName };

/**
 * The parameters that pages take. Features add theirs with
 * `declare module '#/core/navigation/types'`; a page that is not named here takes none.
 */
export interface RouteParams {
  HomePage: { allowLandingPage?: boolean };
}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : Record<string, never>;

/** Replaces the screen on top of its navigator, without adding a step to go back to. */
export interface ReplaceScreenAction {
  type: 'ReplaceSignedInScreen' | 'ReplaceManageScreen';
  routeName: RouteName;
  key: string;
}

/** Opens a page afresh, with nothing under it to go back to. */
export interface RestartAction {
  type: 'RestartAtScreen';
  routeName: RouteName;
}

/** Moves the app from anywhere. Pages are reached by name alone. */
export interface AppNavigation {
  navigate<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void;
  /**
   * As `navigate`, for a page that only leads on: the other one takes its place, and nobody who goes back
   * comes upon it again.
   */
  leadOn<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void;
  /** Opens the side's first page when there is nothing to go back to. */
  goBack(): void;
  dispatch(action: ReplaceScreenAction | RestartAction): void;
  openDrawer(): void;
  closeDrawer(): void;
  toggleDrawer(): void;
}

/** What a screen moves with. Its `goBack` does nothing once the customer has left the screen. */
export interface ScreenNavigation extends AppNavigation {
  /** Has the browser fetch the script of a page that is about to be opened. */
  fetchPage(name: PageName): void;
  /**
   * Calls back whenever the page comes to the front or is covered, and once when it opens: a page may open
   * under another one. Returns the way to stop it.
   */
  addListener(event: 'focus' | 'blur', callback: () => void): () => void;
}

/** What the navigator hands to every screen. */
export interface AppScreenProps<Name extends RouteName = RouteName> {
  navigation: ScreenNavigation;
  /** The parameters that the page was opened with; an empty record when there are none. */
  params: Partial<ParamsOf<Name>>;
  screenProps: Pick<
    AppContextValue,
    'notificationCount' | 'hideMenu' | 'toolbarHeaderName' | 'accountType' | 'iphoneX'
  >;
}

/** What a drawer hands to its menu, anew at each of its changes. */
export interface DrawerMenuProps {
  navigation: AppNavigation;
  isOpen: boolean;
}

/** What the tabs hand to their bar. A press navigates to the tab's name. */
export interface TabBarProps {
  navigation: AppNavigation;
  tabs: { name: TabName; title: string; isActive: boolean }[];
}

export type TabName = 'SendMoney' | 'MyTransactions' | 'Manage' | 'UploadDocument';
