import type { bindForm } from '#/core/screen/form';
import type { ServiceId } from '#/core/store/deviceStore';
import { appConstants } from '#/core/tables/appConstants';
import { countryArray } from '#/core/tables/countryFlags';
import type { OccupationEntries } from '#/onboarding/personalDetails/occupation';
import type { ProfileDetails } from '../profileRequests';
import { asText, diallingCodeOf } from '../profileRules';
import type { Card } from './editedCards';

export interface Mobile {
  /** The dialling code, such as "+49". */
  countryCode: string;
  mobileNumber: string;
  /** The bank already has this number, or the customer has confirmed it with a code. */
  isMobileProved: boolean;
}

/** The values that a customer can edit. The cards share them, as every save sends all of them. */
export interface ProfileValues extends OccupationEntries, Mobile {
  /** The details of the saved occupation that the bank itself has no answer to. */
  unanswered?: readonly (keyof OccupationEntries)[];
  /** The name as shown or typed. What counts is `citizenshipId`, the country chosen last. */
  citizenship: string;
  citizenshipId?: ServiceId;
  addressLineOne: string;
  addressLineTwo: string;
  city: string;
  zipCode: string;
  email: string;
  wantsNews: boolean;
}

/** The form that all cards share. */
export type ProfileForm = ReturnType<typeof bindForm<ProfileValues>>;

export const mobileOf = ({ countryCode, mobileNumber, isMobileProved }: Mobile): Mobile => ({
  countryCode,
  mobileNumber,
  isMobileProved,
});

/** Picks the values that each card edits. */
export const cardValues: Record<Card, (values: ProfileValues) => Partial<ProfileValues>> = {
  profile: (values) => ({
    occupation: values.occupation,
    occupId: values.occupId,
    annualIncome: values.annualIncome,
    incomeID: values.incomeID,
    paramName1: values.paramName1,
    paramName2: values.paramName2,
    paramName3: values.paramName3,
    paramName4: values.paramName4,
    paramName5: values.paramName5,
    unanswered: values.unanswered,
  }),
  address: (values) => ({
    citizenship: values.citizenship,
    citizenshipId: values.citizenshipId,
    addressLineOne: values.addressLineOne,
    addressLineTwo: values.addressLineTwo,
    city: values.city,
    zipCode: values.zipCode,
  }),
  contact: (values) => ({ ...mobileOf(values), email: values.email }),
  account: () => ({}),
  marketing: ({ wantsNews }) => ({ wantsNews }),
};

/** The occupation's fields and the service's names for them, where null means no answer. */
export const bankAnswers = [
  ['annualIncome', 'INCOME_DESC'],
  ['paramName1', 'OCCUPATION_PARAM1'],
  ['paramName2', 'OCCUPATION_PARAM2'],
  ['paramName3', 'OCCUPATION_PARAM3'],
  ['paramName4', 'OCCUPATION_PARAM4'],
  ['paramName5', 'OCCUPATION_PARAM5'],
] as const;

/** Returns a profile's form values. An unknown citizenship keeps the name that was shown before. */
export function valuesOf(profile: ProfileDetails, shown?: ProfileValues): ProfileValues {
  const diallingCode = diallingCodeOf(profile);
  return {
    occupation: asText(profile.OCCUPATION_NAME),
    occupId: profile.OCCUPATION_ID ?? undefined,
    questions: shown?.questions,
    annualIncome: asText(profile.INCOME_DESC),
    incomeID: profile.INCOME_ID ?? '',
    paramName1: asText(profile.OCCUPATION_PARAM1),
    paramName2: asText(profile.OCCUPATION_PARAM2),
    paramName3: asText(profile.OCCUPATION_PARAM3),
    paramName4: asText(profile.OCCUPATION_PARAM4),
    paramName5: asText(profile.OCCUPATION_PARAM5),
    unanswered: bankAnswers.flatMap(([name, key]) => (profile[key] === null ? name : [])),
    citizenship: citizenships.get(Number(profile.nationality)) ?? shown?.citizenship ?? '',
    citizenshipId: profile.nationality,
    addressLineOne: asText(profile.address1),
    addressLineTwo: asText(profile.address2),
    city: asText(profile.city),
    zipCode: asText(profile.zipcode),
    countryCode: diallingCode && `+${diallingCode}`,
    mobileNumber: asText(profile.mobile),
    isMobileProved: true,
    email: asText(profile.email).toLowerCase(),
    wantsNews: profile.callFlag === 'Y',
  };
}

/** Whether to ask for a missing occupation. Profiles without a dialling code are exempt. */
export const lacksOccupation = (profile: ProfileDetails) =>
  profile.OCCUPATION_ID === null && diallingCodeOf(profile) !== '';

const citizenships = new Map<number, string>([
  ...countryArray.map(({ countryId, value }): [number, string] => [countryId, value]),
  // The service's own spelling ends with a space.
  [appConstants.INDIA_COUNTRY_ID, 'India '],
  [751488, 'Kuwait'],
  [751491, 'Latvia'],
  [1893367820, 'Liechenstein'],
  [751397, 'Bahamas'],
  [751392, 'Antigua and Barbuda'],
  [751566, 'Sudan'],
]);
