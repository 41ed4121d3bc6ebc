import type { Errors, Form, Rules } from '#/core/screen/form';
import { emailAddress } from '#/core/screen/textRules';
import { messages } from '#/core/tables/messages';

/** Whom the customer invites: the addresses that are complete, and the one that is being typed. */
export interface Invitations {
  tags: string[];
  email: string;
}

export const noInvitations: Invitations = { tags: [], email: '' };

const LONGEST = 49;

const isAddress = (text: string) => emailAddress.test(text.trim());

const isAmong = (tags: string[], email: string) => tags.some((tag) => tag.trim() === email.trim());

export const withTag = (tags: string[], email: string) =>
  isAmong(tags, email) ? tags : [...tags, email];

export const invitationRules: Rules<Invitations> = {
  email: (text, { values }) => {
    if (text.length > LONGEST) return undefined;
    // A blank or a comma ends an address. The service gets the blank as well.
    const [, email = '', end] = /^(.*?)(?:,|(\s))$/.exec(text) ?? [];
    if (isAddress(email)) {
      return { value: '', values: { tags: withTag(values.tags, email + (end ?? '')) } };
    }
    const isRight = text === '' || emailAddress.test(text);
    return { value: text, error: isRight ? undefined : messages.EMAIL_ERROR_MSG };
  },
};

export function checkInvitations({ values }: Form<Invitations>): Errors<Invitations> {
  const { tags, email } = values;
  if (email) return emailAddress.test(email) ? {} : { email: messages.EMAIL_ERROR_MSG };
  return tags.length ? {} : { email: messages.EMAIL_BLANK };
}

/** The addresses as the service takes them. */
export const emailsOf = ({ tags, email }: Invitations) =>
  (email && !isAmong(tags, email) ? [email, ...tags] : tags).join(',').trim();
