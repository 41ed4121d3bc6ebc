import { routeNames } from '#/core/navigation/routeNames';
import type { AccountType } from '#/core/AppContext';

/** The part of a path that names the page: what follows the country segment, where there is one. */
export function pageSegment(path: string): string {
  const segments = path.replace(/^\//, '').split('/');
  const [first = ''] = segments;
  if (path.includes('currency-converter') || segments.length > 3) return first;
  return segments.at(-1) ?? first;
}

/** The pages that each control of the header stands for. */
const pagesOf = {
  send: [routeNames.SEND_MONEY_REG_USER, routeNames.SEND_MONEY_NEW_USER],
  transactions: [routeNames.MY_TRANSACTIONS],
  recipients: [routeNames.RECIPENTS],
  upload: [routeNames.UPLOAD_DOCUMENTS],
  help: [routeNames.CONTACT, routeNames.CHAT, routeNames.FAQ],
  profile: [
    ...[routeNames.MY_PROFILE, routeNames.UPLOAD_DOCUMENTS, routeNames.TIDAL_UPLOAD_DOCUMENTS],
    ...[routeNames.REFER_A_FRIEND, routeNames.CHANGE_PASSWORD],
  ],
};

export type HeaderControl = keyof typeof pagesOf;

export const isPageOf = (control: HeaderControl, page: string) => pagesOf[control].includes(page);

/** A row of the Help and Profile lists. */
export interface ChildItem {
  label: string;
  value: string;
  /** Its page is the one that shows. */
  isSelected: boolean;
}

const item = (label: string, isSelected: boolean): ChildItem => ({
  label,
  value: label,
  isSelected,
});

export const helpItems = (page: string): ChildItem[] => [
  item('Contact', page === routeNames.CONTACT),
  item('FAQ', page === routeNames.FAQ),
];

export const profileItems = (page: string, accountType: AccountType): ChildItem[] => [
  item('My Profile', page === routeNames.MY_PROFILE),
  ...(accountType === 'BUSINESS'
    ? [item('Document Upload Center', page === routeNames.UPLOAD_DOCUMENTS)]
    : []),
  item('Change Password', page === routeNames.CHANGE_PASSWORD),
];

/** The stored account type in any spelling. */
export const readAccountType = (stored: string = 'INDIVIDUAL'): AccountType =>
  stored.toUpperCase() === 'BUSINESS' ? 'BUSINESS' : 'INDIVIDUAL';

/** How a header of this width is laid out. */
export function layoutOf(width: number): 'mobile' | 'tablet' | 'desktop' {
  if (width < 768) return 'mobile';
  return width < 992 ? 'tablet' : 'desktop';
}

/** The size of the logo in wide headers. */
export const wideLogo = (window: { width: number; height: number }) => ({
  width: window.width * 0.18,
  height: window.height > 1024 ? 80 : window.height * 0.12,
});

/** The room for the logo in the header for visitors. */
export function landingLogo(width: number, window: { width: number; height: number }) {
  if (width < 768) return { width: window.width * 0.4, height: 40 };
  return width < 992 ? { width: 140, height: 38 } : wideLogo(window);
}

/** What a page of the signed-in menu clears of the transfer in progress. */
const transferFields = [
  ...['senderAmt', 'selectedRecipientAccount', 'selectedSenderAccount', 'selectedSubPurposeCode'],
  ...['selectedPurposeForTransfer', 'selectedSourceOfFunds', 'acceptReqAmount', 'promoCodeData'],
  ...['sourceOfFundText', 'landingInfoBeanObj'],
];

const emptied = (fields: string[]) => Object.fromEntries(fields.map((name) => [name, undefined]));

/** The context without the transfer in progress. */
export const clearedTransfer = emptied([...transferFields, 'lastLoginTime']);

/** The context without what the signed-out customer left in it. */
export const clearedCustomer = emptied([
  ...transferFields,
  ...['messageError', 'conversionMode', 'fromPage', 'selectedFrequency', 'selectedMethod'],
  ...['selectedRecurringTab', 'selectedSendLaterTab', 'startDate', 'endDate', 'noOfTrans'],
]);
