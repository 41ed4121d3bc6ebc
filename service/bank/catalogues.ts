import { residences } from './customer';

interface Occupation {
  id: string;
  name: string;
  /**
   * The captions of up to five details that the bank asks for. Customers type the first and the
   * fifth, and choose the others from a list.
   */
  details: string[];
}

const business = ['Number of years', 'Cash component of the business'];

export const occupations: Occupation[] = [
  { id: '501', name: 'Employed', details: ['Employer name', 'Number of years'] },
  {
    id: '502',
    name: 'Self-employed',
    details: ['Business name', ...business, 'Expected remittance amount in an year (EUR)'],
  },
  {
    id: '503',
    name: 'Retired personnel',
    details: ['Previous Employer Name', 'Number of years'],
  },
  { id: '504', name: 'Others', details: ['Employer name', 'Number of years'] },
];

export const incomeBands = [
  { id: '10000671', name: 'Below 10k' },
  { id: '10000672', name: '10k-25k' },
  { id: '10000673', name: '25k-50k' },
  { id: '10000674', name: 'Above 50k' },
];

export const INDIA_ID = '751477';

export const countries = [
  { id: INDIA_ID, name: 'India' },
  { id: '751478', name: 'Indonesia' },
  { id: '77', name: 'United States' },
  ...Object.values(residences).map(({ id, name }) => ({ id, name })),
].sort((one, other) => one.name.localeCompare(other.name));

/** The states by country id; a country that isn't listed has one. */
const states: Record<string, string[] | undefined> = {
  [INDIA_ID]: ['Delhi', 'Goa', 'Gujarat', 'Karnataka', 'Kerala', 'Maharashtra', 'Punjab'],
  [residences.germany.id]: ['Bavaria', 'Berlin', 'Hamburg', 'Hesse'],
  [residences.ireland.id]: ['Connacht', 'Leinster', 'Munster', 'Ulster'],
};

export const statesOf = (countryId: string) => {
  const country = countries.find(({ id }) => id === countryId);
  const names = states[countryId] ?? (country ? [`Central ${country.name}`] : []);
  return names.map((name, index) => ({ id: String(Number(countryId) * 100 + index), name }));
};

/** Every country, with its first state. */
export const countriesWithState = countries.flatMap((country) =>
  statesOf(country.id)
    .slice(0, 1)
    .map((state) => ({ country, state })),
);

const cities = ['Altstadt', 'Bergheim', 'Lindau', 'Mariental', 'Neustadt', 'Seefeld'];

/** In this demo bank, every state has the same cities. */
export const citiesOf = (stateId: string) =>
  cities.map((name, index) => ({ id: String(Number(stateId) * 10 + index), name }));

/** The entries whose name starts with a text, ignoring case. */
export const matching = <Entry extends { name: string }>(entries: Entry[], text: string) =>
  entries.filter(({ name }) => name.toLowerCase().startsWith(text.trim().toLowerCase()));
