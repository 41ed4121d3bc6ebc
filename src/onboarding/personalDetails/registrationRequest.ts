import type { Customer } from '#/core/customer';
import { channel } from '#/core/serviceIds';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { formatDate } from '#/ui/dateFormat';
import type { PersonalEntries } from './personalForm';

/** Builds the registration payload of a complete form; it always includes both consents. */
export function registrationOf(
  { custId, instId, resCountryId, sessionId, details = {} }: Customer,
  form: PersonalEntries,
  pword: string,
) {
  const { firstName, lastName, phoneCode } = details;
  const [dd, mm, yyyy] = formatDate(form.dob, 'DD-MM-YYYY').split('-');
  const email = encodeBase64(details.emailId?.toUpperCase());
  const mobile = encodeBase64(details.mobileNumber);
  const gender = form.gender.charAt(0);
  return {
    custId,
    instanceId: instId,
    countryRes: resCountryId,
    cid: email,
    sinNumber: '',
    fname: firstName,
    lname: lastName,
    dd,
    mm,
    yyyy,
    address1: form.addressLineOne,
    address2: form.addressLineTwo ?? null,
    city: form.city,
    zipcode: form.zipcode,
    goToStep: 'goToStep3',
    agreeTerms: 'on',
    promocode: '',
    secNumber: '',
    phonecitycode: phoneCode,
    phoneno: '',
    mobileCCode: phoneCode,
    mobile,
    rssn: '',
    rsin: '',
    nriAccReqFlag: false,
    nrievent: '',
    siteCode3: '',
    utmSource: '',
    utmMedium: '',
    utmCampaign: '',
    utmAdgroup: '',
    utmTerm: '',
    utmContent: '',
    inputField: '',
    submitValue: 'Submit',
    nationality: form.nationality,
    hquestion: '',
    hansw: '',
    cpnCode12: null,
    password: pword,
    password2: pword,
    clientIp: null,
    sessionId,
    gender,
    dataShare: 'Y',
    channel,
    saltdId: '',
    ivId: '',
    leadCustomerBeanDto: {
      address1: null,
      address2: null,
      agree: null,
      callCflag: details.callbackChecked === 'yes' ? 'Y' : 'N',
      checkbox: 'on',
      city: null,
      countryres: resCountryId,
      custId,
      email,
      fname: firstName,
      gender,
      lname: lastName,
      // The service expects the trailing space.
      'mname ': null,
      site: 'login',
      mobileCCode: phoneCode,
      mobile,
      mktFlg: ['Y', 'yes'].includes(details.marketingUpdate ?? '') ? 'Y' : 'N',
    },
    occupationListDTO: {
      annualIncome: form.annualIncome,
      anualIncomeId: form.incomeID,
      occupation: form.occupation,
      occupationid: form.occupId ?? '',
      paramName1: form.paramName1,
      paramName2: form.paramName2,
      paramName3: form.paramName3,
      paramName4: form.paramName4,
      paramName5: form.paramName5,
      numberOfParam: form.questions?.count,
    },
  };
}
