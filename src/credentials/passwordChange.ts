/*
 * Checks the three entries of a password change and builds the request that carries it out.
 * `typingRules` gives feedback on one entry at a time, and `passwordErrors` judges all three again
 * on submit, which also brings back messages that typing in another field has cleared.
 * `changePassword` does no checking of its own, so its caller has to run `passwordErrors` first.
 */
import type { Errors, Form, Rules } from '#/core/screen/form';
import {
  confirmationError,
  unconfirmedChangeText,
  newPasswordError,
} from '#/core/screen/newPassword';
import { messages } from '#/core/tables/messages';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post } from '#/core/transport/request';

export interface PasswordEntries {
  current: string;
  password: string;
  confirmation: string;
}

const currentError = (current: string) => (current ? undefined : messages.ERROR_PASSWORD_EMPTY);

/** The rules while the customer types. Changing either new entry clears the other one's message. */
export const typingRules: Rules<PasswordEntries> = {
  current: (current) => ({ value: current, error: currentError(current) }),
  password(password, { values: { confirmation } }) {
    // An empty confirmation is no mismatch yet, so a customer who fills in the fields from top to
    // bottom sees no message about it.
    const isOther = confirmation !== '' && confirmation !== password;
    const mismatch = isOther ? messages.ERROR_PASSWORD_NOT_MATCH_PASS : undefined;
    return {
      value: password,
      error: newPasswordError(password) ?? mismatch,
      errors: { confirmation: undefined },
    };
  },
  confirmation: (confirmation, { values: { password } }) => ({
    value: confirmation,
    error: confirmationError(confirmation, password),
    errors: { password: undefined },
  }),
};

/** The messages when the customer confirms the change. */
export function passwordErrors({ values }: Form<PasswordEntries>): Errors<PasswordEntries> {
  const { current, password, confirmation } = values;
  // Reuse of the old password is reported on submit, not while typing, and only if
  // `newPasswordError` has no complaint.
  const isOld = password === current;
  const { PLEASE_CHOOSE_ANOTHER_PASSWORD: chooseAnother } = messages.ChangePassword;
  return {
    current: currentError(current),
    password: newPasswordError(password) ?? (isOld ? chooseAnother : undefined),
    confirmation: confirmationError(confirmation, password),
  };
}

export function changePassword(userId: string | undefined, entries: PasswordEntries) {
  const login = encodeBase64(userId);
  // Fields that have no value here carry the text NULL, not a null. The user id goes out under two
  // names, encoded once.
  const payload = {
    oldPasswd: encodeBase64(entries.current),
    newPasswd: encodeBase64(entries.password),
    confirmPasswd: encodeBase64(entries.confirmation),
    forgotPassFlag: 'NULL',
    userLogin: login,
    login,
    // The leading space is intended.
    hintQ: ' NULL',
    hintA: 'NULL',
    ssn: 'NULL',
  };
  const request = post('/changePass/changePassword', payload, serviceNames.CHANGE_PASSWORD);
  // `textIfLost` is added to a copy of the request, so that the caller sends both as one object.
  return { ...request, textIfLost: unconfirmedChangeText('password') };
}
