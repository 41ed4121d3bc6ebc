import { getPrefData, storeValues } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { countryArray, type CountryOption } from '#/core/tables/countryFlags';

/** Stores a visitor's location as their country of residence. A customer's stays unchanged. */
export async function storeVisitorCountry(): Promise<void> {
  if (await getPrefData(StorageKey.CUST_ID)) return;
  const location = await getPrefData(StorageKey.USER_LOCATION);
  if (!location) return;
  // The lookup and the service call Greece "GR", but its `countryCode` in the table is "EL".
  const isHere = (row: CountryOption) => [row.countryCode, row.resCountryCode].includes(location);
  const country = countryArray.find(isHere) ?? countryArray[0];
  if (!country) return;
  storeValues({
    INSTID: INSTANCE_ID_EUROPE,
    RESCOUNTRYID: country.countryId,
    phone_number_code: country.phoneCode,
    'country flag': country.resCountryCode,
    currency_value: country.currency,
  });
}
