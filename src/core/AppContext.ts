import { createContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TransferChoices } from './transfer/newTransfer';

export interface ToastRequest {
  /** The text or a ready-made view, or a function that returns one. */
  message?: ReactNode | (() => ReactNode);
  /** "success" (also when absent) shows a tick, anything else a cross. */
  errortype?: 'success' | 'error';
  align?: 'center' | 'left' | 'right';
  position?: 'top' | 'bottom' | 'left' | 'right';
  toastStyle?: StyleProp<ViewStyle>;
  /** A field tells the same at once to those who hear the page. */
  isToldByField?: boolean;
  /** Accepted, without effect: every toast shows for the same time. */
  duration?: number;
}

/** What the page headers show for pages with several titles. */
export type HeaderMode = 'LOGIN' | 'REGISTRATION' | 'SUCCESS' | 'FAILURE' | '' | null;

export type AccountType = 'INDIVIDUAL' | 'BUSINESS';

export interface TickerValues {
  text: string | null;
  hide: boolean;
  api_called: boolean;
}

/**
 * The state that the whole app shares. Features add their fields with
 * `declare module '#/core/AppContext'`.
 */
export interface AppContextValue extends TransferChoices {
  ShowToast(request: ToastRequest): void;
  /** The loader shows while any owner says that it is loading; callers without one share one. */
  ShowLoader(request: { isLoading: boolean; owner?: object }): void;
  ShowToolBarHeader(request: { header: HeaderMode }): void;
  ShowBadgeCount(request: { count: number }): void;
  hideDrawerMenu(request: { hideMenu: boolean }): void;
  getCustType(request: { accountType: AccountType }): void;
  /** Merges the update, or what a function makes of the context by then, into the context; then calls back. */
  setContext(update: ContextUpdate, callback?: () => void): void;
  toolbarHeaderName: HeaderMode;
  notificationCount: number;
  hideMenu?: boolean;
  accountType: AccountType;
  /** A tall iPhone, which knows its owner by the face. */
  iphoneX: boolean;
  tickerValues: TickerValues;
  lastLoginTime?: string;
  /** Residence-country id of the customer. */
  cCodeId: number | string | null;
  /** The password of this session as typed; a sign-in without one leaves it unset. */
  password?: string;
  /** The first password of a customer whom the bank's staff has registered. */
  d2dPassword?: string;
}

export type ContextUpdate =
  | Partial<AppContextValue>
  | ((context: Omit<AppContextValue, 'setContext'>) => Partial<AppContextValue>);

/** What an update changes in a context. */
export const changeBy = (update: ContextUpdate, context: Omit<AppContextValue, 'setContext'>) =>
  typeof update === 'function' ? update(context) : update;

const nothing = () => {};

export const initialContext: AppContextValue = {
  ShowToast: nothing,
  ShowLoader: nothing,
  ShowToolBarHeader: nothing,
  ShowBadgeCount: nothing,
  hideDrawerMenu: nothing,
  getCustType: nothing,
  setContext: nothing,
  toolbarHeaderName: '',
  notificationCount: 0,
  accountType: 'INDIVIDUAL',
  iphoneX: false,
  tickerValues: { text: '', hide: false, api_called: false },
  lastLoginTime: '',
  cCodeId: null,
};

const ofTheApp = new Set([...Object.keys(initialContext), 'customerLoginType']);

/**
 * Empties the context for whoever signs in or has signed out: what the app itself keeps there stays, what
 * pages have added of a customer goes.
 */
export const withoutCustomer = (context: AppContextValue): Partial<AppContextValue> => ({
  ...Object.fromEntries(
    Object.keys(context)
      .filter((name) => !ofTheApp.has(name))
      .map((name) => [name, undefined]),
  ),
  notificationCount: 0,
  accountType: 'INDIVIDUAL',
  lastLoginTime: '',
  cCodeId: null,
});

export const AppContext = createContext<AppContextValue>(initialContext);
