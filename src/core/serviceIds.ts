import { Platform } from 'react-native';
import { randomText } from './randomText';
import { settings } from './settings';
import { currencyIds } from './tables/countries';

type CountryId = number | string | null;

/** The service's base address, one for all countries of residence. */
export function getDomainURL(_countryId?: CountryId): string {
  return settings.serviceUrl;
}

/** The id of the currency in which the recipient is paid, one for all countries of residence. */
export function getDisbCurrency(_countryId?: CountryId): number {
  return currencyIds.COUNTRY_UK_CUR;
}

/** The name under which the service knows this platform. */
export const channel = Platform.select({
  web: 'Ruveru2020_W',
  android: 'Ruveru2020_Android',
  default: 'Ruveru2020_iOS',
});

const sessionIdCharacters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** A random text of letters and digits. */
export const makeSessionId = (length: number) => randomText(length, sessionIdCharacters);

/** Whether the customer's identity check has not succeeded yet. */
export function checkLN(record?: { LNSTATUS?: string | null } | null): boolean {
  const LNSTATUS = record?.LNSTATUS;
  return LNSTATUS !== 'SUCCESS' && LNSTATUS !== 'LN Success Manual';
}
