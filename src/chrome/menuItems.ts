import { Platform } from 'react-native';
import type { AccountType } from '#/core/AppContext';
import type { PageName } from '#/core/navigation/pages';

/** A row inside the Help or the Profile group. */
export interface MenuItem {
  label: string;
  value: string;
  /** Its page is the one that shows. */
  isSelected: boolean;
  /** The page that it opens, or what it does instead. */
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

/** The rows of every Profile menu. Narrow headers name the account's type: a business has one more there. */
export const profileItems = (page?: string, accountType?: AccountType) => [
  menuItem('MyProfile', 'My Profile', page),
  ...(accountType === 'BUSINESS'
    ? [menuItem('UploadDocument', 'Document Upload Center', page)]
    : []),
  menuItem('ChangePassword', 'Change Password', page),
];

/** They belong to the profile, though no row of its menu leads to them. */
const furtherPages: PageName[] = ['TidalDocuments', 'ReferAFriend'];

/** Whether the Profile group is marked while this page shows. */
export const isProfilePage = (page?: string) =>
  profileItems(page, 'BUSINESS').some(({ isSelected }) => isSelected) ||
  furtherPages.some((name) => name === page);
