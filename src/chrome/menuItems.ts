import type { AccountType } from '#/core/AppContext';
import { isWeb, routeNames } from '#/core/navigation/routeNames';

type MenuTarget = keyof typeof routeNames;

/** The pages that each control of the menus stands for. */
const targetsOf = {
  send: ['SEND_MONEY_REG_USER', 'SEND_MONEY_NEW_USER'],
  transactions: ['MY_TRANSACTIONS'],
  recipients: ['RECIPENTS'],
  upload: ['UPLOAD_DOCUMENTS'],
  help: ['CONTACT', 'CHAT', 'FAQ'],
  profile: [
    ...(['MY_PROFILE', 'UPLOAD_DOCUMENTS', 'TIDAL_UPLOAD_DOCUMENTS'] as const),
    ...(['REFER_A_FRIEND', 'CHANGE_PASSWORD'] as const),
  ],
  mpin: ['SET_MPIN', 'CHANGE_MPIN'],
} satisfies Record<string, MenuTarget[]>;

export type MenuControl = keyof typeof targetsOf;

/** Whether the page that shows, named as in `routeNames`, belongs to a control. */
export const isPageOf = (control: MenuControl, page?: string) =>
  targetsOf[control].some((target) => routeNames[target] === page);

/** A row inside the Help or the Profile group. */
export interface MenuItem {
  label: string;
  value: string;
  /** Its page is the one that shows. */
  isSelected: boolean;
  target: MenuTarget;
}

export const menuItem = (target: MenuTarget, label: string, page?: string): MenuItem => ({
  label,
  value: label,
  isSelected: page === routeNames[target],
  target,
});

export const helpItems = (page?: string) => [
  menuItem('CONTACT', isWeb ? 'Contact' : 'Contact Us', page),
  menuItem('FAQ', 'FAQ', page),
];

/** The Profile group of the browser; the phone's has more to offer. */
export const profileItems = (page: string, accountType: AccountType) => [
  menuItem('MY_PROFILE', 'My Profile', page),
  ...(accountType === 'BUSINESS'
    ? [menuItem('UPLOAD_DOCUMENTS', 'Document Upload Center', page)]
    : []),
  menuItem('CHANGE_PASSWORD', 'Change Password', page),
];
