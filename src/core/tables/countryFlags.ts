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
import { countryIds, countryNames } from './countries';

/** The flags of the countries of residence, and those that mark amounts in rupees and euros. */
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
  value: string;
  image_source: ImageRequireSource;
  /** Two letters; Greece has "EL". */
  countryCode: string;
  /** The service's code of the country of residence. */
  resCountryCode: string;
  countryId: number;
  phoneCode: number;
  currency: string;
}

function country(
  name: string,
  countryCode: string,
  resCountryCode: string,
  countryId: number,
  image_source: ImageRequireSource,
  phoneCode: number,
  currency = 'EUR',
): CountryOption {
  const codes = { countryCode, resCountryCode, countryId, phoneCode, currency };
  return { label: name, value: name, image_source, ...codes };
}

/** Where most customers live. */
export const germany = country(
  countryNames.GERMANY,
  'DE',
  'GER',
  countryIds.COUNTRY_GERMANY,
  germanyFlag,
  49,
);

/** The countries of residence, in the order of the country pickers. */
export const countryArray = [
  country(countryNames.AUSTRIA, 'AT', 'AUT', countryIds.COUNTRY_AUSTRIA, austriaFlag, 43),
  country(countryNames.BELGIUM, 'BE', 'BE', countryIds.COUNTRY_BELGIUM, belgiumFlag, 32),
  country(countryNames.CYPRUS, 'CY', 'CY', countryIds.COUNTRY_CYPRUS, cyprusFlag, 357),
  country(countryNames.DENMARK, 'DK', 'DEN', countryIds.COUNTRY_DENMARK, denmarkFlag, 45, 'DKK'),
  country(countryNames.ESTONIA, 'EE', 'EE', countryIds.COUNTRY_ESTONIA, estoniaFlag, 372),
  country(countryNames.FINLAND, 'FI', 'FI', countryIds.COUNTRY_FINLAND, finlandFlag, 358),
  country(countryNames.FRANCE, 'FR', 'FRC', countryIds.COUNTRY_FRANCE, franceFlag, 33),
  germany,
  country(countryNames.GREECE, 'EL', 'GR', countryIds.COUNTRY_GREECE, greeceFlag, 30),
  country(countryNames.IRELAND, 'IE', 'IE', countryIds.COUNTRY_IRELAND, irelandFlag, 353),
  country(countryNames.ITALY, 'IT', 'ITL', countryIds.COUNTRY_ITALY, italyFlag, 39),
  country(countryNames.LUXEMBOURG, 'LU', 'LU', countryIds.COUNTRY_LUXEMGOURG, luxembourgFlag, 352),
  country(countryNames.MALTA, 'MT', 'MT', countryIds.COUNTRY_MALTA, maltaFlag, 356),
  country(countryNames.NETHERLAND, 'NL', 'NL', countryIds.COUNTRY_NETHERLAND, netherlandFlag, 31),
  country(countryNames.NORWAY, 'NO', 'NRW', countryIds.COUNTRY_NORWAY, norwayFlag, 47, 'NOK'),
  country(countryNames.PORTUGAL, 'PT', 'PT', countryIds.COUNTRY_PORTUGAL, portugalFlag, 351),
  country(countryNames.SLOVAKIA, 'SK', 'SK', countryIds.COUNTRY_SLOVAKIA, slovakiaFlag, 421),
  country(countryNames.SLOVANIA, 'SI', 'SI', countryIds.COUNTRY_SLOVANIA, slovaniaFlag, 386),
  country(countryNames.SPAIN, 'ES', 'ES', countryIds.COUNTRY_SPAIN, spainFlag, 34),
  country(countryNames.SWEDEN, 'SE', 'SWE', countryIds.COUNTRY_SWEDEN, swedenFlag, 46, 'SEK'),
];
