/*
 * Lists three screens under their page names, the keys by which they are looked up.
 */
import ChangePassword from '#/credentials/ChangePassword';
import Logout from '#/credentials/Logout';
import ResetPasswordLink from '#/credentials/recovery/ResetPasswordLinkPage';
import type { Screens } from '../screens';

export const screens: Screens = { ChangePassword, Logout, ResetPasswordLink };
