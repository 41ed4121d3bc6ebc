import { createContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TransferChoices } from './transfer/newTransfer';

export interface ToastRequest {
  /** Text or an element, or a function that returns either. */
  message?: ReactNode | (() => ReactNode);
  /** A success (the default) shows a tick, an error a cross. */
  errortype?: 'success' | 'error';
  align?: 'center' | 'left' | 'right';
  position?: 'top' | 'bottom' | 'left' | 'right';
  toastStyle?: StyleProp<ViewStyle>;
  /** A field announces the same message, so the toast is hidden from screen readers. */
  isToldByField?: boolean;
  /** Ignored: every toast shows for the same time. */
  duration?: number;
}

/** Selects the title in the header of pages that have several. */
export type HeaderMode = 'LOGIN' | 'REGISTRATION' | 'SUCCESS' | 'FAILURE' | '' | null;

export type AccountType = 'INDIVIDUAL' | 'BUSINESS';

export interface TickerValues {
  text: string | null;
  hide: boolean;
  api_called: boolean;
}

/** The state of the whole app. Features add fields with `declare module '#/core/AppContext'`. */
export interface AppContextValue extends TransferChoices {
  ShowToast(request: ToastRequest): void;
  /** The loader shows while any owner is loading. Callers that name no owner share one. */
  ShowLoader(request: { isLoading: boolean; owner?: object }): void;
  ShowToolBarHeader(request: { header: HeaderMode }): void;
  ShowBadgeCount(request: { count: number }): void;
  hideDrawerMenu(request: { hideMenu: boolean }): void;
  getCustType(request: { accountType: AccountType }): void;
  /** Merges an update, or a function's result for the current context; then calls `callback`. */
  setContext(update: ContextUpdate, callback?: () => void): void;
  toolbarHeaderName: HeaderMode;
  notificationCount: number;
  hideMenu?: boolean;
  accountType: AccountType;
  /** A tall iPhone, which has Face ID in place of Touch ID. */
  iphoneX: boolean;
  tickerValues: TickerValues;
  lastLoginTime?: string;
  /** Id of the customer's country of residence. */
  cCodeId: number | string | null;
  /** The password as typed at sign-in; unset if the customer signed in without one. */
  password?: string;
  /** The first password of a customer registered by the bank's staff. */
  d2dPassword?: string;
}

export type ContextUpdate =
  | Partial<AppContextValue>
  | ((context: Omit<AppContextValue, 'setContext'>) => Partial<AppContextValue>);

/** Returns the fields that an update changes. */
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
 * Returns the update that clears a customer's data at sign-in and sign-out. Fields that pages have
 * added are unset; of the app's own, only those about the customer are reset.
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
