/*
 * Maps the page names of the `credentials` script to the components that draw them.
 */
import ChangePassword from '#/credentials/ChangePassword';
import Logout from '#/credentials/Logout';
import ChangeMpin from '#/credentials/mpin/ChangeMpin';
import ForgetMpinPersonalDetail from '#/credentials/mpin/ForgetMpinPersonalDetail';
import ForgetMpinUserId from '#/credentials/mpin/ForgetMpinUserId';
import SetMpin from '#/credentials/mpin/SetMpin';
import ResetPasswordLink from '#/credentials/recovery/ResetPasswordLinkPage';
import type { ScreensOf } from '../screens';

/**
 * Shorthand keys are page names, so an import takes the name of its page, as `ResetPasswordLink`
 * does though its path ends in `ResetPasswordLinkPage`.
 */
export const screens: ScreensOf<'credentials'> = {
  ChangeMpin,
  ChangePassword,
  ForgetMpinPersonalDetail,
  ForgetMpinUserId,
  Logout,
  ResetPasswordLink,
  SetMpin,
};
