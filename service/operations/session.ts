/*
 * Serves what surrounds a session: CSRF tokens, captchas, the Touch ID setting and the logout. A
 * captcha takes two requests that share bank.captchas: the first stores the code under a random
 * id, and the second looks it up and removes it. Logging out has two ways to the same reply,
 * depending on whether the session is still open.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { drawCaptcha } from '../captchaImage';
import { encoded, filled, id, is, optional, text } from '../fields';
import { instance } from '../knownIds';
import { bearerToken, identified, open, signedIn, signingIn, type Operations } from '../operation';
import { decodeText } from '../payload';

/**
 * The ordinary logout, for a session that is still open. The table below spreads it and replaces
 * its `admit`.
 */
const signOut = signingIn(
  { loginId: optional(id), custId: optional(id), emailId: text },
  (_payload, { bank, token }) => {
    bank.sessions.close(token);
    return signedOut;
  },
);

/**
 * Shared by both ways of logging out, so a repeated request gets the same reply as the first.
 */
const signedOut = { status: 'success', message: 'Successfully logged out' };

export const sessionOperations: Operations = {
  '/commons/CsrfToken': open(
    { valueName: text, instanceId: optional(instance), type: text, valueType: text },
    // The name is empty for a visitor whose user id the app doesn't know.
    ({ fields }, { bank }) => ({
      status: 'success',
      csrfToken: bank.sessions.issueCsrfToken(bank.nameOf(decodeText(String(fields.valueName)))),
    }),
  ),

  '/login/generateCaptcha': identified({}, (_payload, { bank }) => {
    // The upper bound is exclusive, so codes run from 100000 to 999999: six digits, with no
    // leading zero to lose.
    const code = String(randomInt(100_000, 1_000_000));
    const captcharefid = randomUUID();
    bank.captchas.set(captcharefid, code);
    return { status: 'success', captcharefid, image: drawCaptcha(code) };
  }),

  '/login/verifyCaptcha': signingIn(
    { tvocustid: id, captcharefid: filled, userCaptcha: filled },
    (payload, { bank, customer }) => {
      const id = payload.text('captcharefid');
      // An unknown or already used id gives undefined, which doesn't equal the answer, so it
      // counts as wrong.
      const isRight = bank.captchas.get(id) === payload.text('userCaptcha');
      // The code is removed after a wrong answer too. Each captcha thus allows one attempt, and
      // another needs a new picture.
      bank.captchas.delete(id);
      // A wrong answer also ends the login that is under way, not just the captcha.
      if (!isRight) bank.logins.end(customer);
      return { status: isRight ? 'success' : 'fail' };
    },
  ),

  '/mpin/getTouchId': identified({ emailId: encoded }, (_payload, { bank, userId }) => ({
    status: 'success',
    touchId: bank.findCustomer(userId)?.hasTouchId ? 'Y' : 'N',
  })),

  '/mpin/updateTouchId': signedIn(
    { emailId: encoded, tvoCustId: id, touchId: is('Y', 'N') },
    (payload, { customer }) => {
      customer.hasTouchId = payload.text('touchId') === 'Y';
      return { status: 'success' };
    },
  ),

  '/signup/logoutApplication': {
    ...signOut,
    // Two tabs may end the same session at once.
    admit: (headers, bank) =>
      bank.sessions.isOpen(bearerToken(headers)) ? signOut.admit(headers, bank) : () => signedOut,
  },
};
