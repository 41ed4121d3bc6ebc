import type { Errors } from '#/core/screen/form';
import {
  detailNames,
  type OccupationDetails,
  type OccupationEntries,
} from '#/onboarding/personalDetails/occupation';
import type { ProfileValues } from './profileValues';

const withEmployer = (employer: string): Partial<OccupationDetails> => ({
  paramName1: employer,
  paramName2: 'Please enter number of years',
});

/** The required details of each occupation, with the errors for missing ones. */
const missing: Record<string, Partial<OccupationDetails> | undefined> = {
  'Self-employed': {
    ...withEmployer('Please enter bussiness name'),
    paramName3: 'Please enter cash component',
    paramName4: 'Please enter expected amount',
  },
  'Retired personnel': withEmployer('Please enter previous employer name'),
  Employed: withEmployer('Please enter employer name'),
  Others: withEmployer('Please enter employer name'),
};

/** Returns the errors that keep an occupation from being saved. */
export function occupationErrors(entries: ProfileValues): Errors<OccupationEntries> {
  const isMissing = (name: keyof OccupationEntries) =>
    !entries[name] && !entries.unanswered?.includes(name);
  const messages = missing[entries.occupation];
  if (!messages) {
    // The profile only accepts the occupations in `missing`.
    return { occupation: `Please select ${entries.occupation ? 'another' : 'your'} occupation` };
  }
  const errors: Errors<OccupationEntries> = {};
  if (isMissing('annualIncome')) errors.annualIncome = 'Please enter annual income';
  detailNames.forEach((name, index) => {
    const message = messages[name];
    // A detail without a caption has no field.
    if (message && entries.questions?.captions[index] && isMissing(name)) errors[name] = message;
  });
  return errors;
}
