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

/** What has to be told of each occupation, with the message for what is missing. */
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

/** What keeps the customer from saving an occupation. */
export function occupationErrors(entries: ProfileValues): Errors<OccupationEntries> {
  const isMissing = (name: keyof OccupationEntries) =>
    !entries[name] && !entries.unanswered?.includes(name);
  const messages = missing[entries.occupation];
  if (!messages) {
    // The profile takes four occupations only.
    return { occupation: `Please select ${entries.occupation ? 'another' : 'your'} occupation` };
  }
  const errors: Errors<OccupationEntries> = {};
  if (isMissing('annualIncome')) errors.annualIncome = 'Please enter annual income';
  detailNames.forEach((name, place) => {
    const message = messages[name];
    // Without a caption there is no field for it.
    if (message && entries.questions?.captions[place] && isMissing(name)) errors[name] = message;
  });
  return errors;
}
