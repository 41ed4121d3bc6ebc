/*
 * Loads a business profile and saves it whole. A save needs two things: the record that
 * `getBusinessDetails` returned and the values edited since. Both are merged into one flat
 * request, in which the names, phone numbers and legal status come straight from the loaded
 * record, while the two addresses and the marketing choice come from the edited values. An edited
 * value counts as unchanged if it equals the text form of the loaded one: a zip code loaded as the
 * number 1234 and left alone goes back as "1234". A save with a record other than the one the
 * edits began with would therefore send that record's names and numbers.
 */
import type { Customer } from '#/core/customer';
import { settings } from '#/core/settings';
import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { getProfileDetails, saveProfileDetails } from '#/profile/profileRequests';
import { asText } from '../profileRules';
import type { BusinessDetails, Editable } from './businessDetails';

/**
 * The type argument only tells the compiler which shape to expect; nothing here checks the
 * response against it. Each field that `BusinessDetails` declares is optional, so callers must
 * cope with missing ones, as `editableOf` does by passing the address fields through `asText`. The
 * user id travels base64-encoded, as it does in `cid` when saving.
 */
export const getBusinessDetails = ({ userId, resCountryId }: Customer) =>
  getProfileDetails<BusinessDetails>({
    submitValue: '',
    LOGIN: encodeBase64(userId),
    RESCOUNTRYID: resCountryId,
  });

/** Texts that the service sent as numbers go back as texts. Null and undefined stay. */
const textOf = (value?: ServiceId | null) => (typeof value === 'number' ? String(value) : value);

/** Sends an unchanged value back as it came, so null stays null and a missing one stays missing. */
const asItCame = (value: string, origin?: ServiceId | null) =>
  value === asText(origin) ? textOf(origin) : value;

/** Saves the whole profile. Values that can't be edited go back unchanged. */
export const saveBusinessDetails = async (
  customer: Customer,
  details: BusinessDetails,
  { business, person, wantsNews }: Editable,
) =>
  saveProfileDetails({
    nriFlag: 'null',
    cusType: await getPrefData(StorageKey.CUSTTYPE),
    OCCUPATIONFLAG: '',
    pageMode: 'EDIT',
    authToken: settings.profileToken,
    instanceId: customer.instId,
    clientIP: 'null',
    perUPFlag: 'N',
    cid: encodeBase64(customer.userId),
    site: '',
    submitValue: 'Submit',
    countryRes: customer.resCountryId,
    mobileCcode: textOf(details.mobileccode),
    fname: details.fname,
    mname: '',
    lname: details.lname,
    mobile: textOf(details.mobileNumber),
    email: encodeBase64(details.email),
    custId: customer.custId,
    secnumber: encodeBase64(details.secno),
    sinNumber: '',
    nriAccReqFlag: '',
    address1: asItCame(business.addressLineOne, details.address1),
    address2: asItCame(business.addressLineTwo, details.address2),
    city: asItCame(business.city, details.city),
    state: asItCame(business.state, details.state),
    zipCode: asItCame(business.zipcode, details.zipcode),
    promoCode: '',
    declareTerms: '',
    phoneCcode: textOf(details.phoneccode),
    phoneno: encodeBase64(details.phoneno),
    phoneCityCode: textOf(details.phoneCityCode),
    valueDate: details.valueDate,
    about: '',
    inputField: '',
    password: '',
    hquestion: '',
    hansw: '',
    simpleCaptcha: '',
    imgans: '',
    aincome: '',
    qualification: '',
    perOfStay: '',
    occupation: '',
    accountStatus: '',
    pmail: '',
    login: encodeBase64(details.email),
    passwordJumio: '',
    nationality: details.nationality,
    mktflag: wantsNews ? 'Y' : 'N',
    legalstatus: details.legalstatus,
    doingbusiness: details.doingbusiness,
    authaddress1: asItCame(person.addressLineOne, details.authaddress1),
    authaddress2: asItCame(person.addressLineTwo, details.authaddress2),
    authcity: asItCame(person.city, details.authcity),
    authstatus: asItCame(person.state, details.authstateus),
    authZipCode: asItCame(person.zipcode, details.authzipcode),
    workphoneno: textOf(details.workphoneno),
    getPath: '',
    lnStatusForZeroLimit: '',
    sessionId: '',
    perToStay: '',
  });
