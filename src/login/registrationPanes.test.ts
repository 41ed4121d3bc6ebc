/*
 * Checks which single pane `paneOf` picks once the opening parameters have passed through
 * `panesOf` and a view has changed some flags.
 */
import type { RegistrationParams } from '#/chrome/openRegistration';
import { paneOf, panesOf, type Pane, type RegistrationPanes } from './registrationPanes';

// `showResetLink` matters only together with a recovery flag, so alone it leaves the login form.
// An empty string counts as false.
test.each<[RegistrationParams, Partial<RegistrationPanes>, Pane]>([
  [{}, {}, 'login'],
  [{ showScreen: true }, {}, 'signUp'],
  [{ showScreen: true, showForgotpassword: '' }, {}, 'signUp'],
  [{ showUserIdLocked: true, currentScreen: 'user_id_locked' }, {}, 'userIdLocked'],
  // Opened from the login form after a look at the sign-up.
  [{ showScreen: true }, { showForgotUserId: true, showForgotpassword: false }, 'forgotUserId'],
  [{ showForgotpassword: true }, { showResetLink: true }, 'recoveryOutcome'],
  [{ showResetLink: true }, {}, 'login'],
  [{ showForgotpassword: true }, { confirmPasswordView: true }, 'setPassword'],
])('the page opened with %j and changed by %j shows the pane %s', (params, change, pane) => {
  // The change is spread last, so it overrides the flags from the parameters.
  expect(paneOf({ ...panesOf(params), ...change })).toBe(pane);
});
