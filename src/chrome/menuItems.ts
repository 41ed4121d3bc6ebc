import { Platform } from 'react-native';
import type { AccountType } from '#/core/AppContext';
import type { PageName } from '#/core/navigation/pages';

/** A row in the Help or the Profile group. */
export interface MenuItem {
  label: string;
  value: string;
  /** The row's page is showing. */
  isSelected: boolean;
  /** The page that the row opens, or its action. */
  target: PageName | 'Faq' | 'EnableTouchId' | 'DisableTouchId';
}

export const menuItem = (target: MenuItem['target'], label: string, page?: string): MenuItem => ({
  label,
  value: label,
  isSelected: page === target,
  target,
});

export const helpItems = (page?: string) => [
  menuItem('ContactUs', Platform.OS === 'web' ? 'Contact' : 'Contact Us', page),
  menuItem('Faq', 'FAQ', page),
];

/** The rows of all Profile menus. Narrow headers pass the account type: businesses get one more. */
export const profileItems = (page?: string, accountType?: AccountType) => [
  menuItem('MyProfile', 'My Profile', page),
  ...(accountType === 'BUSINESS'
    ? [menuItem('UploadDocument', 'Document Upload Center', page)]
    : []),
  menuItem('ChangePassword', 'Change Password', page),
];

/** Pages that belong to the profile, although none of its rows leads to them. */
const furtherPages: PageName[] = ['TidalDocuments', 'ReferAFriend'];

/** Whether the Profile group is highlighted on this page. */
export const isProfilePage = (page?: string) =>
  profileItems(page, 'BUSINESS').some(({ isSelected }) => isSelected) ||
  furtherPages.some((name) => name === page);
