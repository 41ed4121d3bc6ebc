import type { Errors, Form, Rules } from '#/core/screen/form';
import { onlyLetters } from '#/core/screen/textRules';

/** The labels for one to five stars. */
export const ratings = ['Very Poor', 'Poor', 'Average', 'Good', 'Excellent'];

/** From this many stars on, the customer isn't asked what went wrong. */
export const GOOD = 4;

const OTHER = 'Other';

export const reasons = [
  'Difficult to transact',
  'App is slow',
  'TAT related',
  'Rates Related',
  OTHER,
];

export interface Feedback {
  /** 0 until the customer has chosen. */
  stars: number;
  /** What went wrong, in the order in which it was ticked. */
  reasons: string[];
  /** What else went wrong. It is sent even if its field is hidden again. */
  description: string;
}

export const noFeedback: Feedback = { stars: 0, reasons: [], description: '' };

export const hasOther = (feedback: Pick<Feedback, 'reasons'>) => feedback.reasons.includes(OTHER);

export const feedbackRules: Rules<Feedback> = {
  stars: (stars) => ({
    value: stars,
    ...(stars >= GOOD && {
      values: { reasons: [] },
      errors: { reasons: undefined, description: undefined },
    }),
  }),
  reasons: (ticked, { values }) => {
    const isOther = hasOther({ reasons: ticked });
    if (isOther === hasOther(values)) return { value: ticked };
    return {
      value: ticked,
      values: isOther ? { description: '' } : {},
      errors: { description: undefined },
    };
  },
  description: (text) =>
    /^[a-z ]*$/i.test(text) ? { value: text } : { error: onlyLetters('The reason') },
};

/** Returns the errors for what is missing in the feedback. */
export function checkFeedback({ values }: Form<Feedback>): Errors<Feedback> {
  if (values.stars >= GOOD) return {};
  if (hasOther(values)) {
    return values.description ? {} : { description: 'Please enter specific reason' };
  }
  return values.reasons.length ? {} : { reasons: 'Please select specific reason' };
}

export const toggle = (ticked: string[], reason: string) =>
  ticked.includes(reason) ? ticked.filter((other) => other !== reason) : [...ticked, reason];
