import type { Customer } from '#/core/customer';
import { settings } from '#/core/settings';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { getProfileDetails, saveProfileDetails } from '#/profile/profileRequests';
import type { BusinessDetails, Editable } from './businessDetails';

export const getBusinessDetails = ({ userId, resCountryId }: Customer) =>
  getProfileDetails<BusinessDetails>({
    submitValue: '',
    LOGIN: encodeBase64(userId),
    RESCOUNTRYID: resCountryId,
  });

/** Saves the whole profile. What cannot be changed goes back as it came. */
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
    mobileCcode: details.mobileccode,
    fname: details.fname,
    mname: '',
    lname: details.lname,
    mobile: details.mobileNumber,
    email: encodeBase64(details.email),
    custId: customer.custId,
    secnumber: encodeBase64(details.secno),
    sinNumber: '',
    nriAccReqFlag: '',
    address1: business.addressLineOne,
    address2: business.addressLineTwo,
    city: business.city,
    state: business.state,
    zipCode: business.zipcode,
    promoCode: '',
    declareTerms: '',
    phoneCcode: details.phoneccode,
    phoneno: encodeBase64(details.phoneno),
    phoneCityCode: details.phoneCityCode,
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
    authaddress1: person.addressLineOne,
    authaddress2: person.addressLineTwo,
    authcity: person.city,
    authstatus: person.state,
    authZipCode: person.zipcode,
    workphoneno: details.workphoneno,
    getPath: '',
    lnStatusForZeroLimit: '',
    sessionId: '',
    perToStay: '',
  });
