import { getPrefData, storeValues } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { countryArray } from '#/core/tables/countryFlags';

/** Takes the country where a visitor is for the country of residence; that of a customer stays. */
export async function storeVisitorCountry(): Promise<void> {
  if (await getPrefData(StorageKey.CUST_ID)) return;
  const location = await getPrefData(StorageKey.USER_LOCATION);
  const country =
    countryArray.find(({ countryCode }) => countryCode === location) ?? countryArray[0];
  if (!location || !country) return;
  storeValues({
    INSTID: INSTANCE_ID_EUROPE,
    RESCOUNTRYID: country.countryId,
    phone_number_code: country.phoneCode,
    'country flag': country.resCountryCode,
    currency_value: country.currency,
  });
}
