/*
 * Turns the parallel tables of names, ids, dialling codes and currencies into one row per country
 * of residence, each with its flag. The rows are built once, when the module loads: a shared key
 * picks the id and the dialling code, while the caller passes the name, letter codes, flag and any
 * currency other than the euro. `germany` is the very object that stands in `countryArray`, so a
 * change to one shows in the other. `residenceOf` searches these rows by numeric id and gives
 * undefined where none matches.
 */
import type { ImageRequireSource } from 'react-native';
import austriaFlag from '#/assets/images/flags/austria.png';
import belgiumFlag from '#/assets/images/flags/Belgium.png';
import cyprusFlag from '#/assets/images/flags/Cyprus.png';
import denmarkFlag from '#/assets/images/flags/Denmark.png';
import estoniaFlag from '#/assets/images/flags/Estonia.png';
import euroFlag from '#/assets/images/flags/euroFlag.png';
import finlandFlag from '#/assets/images/flags/Finland.png';
import franceFlag from '#/assets/images/flags/France.png';
import germanyFlag from '#/assets/images/flags/Germany.png';
import greeceFlag from '#/assets/images/flags/Greece.png';
import indianFlag from '#/assets/images/flags/india.png';
import irelandFlag from '#/assets/images/flags/Ireland.png';
import italyFlag from '#/assets/images/flags/Italy.png';
import luxembourgFlag from '#/assets/images/flags/Luxembourg.png';
import maltaFlag from '#/assets/images/flags/Malta.png';
import netherlandFlag from '#/assets/images/flags/Netherlands.png';
import norwayFlag from '#/assets/images/flags/Norway.png';
import portugalFlag from '#/assets/images/flags/Portugal.png';
import slovakiaFlag from '#/assets/images/flags/Slovakia.png';
import slovaniaFlag from '#/assets/images/flags/Slovenia.png';
import spainFlag from '#/assets/images/flags/Spain.png';
import swedenFlag from '#/assets/images/flags/Sweden.png';
import { countryCurrencies, countryIds, countryNames, countryPhoneCodes } from './countries';

/** The flags of the countries of residence, and those next to amounts in rupees and euros. */
export const countryFlags = {
  austriaFlag,
  belgiumFlag,
  cyprusFlag,
  denmarkFlag,
  estoniaFlag,
  finlandFlag,
  franceFlag,
  germanyFlag,
  greeceFlag,
  irelandFlag,
  italyFlag,
  luxembourgFlag,
  maltaFlag,
  netherlandFlag,
  norwayFlag,
  portugalFlag,
  slovakiaFlag,
  slovaniaFlag,
  spainFlag,
  swedenFlag,
  indianFlag,
  euroFlag,
};

export interface CountryOption {
  label: string;
  /**
   * Holds the same text as `label`, so a choice made by `value` yields the country's name, not its
   * id.
   */
  value: string;
  image_source: ImageRequireSource;
  /** Two letters; Greece has "EL". */
  countryCode: string;
  /** The service's code of the country of residence. */
  resCountryCode: string;
  /**
   * `residenceOf` compares this strictly after converting its argument: "80" finds Germany, while
   * null becomes 0 and undefined NaN, which match no row.
   */
  countryId: number;
  /**
   * Without the plus sign, unlike the values of `countryCodeArray`: 49 here, "+49" there.
   */
  phoneCode: number;
  currency: string;
}

/**
 * Must stay above `germany`: the default currency of `country` is read during that call, while the
 * module loads.
 */
const { CURRENCY_GERMANY, CURRENCY_DENMARK, CURRENCY_NORWAY, CURRENCY_SWEDEN } = countryCurrencies;

/**
 * Strips the prefix from each name in the union, so COUNTRY_PHONECODE_GERMANY gives GERMANY.
 */
type KeyOf<Constant> = Constant extends `COUNTRY_PHONECODE_${infer Key}` ? Key : never;

/**
 * For Austria, the key AUSTRIA gives id 89 and dialling code 43, and the omitted currency becomes
 * EUR. The key INDIA would compile too, but its entry in `countryIds` is 91, the id of Italy.
 */
function country(
  name: string,
  countryCode: string,
  resCountryCode: string,
  key: KeyOf<keyof typeof countryPhoneCodes>,
  image_source: ImageRequireSource,
  currency: string = CURRENCY_GERMANY,
): CountryOption {
  // The key has to be spelled alike in both tables, as LUXEMGOURG is, or this lookup does not
  // compile.
  const countryId = countryIds[`COUNTRY_${key}`];
  const phoneCode = countryPhoneCodes[`COUNTRY_PHONECODE_${key}`];
  const codes = { countryCode, resCountryCode, countryId, phoneCode, currency };
  return { label: name, value: name, image_source, ...codes };
}

/** Where most customers live. */
export const germany = country(countryNames.GERMANY, 'DE', 'GER', 'GERMANY', germanyFlag);

/** The countries of residence, in the order of the country pickers. */
export const countryArray = [
  country(countryNames.AUSTRIA, 'AT', 'AUT', 'AUSTRIA', austriaFlag),
  country(countryNames.BELGIUM, 'BE', 'BE', 'BELGIUM', belgiumFlag),
  country(countryNames.CYPRUS, 'CY', 'CY', 'CYPRUS', cyprusFlag),
  country(countryNames.DENMARK, 'DK', 'DEN', 'DENMARK', denmarkFlag, CURRENCY_DENMARK),
  country(countryNames.ESTONIA, 'EE', 'EE', 'ESTONIA', estoniaFlag),
  country(countryNames.FINLAND, 'FI', 'FI', 'FINLAND', finlandFlag),
  country(countryNames.FRANCE, 'FR', 'FRC', 'FRANCE', franceFlag),
  germany,
  country(countryNames.GREECE, 'EL', 'GR', 'GREECE', greeceFlag),
  country(countryNames.IRELAND, 'IE', 'IE', 'IRELAND', irelandFlag),
  country(countryNames.ITALY, 'IT', 'ITL', 'ITALY', italyFlag),
  country(countryNames.LUXEMBOURG, 'LU', 'LU', 'LUXEMGOURG', luxembourgFlag),
  country(countryNames.MALTA, 'MT', 'MT', 'MALTA', maltaFlag),
  country(countryNames.NETHERLAND, 'NL', 'NL', 'NETHERLAND', netherlandFlag),
  country(countryNames.NORWAY, 'NO', 'NRW', 'NORWAY', norwayFlag, CURRENCY_NORWAY),
  country(countryNames.PORTUGAL, 'PT', 'PT', 'PORTUGAL', portugalFlag),
  country(countryNames.SLOVAKIA, 'SK', 'SK', 'SLOVAKIA', slovakiaFlag),
  country(countryNames.SLOVANIA, 'SI', 'SI', 'SLOVANIA', slovaniaFlag),
  country(countryNames.SPAIN, 'ES', 'ES', 'SPAIN', spainFlag),
  country(countryNames.SWEDEN, 'SE', 'SWE', 'SWEDEN', swedenFlag, CURRENCY_SWEDEN),
];

/** The country of residence with this id. */
export const residenceOf = (countryId?: number | string | null) =>
  countryArray.find((row) => row.countryId === Number(countryId));
