import type { Errors, bindForm } from '#/core/screen/form';
import type { ServiceId } from '#/core/store/deviceStore';
import { rowsOf } from '#/core/transport/rows';
import type { IncomeBand, OccupationCatalog } from '#/profile/profileRequests';

/** What the service asks about an occupation. */
export interface OccupationQuestions {
  /** The occupation's name. */
  occupation: string;
  /** The captions of the details, in order; undefined for a detail that isn't asked for. */
  captions: (string | undefined)[];
  /** The service's own count of the details, which the registration sends back. */
  count: number | string;
  incomes: IncomeBand[];
}

/** Used while the customer has no occupation. */
export const noQuestions: OccupationQuestions = {
  occupation: '',
  captions: [],
  count: 'nodata',
  incomes: [],
};

/** The names of the details in the registration. */
export const detailNames = [
  'paramName1',
  'paramName2',
  'paramName3',
  'paramName4',
  'paramName5',
] as const;

export type OccupationDetails = Record<(typeof detailNames)[number], string>;

/** The entries of a form about an occupation. */
export interface OccupationEntries extends OccupationDetails {
  occupation: string;
  /** Undefined until an occupation is chosen. */
  occupId?: ServiceId;
  /** Undefined while loading. */
  questions?: OccupationQuestions;
  annualIncome: string;
  incomeID: ServiceId;
}

export type OccupationForm = ReturnType<typeof bindForm<OccupationEntries>>;

export const noDetails: OccupationDetails = {
  paramName1: '',
  paramName2: '',
  paramName3: '',
  paramName4: '',
  paramName5: '',
};

/** Reads the questions from the response; undefined if one of its lists is missing. */
export function questionsOf(
  occupation: string,
  { result }: OccupationCatalog,
): OccupationQuestions | undefined {
  const rows = rowsOf(result?.[0]?.OccupationParam, []);
  const incomes = rowsOf(result?.[1]?.incomeOfAnnual, ['INCOMEDESC']);
  if (!rows.length || !incomes.length) return undefined;
  const captions = ([1, 2, 3, 4, 5] as const).map((place) => {
    const caption = rows[place - 1]?.[`PARAM${place}`];
    return caption ? String(caption) : undefined;
  });
  return {
    occupation,
    captions,
    count: rows[detailNames.length]?.NOOFPARAM ?? noQuestions.count,
    incomes,
  };
}

/** Returns the choices for a detail; undefined if it is typed. */
export function choicesOf(name: keyof OccupationDetails, { incomes }: OccupationQuestions) {
  switch (name) {
    case 'paramName2':
      return ['1-10 yrs', '10-15 yrs', '15+ yrs'];
    case 'paramName3':
    case 'paramName4':
      return incomes.flatMap(({ INCOMEDESC }) => INCOMEDESC ?? []);
    default:
      return undefined;
  }
}

const employer = {
  missing: 'Please enter employer Name',
  wrong: 'Please enter valid employer name',
};

/** The messages for the first detail, the name of an employer or a business, by its caption. */
const nameMessages = new Map([
  ['Employer name', employer],
  ['Employer Name', employer],
  [
    'Previous Employer Name',
    {
      missing: 'Please enter previous employer name',
      wrong: 'Please enter valid previous employer name',
    },
  ],
  [
    'Business name',
    { missing: 'Please enter bussiness name', wrong: 'Please enter valid business name' },
  ],
]);

const messagesOf = (questions?: OccupationQuestions) =>
  nameMessages.get(questions?.captions[0] ?? '');

/**
 * Checks the name of an employer or a business while it is typed: an invalid character empties the
 * field. Under other captions, this applies only if `otherwise` gives a message.
 */
export function nameRule(name: string, questions?: OccupationQuestions, otherwise?: string) {
  const wrong = messagesOf(questions)?.wrong ?? otherwise;
  return wrong && !/^[\w() -]+$/.test(name) ? { value: '', error: wrong } : { value: name };
}

/** Returns a message for each detail that is asked for but missing. */
export function detailErrors(
  details: OccupationDetails,
  questions?: OccupationQuestions,
): Errors<OccupationDetails> {
  const missing = [
    messagesOf(questions)?.missing,
    'Please enter number of years',
    'Please enter cash component',
    'Please enter expected amount',
  ];
  return Object.fromEntries(
    detailNames.map((name, index) => {
      const isMissing = questions?.captions[index] && !details[name];
      return [name, isMissing ? missing[index] : undefined];
    }),
  );
}
