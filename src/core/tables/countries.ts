/** The service's ids of the countries of residence. */
export const countryIds = {
  COUNTRY_AUSTRIA: 89,
  COUNTRY_BELGIUM: 751402,
  COUNTRY_CYPRUS: 751436,
  COUNTRY_DENMARK: 90,
  COUNTRY_ESTONIA: 751447,
  COUNTRY_FINLAND: 751452,
  COUNTRY_FRANCE: 93,
  COUNTRY_GERMANY: 80,
  COUNTRY_GREECE: 751462,
  COUNTRY_IRELAND: 751480,
  COUNTRY_ITALY: 91,
  COUNTRY_LUXEMGOURG: 751498,
  COUNTRY_MALTA: 751505,
  COUNTRY_NETHERLAND: 751523,
  COUNTRY_NORWAY: 96,
  COUNTRY_PORTUGAL: 751542,
  COUNTRY_SLOVAKIA: 751557,
  COUNTRY_SLOVANIA: 751558,
  COUNTRY_SPAIN: 751562,
  COUNTRY_SWEDEN: 97,
  /** India's dialling code, for a recipient's mobile number; as a country of residence 91 is Italy. */
  COUNTRY_INDIA: 91,
} as const;

export const countryNames = {
  AUSTRIA: 'Austria',
  BELGIUM: 'Belgium',
  CYPRUS: 'Cyprus',
  DENMARK: 'Denmark',
  ESTONIA: 'Estonia',
  FINLAND: 'Finland',
  FRANCE: 'France',
  GERMANY: 'Germany',
  GREECE: 'Greece',
  IRELAND: 'Ireland',
  ITALY: 'Italy',
  LUXEMBOURG: 'Luxembourg',
  MALTA: 'Malta',
  NETHERLAND: 'Netherlands',
  NORWAY: 'Norway',
  PORTUGAL: 'Portugal',
  SLOVAKIA: 'Slovakia',
  SLOVANIA: 'Slovenia',
  SPAIN: 'Spain',
  SWEDEN: 'Sweden',
} as const;

/** The service's id of the currency in which the recipient is paid, by older country names. */
export const currencyIds = {
  COUNTRY_USA_CUR: 458753,
  COUNTRY_CANADA_CUR: 458753,
  COUNTRY_AUSTRALIA_CUR: 458753,
  COUNTRY_UAE_CUR: 458753,
  COUNTRY_SINGAPORE_CUR: 458753,
  COUNTRY_UK_CUR: 458753,
  COUNTRY_HONGKONG_CUR: 458753,
} as const;

const diallingCodes = [
  '+91',
  '+1',
  '+49',
  '+43',
  '+32',
  '+357',
  '+45',
  '+372',
  '+358',
  '+33',
  '+30',
  '+353',
  '+39',
  '+352',
  '+356',
  '+31',
  '+47',
  '+351',
  '+421',
  '+386',
  '+34',
  '+46',
];

/** The dialling codes as rows of a drop-down: India, North America, Germany, then the other countries. */
export const countryCodeArray = diallingCodes.map((value, row) => ({ label: String(row), value }));

export const incomeOfAnnual = [
  { INCOMEID: '10000671', value: '0-10k' },
  { INCOMEID: '10000672', value: '10k-25K' },
  { INCOMEID: '10000673', value: '25k-50k' },
  { INCOMEID: '10000674', value: '50k-75k' },
  { INCOMEID: '10000675', value: '75k-100k' },
  { INCOMEID: '10000676', value: '>100k' },
] as const;
