import AsyncStorage from '@react-native-async-storage/async-storage';
import { getPrefData, storeValues } from '#/core/store/deviceStore';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { noEntries } from './personalForm';
import { keepRegistration, registrationOf } from './registration';

const customer = {
  custId: 700109,
  instId: '1771601921',
  resCountryId: '751480',
  sessionId: 'abc123',
  accountType: 'INDIVIDUAL',
  details: {
    firstName: 'Imran',
    lastName: 'Ali',
    emailId: 'imran.ali@example.com',
    mobileNumber: '851234567',
    phoneCode: 353,
    marketingUpdate: 'no',
    callbackChecked: 'yes',
  },
} as const;

test('a registration has every field that the service knows, in its order', () => {
  const registration = registrationOf(
    customer,
    {
      ...noEntries,
      dob: new Date(1990, 2, 5),
      gender: 'Female',
      occupation: 'Employed',
      occupId: '501',
      questions: { occupation: 'Employed', captions: ['Employer name'], count: 2, incomes: [] },
      paramName1: 'Rhine Engineering',
      paramName2: '10-15 yrs',
      annualIncome: '10k-25k',
      incomeID: '10000672',
      addressLineOne: '4 Garden Street',
      zipcode: 'D02X285',
      city: 'Dublin',
      Citizenship: 'India',
      nationality: 751477,
    },
    'wrapped',
  );
  const email = encodeBase64('IMRAN.ALI@EXAMPLE.COM');
  const mobile = encodeBase64('851234567');
  const expected = {
    custId: 700109,
    instanceId: '1771601921',
    countryRes: '751480',
    cid: email,
    sinNumber: '',
    fname: 'Imran',
    lname: 'Ali',
    dd: '05',
    mm: '03',
    yyyy: '1990',
    address1: '4 Garden Street',
    address2: null,
    city: 'Dublin',
    zipcode: 'D02X285',
    goToStep: 'goToStep3',
    agreeTerms: 'on',
    promocode: '',
    secNumber: '',
    phonecitycode: 353,
    phoneno: '',
    mobileCCode: 353,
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
    nationality: 751477,
    hquestion: '',
    hansw: '',
    cpnCode12: null,
    password: 'wrapped',
    password2: 'wrapped',
    clientIp: null,
    sessionId: 'abc123',
    gender: 'F',
    dataShare: 'Y',
    channel: 'Ruveru2020_iOS',
    saltdId: '',
    ivId: '',
    leadCustomerBeanDto: {
      address1: null,
      address2: null,
      agree: null,
      callCflag: 'Y',
      checkbox: 'on',
      city: null,
      countryres: '751480',
      custId: 700109,
      email,
      fname: 'Imran',
      gender: 'F',
      lname: 'Ali',
      'mname ': null,
      site: 'login',
      mobileCCode: 353,
      mobile,
      mktFlg: 'N',
    },
    occupationListDTO: {
      annualIncome: '10k-25k',
      anualIncomeId: '10000672',
      occupation: 'Employed',
      occupationid: '501',
      paramName1: 'Rhine Engineering',
      paramName2: '10-15 yrs',
      paramName3: '',
      paramName4: '',
      paramName5: '',
      numberOfParam: 2,
    },
  };
  expect(JSON.stringify(registration, null, 1)).toBe(JSON.stringify(expected, null, 1));
});

test.each([
  ['97', '751480', '97'],
  [undefined, '751480', '751480'],
  ['', undefined, '77'],
])('of the residences %j and %j the device keeps %s', async (told, known, kept) => {
  await AsyncStorage.clear();
  storeValues({ RESCOUNTRYID: known, sso_reg_data: { city: 'Cork' } });
  const answer = { CUSTID: 5, LOGIN: 'imran', lead_countryres: told, lead_fname: 'Imran' };
  const registered = keepRegistration({ ...customer, resCountryId: known }, answer);
  expect(registered).toEqual({ custId: 5, login: 'imran', resCountryId: kept });
  expect(await getPrefData('RESCOUNTRYID')).toBe(kept);
  expect(await getPrefData('user_detail')).toEqual({ firstName: 'Imran' });
  expect(await getPrefData('sso_reg_data')).toBeUndefined();
  expect(await getPrefData('signin_otp_verified')).toBe(true);
});
