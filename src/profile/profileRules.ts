import {
  emailAddress,
  isEmpty,
  isShorterThan,
  matches,
  doesNotMatch,
  messageOf,
  plainZip,
  type Checked,
} from '#/core/screen/textRules';
import type { ServiceId } from '#/core/store/deviceStore';
import type { ProfileDetails } from './profileRequests';

/** Reads a text that the service may also send as a number or null. */
export const asText = (value?: ServiceId | null) => String(value ?? '');

/** The mobile number's dialling code, which some profiles have in `phonecitycode`. */
export const diallingCodeOf = ({ mobileccode, phonecitycode }: ProfileDetails) =>
  asText(mobileccode || phonecitycode);

/** The errors for address lines in the sign-ups and the profile. */
export const addressLineTexts = {
  characters: 'Only  -’, /, and . are allowed as special characters.Please enter valid address',
  tooLong: {
    1: 'Maximum length of address line 1 is 100 letters.Please enter valid address',
    2: 'Maximum length of address line 2 is 100 letters.Please enter valid address',
  },
} as const;

const ADDRESS_LINE_LENGTH = 100;

interface LineTexts {
  /** Leave it out if the line is optional. */
  empty?: string;
  characters: string;
  tooLong: string;
}

/** The rule for typing an address line. It refuses characters beyond the maximum length. */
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
  /** The error for a postcode of zeros. */
  invalid: string;
}

/** The rule for typing a postcode. It is loose, as each country has its own format. */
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

/** Whether the bank can't send email to an address. */
export const isNoEmailAddress = (text: string) =>
  // The bank accepts no "#" before the first full stop.
  doesNotMatch(emailAddress)(text) || /^[^.]*#/.test(text);
