import {
  emailAddress,
  isEmpty,
  isShorterThan,
  matches,
  matchesNot,
  messageOf,
  plainZip,
  type Checked,
} from '#/core/screen/textRules';
import type { ServiceId } from '#/core/store/deviceStore';
import type { ProfileDetails } from './profileRequests';

/** A text that the service may also give as a number or null. */
export const asText = (value?: ServiceId | null) => String(value ?? '');

/** The dialling code of the mobile number, which some profiles have in another field. */
export const diallingCodeOf = ({ mobileccode, phonecitycode }: ProfileDetails) =>
  asText(mobileccode || phonecitycode);

/** What the sign-ups and the profile say of a line of an address. */
export const addressLineTexts = {
  characters: 'Only  -’, /, and . are allowed as special characters.Please enter valid address',
  tooLong: {
    1: 'Maximum length of address line 1 is 100 letters.Please enter valid address',
    2: 'Maximum length of address line 2 is 100 letters.Please enter valid address',
  },
} as const;

const ADDRESS_LINE_LENGTH = 100;

interface LineTexts {
  /** Left out where the line may stay empty. */
  empty?: string;
  characters: string;
  tooLong: string;
}

/** The rule for typing a line of an address. One character too many is refused. */
export const addressLine =
  ({ empty, characters, tooLong }: LineTexts) =>
  (text: string): Checked => {
    if (!/^[a-zA-Z0-9 ./,-]*$/.test(text)) return { value: text, error: characters };
    if (text.length > ADDRESS_LINE_LENGTH) return { error: tooLong };
    return { value: text, error: text ? undefined : empty };
  };

interface ZipTexts {
  empty: string;
  tooShort: string;
  /** It has zeros only. */
  invalid: string;
}

/** The rule for typing a postcode; each country has a form of its own. */
export const zipCode =
  ({ empty, tooShort, invalid }: ZipTexts) =>
  (typed: string): Checked | undefined => {
    const text = plainZip(typed);
    if (text === undefined) return undefined;
    const error = messageOf(
      [isEmpty, empty],
      [isShorterThan(4), tooShort],
      [matches(/^0{5,6}$/), invalid],
    );
    return { value: text, error: error(text) };
  };

/** Whether a text is no e-mail address that the bank can write to. */
export const isNoEmailAddress = (text: string) =>
  // The bank takes no number sign before the first full stop.
  matchesNot(emailAddress)(text) || /^[^.]*#/.test(text);
