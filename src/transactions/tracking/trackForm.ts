/*
 * Checks the two entries at two moments: leniently on each change, when text may be unfinished,
 * and strictly on the button. The typing rules also trim the text, so the strict check sees the
 * stored value without outer spaces.
 */
import type { Errors, Form, Rules } from '#/core/screen/form';
import { isEmpty, matches, doesNotMatch, messageOf } from '#/core/screen/textRules';

export interface TrackEntries {
  trackId: string;
  userId: string;
}

const invalidNumber = 'Please enter valid transaction ID';
const invalidUserId = 'All special characters are not allowed in this field';

const typedNumberError = messageOf(
  [isEmpty, 'Please enter transaction ID'],
  [matches(/^([a-z]{11}|\d{11}|0{10})$|[^\w ]/i), invalidNumber],
);

const typedUserIdError = messageOf(
  [isEmpty, 'Please enter userID'],
  [matches(/[^\w@. -]/), invalidUserId],
);

const LENGTH = 11;

/** Applied while the visitor types. */
export const typingRules: Rules<TrackEntries> = {
  // With 11 characters stored, a longer text returns undefined instead of a new value. Pasting 15
  // into an empty field keeps the first 11.
  trackId(text, { values }) {
    const value = text.trim();
    // Limited here, as the input's own `maxLength` would count pasted spaces.
    if (value.length > LENGTH && values.trackId.length === LENGTH) return undefined;
    return { value: value.slice(0, LENGTH), error: typedNumberError(text) };
  },
  userId: (text) => ({ value: text.trim(), error: typedUserIdError(text) }),
};

const numberError = messageOf(
  [isEmpty, 'Please enter transaction ID'],
  [doesNotMatch(/^.{11}$/), 'Please enter 11 digit transaction ID'],
  [matches(/^([A-Z]{11}|\d{11})$|[^A-Za-z0-9]/), invalidNumber],
);

/**
 * Unlike the rule for typing, this one refuses spaces inside the id, so "asha rao" fails here.
 */
const userIdError = messageOf(
  [isEmpty, 'Please enter user id'],
  [matches(/[^\w@.-]/), invalidUserId],
);

/** Applied when the visitor presses the button. */
export const checkEntries = ({ values }: Form<TrackEntries>): Errors<TrackEntries> => ({
  trackId: numberError(values.trackId),
  userId: userIdError(values.userId),
});
