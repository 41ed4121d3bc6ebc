/*
 * Builds the one request that saves a profile, whichever card was edited. What the customer can
 * edit comes from the form values, while names, gender, landline number and customer ID are copied
 * from the profile as loaded, so both must belong to the same customer. Several conversions
 * reverse those of valuesOf: the email returns to capitals, the "+" leaves the dialling code and
 * the news choice becomes "Y" or "N" again.
 */
import type { Customer } from '#/core/customer';
import { settings } from '#/core/settings';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { type ProfileDetails, saveProfileDetails } from '../profileRequests';
import { asText } from '../profileRules';
import { bankAnswers, type ProfileValues } from './profileValues';

/**
 * The values should already have passed through valuesToSave, because nothing here checks for
 * errors or for an unconfirmed number.
 */
interface ProfileToSave {
  customer: Customer;
  /** As loaded from the service. */
  profile: ProfileDetails;
  values: ProfileValues;
  /** "Profile Information" was the last card opened for editing. */
  isPersonEdited: boolean;
}

/**
 * empty('a', 'b') gives { a: '', b: '' }, ready to be spread into the request.
 */
const empty = (...names: string[]) => Object.fromEntries(names.map((name) => [name, '']));

/** Saves the whole profile. Fields that the app doesn't know are sent empty. */
export function saveProfile({ customer, profile, values, isPersonEdited }: ProfileToSave) {
  // Accepts a number or a text, so "751477" becomes 751477. A missing ID turns into the text
  // "undefined", which parses to NaN and is sent as null.
  const citizenship = Number.parseInt(String(values.citizenshipId), 10);
  // "+49" becomes "49", which is sent for the mobile number and in both landline code fields.
  const diallingCode = values.countryCode.replace(/\D/g, '');
  const userId = encodeBase64(asText(profile.cid));
  // Sent as both mktFlag and callFlag. valuesOf reads the choice back from callFlag.
  const wantsNews = values.wantsNews ? 'Y' : 'N';
  // The questions may belong to another occupation than the one being saved, for example after
  // valuesToSave has put the old one back. Their count is sent when the two match, and "nodata"
  // otherwise.
  const { occupation, questions } = values;
  // Keeps null as null: an empty text would have to be filled in before the next save.
  const answerTo = (name: (typeof bankAnswers)[number][0]) =>
    values[name] || (values.unanswered?.includes(name) ? null : '');
  return saveProfileDetails({
    fName: asText(profile.fname),
    mName: '',
    lName: asText(profile.lname),
    valueDate: '',
    nationality: Number.isNaN(citizenship) ? null : citizenship,
    ...empty('nriFlag', 'cusType'),
    OCCUPATIONFLAG: isPersonEdited ? 'EDIT' : '',
    pageMode: 'EDIT',
    authToken: settings.profileToken,
    instanceId: customer.instId,
    clientIP: '',
    perUpFlag: 'N',
    cid: userId,
    site: '',
    gender: asText(profile.gender),
    submitValue: 'Submit',
    countryRes: customer.resCountryId,
    mobileCcode: diallingCode,
    mobile: encodeBase64(values.mobileNumber),
    email: encodeBase64(values.email.toUpperCase()),
    custId: customer.custId,
    ...empty('secNumber', 'sinNumber', 'nriAccReqFlag'),
    address1: values.addressLineOne,
    address2: values.addressLineTwo,
    city: values.city,
    state: '',
    zipCode: values.zipCode,
    ...empty('promoCode', 'declareTerms'),
    phoneCcode: diallingCode,
    phoneCityCode: diallingCode,
    phoneNo: encodeBase64(asText(profile.phoneno)),
    ...empty('about', 'inputField', 'password', 'hQuestion', 'hAnsw', 'simpleCaptcha', 'imgans'),
    ...empty('aIncome', 'qualification', 'perOfStay', 'occupation', 'accountStatus'),
    pMail: 'Y',
    login: userId,
    passwordJumio: '',
    mktFlag: wantsNews,
    ...empty('legalStatus', 'doingBusiness', 'authAddress1', 'authAddress2', 'authCity'),
    ...empty('authStatus', 'authZipCode', 'workPhoneNo', 'workLoc', 'getPath'),
    ...empty('lnStatusForZeroLimit', 'sessionId', 'perToStay', 'residencySgm'),
    ...empty('identificationSgm', 'doiSgm', 'empStatusSgm', 'empStatusOthrSgm'),
    ...empty('empSourceFundsSgm', 'empSourceFundsOthrSgm', 'empDetSourceFundsSgm'),
    ...empty('empDetSourceFundsOthrSgm', 'companySgm', 'designationSgm', 'totalExpSgm'),
    ...empty('industrySgm', 'aIncomeSgm', 'networthSgm', 'smsCflag', 'emailCflag', 'socialCflag'),
    callFlag: wantsNews,
    occupationListDTO: {
      annualIncome: answerTo('annualIncome'),
      anualIncomeId: values.incomeID,
      occupation,
      occupationid: values.occupId ?? null,
      paramName1: answerTo('paramName1'),
      paramName2: answerTo('paramName2'),
      paramName3: answerTo('paramName3'),
      paramName4: answerTo('paramName4'),
      paramName5: answerTo('paramName5'),
      numberOfParam: questions?.occupation === occupation ? questions.count : 'nodata',
    },
  });
}
