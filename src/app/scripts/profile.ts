/*
 * Maps the page names of the `profile` script to their components.
 */
import MyProfileBusiness from '#/profile/business/MyProfileBusiness';
import SignupSSO from '#/profile/firstPassword/SignupSSO';
import MyProfile from '#/profile/individual/MyProfile';
import D2dChangePassword from '#/profile/migrated/D2dChangePassword';
import MyProfileD2D from '#/profile/migrated/MyProfileD2D';
import type { ScreensOf } from '../screens';

/**
 * Each key must be a page that `pages.ts` assigns to `profile`; any other is a type error.
 */
export const screens: ScreensOf<'profile'> = {
  D2dChangePassword,
  MyProfile,
  MyProfileBusiness,
  MyProfileD2D,
  SignupSSO,
};
