import type { Errors, Form, Rules } from '#/core/screen/form';
import { emailAddress } from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';

/** The friends to invite: `tags` are the complete addresses, `email` is the one being typed. */
export interface Invitations {
  tags: string[];
  email: string;
}

export const noInvitations: Invitations = { tags: [], email: '' };

const LONGEST = 49;

/** Ignores the space after a comma, which is typed into the empty field. */
const isAddress = (text: string) => emailAddress.test(text.trim());

const plain = (email: string) => email.trim().toLowerCase();

const isAmong = (tags: string[], email: string) => tags.some((tag) => plain(tag) === plain(email));

export const withTag = (tags: string[], email: string) =>
  isAmong(tags, email) ? tags : [...tags, email.trimStart()];

/**
 * Splits a list into its addresses and the rest, which is still to be corrected or completed. With
 * `isWhole`, the last address counts as complete.
 */
function readList(text: string, isWhole: boolean) {
  const words = text.split(/[\s,;]+/);
  const last = isWhole ? '' : (words.pop() ?? '');
  const listed = words.filter(isAddress);
  if (!listed.length) return { listed, rest: text };
  const others = words.filter((word) => !isAddress(word));
  return { listed, rest: [...others, last].join(' ').trim() };
}

export const invitationRules: Rules<Invitations> = {
  email: (text, { values }) => {
    // A space or a comma completes an address. The service gets the space as well.
    const [, email = '', end] = /^(.*?)(?:,|(\s))$/.exec(text) ?? [];
    if (isAddress(email)) {
      return { value: '', values: { tags: withTag(values.tags, email + (end ?? '')) } };
    }
    // Several characters at once were pasted, or suggested by the keyboard.
    const added = text.slice(values.email.length);
    const cameAtOnce = added.length > 1;
    const { listed, rest } = readList(text, cameAtOnce && added.includes('@'));
    if (rest.length > LONGEST) return cameAtOnce ? { error: messages.EMAIL_ERROR_MSG } : undefined;
    const isRight = rest === '' || isAddress(rest);
    return {
      value: rest,
      values: { tags: listed.reduce(withTag, values.tags) },
      error: isRight ? undefined : messages.EMAIL_ERROR_MSG,
    };
  },
};

export function checkInvitations({ values }: Form<Invitations>): Errors<Invitations> {
  const { tags, email } = values;
  if (email) return isAddress(email) ? {} : { email: messages.EMAIL_ERROR_MSG };
  return tags.length ? {} : { email: messages.EMAIL_BLANK };
}

/** The addresses in the service's format. */
export const emailsOf = ({ tags, email }: Invitations) =>
  (email && !isAmong(tags, email) ? [email, ...tags] : tags).join(',').trim();
