import { Platform } from 'react-native';
import { randomText } from './randomText';
import { settings } from './settings';
import { currencyIds } from './tables/countries';

type CountryId = number | string | null;

/** The service's base address, the same for all countries of residence. */
export function getDomainURL(_countryId?: CountryId): string {
  return settings.serviceUrl;
}

/** Id of the currency that the recipient is paid in, the same for all countries of residence. */
export function getDisbCurrency(_countryId?: CountryId): number {
  return currencyIds.COUNTRY_UK_CUR;
}

/** The service's name for this platform. */
export const channel = Platform.select({
  web: 'Ruveru2020_W',
  android: 'Ruveru2020_Android',
  default: 'Ruveru2020_iOS',
});

const sessionIdCharacters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** Generates a random text of letters and digits. */
export const makeSessionId = (length: number) => randomText(length, sessionIdCharacters);

/** True until the customer's identity check has succeeded. */
export function checkLN(record?: { LNSTATUS?: string | null } | null): boolean {
  const LNSTATUS = record?.LNSTATUS;
  return LNSTATUS !== 'SUCCESS' && LNSTATUS !== 'LN Success Manual';
}
