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
  /** India's dialling code, not a country id: as a country of residence, 91 is Italy. */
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

/** The service's id of the currency that the recipient is paid in, the same for all these names. */
export const currencyIds = {
  COUNTRY_USA_CUR: 458753,
  COUNTRY_CANADA_CUR: 458753,
  COUNTRY_AUSTRALIA_CUR: 458753,
  COUNTRY_UAE_CUR: 458753,
  COUNTRY_SINGAPORE_CUR: 458753,
  COUNTRY_UK_CUR: 458753,
  COUNTRY_HONGKONG_CUR: 458753,
} as const;

/** Dialling codes of India, where many customers come from, and of the countries of residence. */
export const countryPhoneCodes = {
  COUNTRY_PHONECODE_INDIA: 91,
  COUNTRY_PHONECODE_GERMANY: 49,
  COUNTRY_PHONECODE_AUSTRIA: 43,
  COUNTRY_PHONECODE_BELGIUM: 32,
  COUNTRY_PHONECODE_CYPRUS: 357,
  COUNTRY_PHONECODE_DENMARK: 45,
  COUNTRY_PHONECODE_ESTONIA: 372,
  COUNTRY_PHONECODE_FINLAND: 358,
  COUNTRY_PHONECODE_FRANCE: 33,
  COUNTRY_PHONECODE_GREECE: 30,
  COUNTRY_PHONECODE_IRELAND: 353,
  COUNTRY_PHONECODE_ITALY: 39,
  COUNTRY_PHONECODE_LUXEMGOURG: 352,
  COUNTRY_PHONECODE_MALTA: 356,
  COUNTRY_PHONECODE_NETHERLAND: 31,
  COUNTRY_PHONECODE_NORWAY: 47,
  COUNTRY_PHONECODE_PORTUGAL: 351,
  COUNTRY_PHONECODE_SLOVAKIA: 421,
  COUNTRY_PHONECODE_SLOVANIA: 386,
  COUNTRY_PHONECODE_SPAIN: 34,
  COUNTRY_PHONECODE_SWEDEN: 46,
} as const;

export const countryCurrencies = {
  CURRENCY_AUSTRIA: 'EUR',
  CURRENCY_BELGIUM: 'EUR',
  CURRENCY_CYPRUS: 'EUR',
  CURRENCY_DENMARK: 'DKK',
  CURRENCY_ESTONIA: 'EUR',
  CURRENCY_FINLAND: 'EUR',
  CURRENCY_FRANCE: 'EUR',
  CURRENCY_GERMANY: 'EUR',
  CURRENCY_GREECE: 'EUR',
  CURRENCY_IRELAND: 'EUR',
  CURRENCY_ITALY: 'EUR',
  CURRENCY_LUXEMBOURG: 'EUR',
  CURRENCY_MALTA: 'EUR',
  CURRENCY_NETHERLAND: 'EUR',
  CURRENCY_NORWAY: 'NOK',
  CURRENCY_PORTUGAL: 'EUR',
  CURRENCY_SLOVAKIA: 'EUR',
  CURRENCY_SLOVENIA: 'EUR',
  CURRENCY_SPAIN: 'EUR',
  CURRENCY_SWEDEN: 'SEK',
  CURRENCY_INDIA: 'INR',
} as const;

const [india, ...residences] = Object.values(countryPhoneCodes);

/** The dialling codes as drop-down rows: India, North America, Germany, then the others. */
export const countryCodeArray = [india, 1, ...residences].map((code, row) => ({
  label: String(row),
  value: `+${code}`,
}));

/** Unused: forms offer the income bands that the service sends. */
export const incomeOfAnnual = [
  { INCOMEID: '10000671', value: '0-10k' },
  { INCOMEID: '10000672', value: '10k-25K' },
  { INCOMEID: '10000673', value: '25k-50k' },
  { INCOMEID: '10000674', value: '50k-75k' },
  { INCOMEID: '10000675', value: '75k-100k' },
  { INCOMEID: '10000676', value: '>100k' },
] as const;
