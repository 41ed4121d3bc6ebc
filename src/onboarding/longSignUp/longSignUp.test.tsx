/*
 * Tests the address and review steps against the demo service, and the rules beneath them with
 * tables of cases. The screen tests press real buttons and then check three places: the navigation
 * calls, the toasts, and what was stored or registered. Before each test the device storage is
 * emptied and a sign-up begun, because the review reads its customer from there. Answers of the
 * service are overridden before the press that triggers the request.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { changeField, newForm } from '#/core/screen/form';
import { getPrefData } from '#/core/store/deviceStore';
import { beginSignUp } from '#/onboarding/begunSignUp';
import { noEntries } from '#/onboarding/personalDetails/personalForm';
import { serviceForTests } from '../../../service/serviceForTests';
import { storedLogin } from '../../../service/storedLogin';
import { addressRules, countryOf, noAddress } from './addressForm';
import PersonalDetailAddress from './PersonalDetailAddress';
import PersonalDetailReview from './PersonalDetailReview';
import { transactionNotice } from './transactionNotice';

const service = serviceForTests();

// The storage must be cleared before beginSignUp, or the clearing could remove what the new
// sign-up has stored.
beforeEach(async () => {
  await AsyncStorage.clear();
  const imran = service().bank.findCustomer('imran');
  if (!imran) throw new Error('The demo bank has no Imran');
  // The id 61 is Canada in the country table, so this customer lives outside Europe, as the long
  // sign-up expects.
  beginSignUp({
    values: { ...storedLogin(service(), imran), RESCOUNTRYID: '61' },
    pword: 'wrapped',
  });
});

const personalDetails = {
  ...noEntries,
  dob: '1990-03-05',
  gender: 'Male',
  age: '36',
  ssn: '123456789',
} as const;

/**
 * The state and city have ids, as if they had been chosen from the lists. There is no second
 * address line, which shows in the address text of the review.
 */
const address = {
  ...noAddress,
  addressLineOne: '4 Garden Street',
  zipcode: '60311',
  country: 'CAN',
  state: 'Leinster',
  stateId: 75148001,
  city: 'Lindau',
  cityId: 1,
};

test('the address step is prefilled by the service, and continues once it is saved', async () => {
  const known = { state: 'Central United States', city: 'Neustadt', zip: '60311', countryid: '61' };
  // Spreads the known address over the normal answer, so the other fields of the reply stay as
  // they are.
  service().answer('/signup/populateAboutAddIndividual', (answer) => ({ ...answer, ...known }));
  const { navigate, toasts } = await openScreen((props) => (
    <PersonalDetailAddress {...props} params={{ personalDetails }} />
  ));
  await screen.findByDisplayValue('Neustadt');
  await screen.findByText('Canada');
  // Waits until the cities have been requested, since saving needs a city with an id and not just
  // its name.
  await waitFor(() =>
    expect(service().requests.map(({ path }) => path)).toContain('/signup/UsCityList'),
  );

  const save = '/signup/updateAboutAdditionalIndividual';
  // Just the first save is refused. The second press of the same button therefore gets the normal
  // answer and adds a second toast.
  service().answer(save, { status: 'fail', message: 'Not today.' }, { times: 1 });
  await userEvent.press(screen.getByText('Save for later'));
  await waitFor(() => expect(toasts()).toEqual(['Not today.']));
  await userEvent.press(screen.getByText('Save for later'));
  await waitFor(() => expect(toasts()).toHaveLength(2));
  // Saving for later leaves the customer on the page, whether the save fails or succeeds.
  expect(navigate).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Review  >'));
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  const [page, params] = navigate.mock.lastCall ?? [];
  expect([page, params]).toEqual([
    'PersonalDetailReview',
    { personalDetails, personalAddress: expect.objectContaining({ city: 'Neustadt' }) },
  ]);
  // On the way back the details travel as personalDetail, although the review received them as
  // personalDetails.
  await userEvent.press(screen.getByText('Back'));
  expect(navigate).toHaveBeenLastCalledWith('PersonalDetail', {
    personalDetail: personalDetails,
    personalAddress: expect.objectContaining({ city: 'Neustadt' }),
  });
});

test('the review registers the customer and opens the page for their identity check', async () => {
  const { navigate, toasts } = await openScreen((props) => (
    <PersonalDetailReview {...props} params={{ personalDetails, personalAddress: address }} />
  ));
  await screen.findByText('4 Garden Street, ,Lindau, Leinster, CAN 60311');
  await screen.findByText('05-Mar-1990');
  // The first press comes before the checkbox is ticked, so it shows the message and registers
  // nothing.
  await userEvent.press(screen.getByText('Sign up'));
  await screen.findByText('Please accept terms and conditions');
  await userEvent.press(screen.getByRole('checkbox'));
  // Must be set before the second press, because the review asks for the identity check right
  // after signing in. 'FAILURE' is not 'PENDING', so the upload page opens.
  service().answer('/moneytransfer/expressFeature', { validateExpress: { LNSTATUS: 'FAILURE' } });
  await userEvent.press(screen.getByText('Sign up'));
  const lnStatus = 'tidalTransfer';
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('UploadDocumentLN', { lnStatus }));
  expect(toasts()).toEqual(['Signed Up Successfully']);
  expect(await getPrefData('transfer_type')).toEqual({ lnStatus, loginType: 'signup' });
  // With a failed check and no other reason in the reply, the notice falls through to the one
  // about missing documents.
  expect(await getPrefData('validation_transaction_flag')).toMatch(/^Please upload the required/);
  expect(service().bank.findCustomer('imran')?.registration).toBe('NEWUSER');
});

// Norway is not in the form's own table, so its name has to come from residenceOf. The number 61
// shows that ids match as text, and 5 is unknown to both sources.
test.each([
  ['96', 'Norway'],
  [61, 'Canada'],
  ['5', undefined],
])('the country with the id %j is %s', (id, name) => {
  expect(countryOf(id)?.name).toBe(name);
});

const failed = { validateExpress: { LNSTATUS: 'FAILURE' } };
const onHold = { categoryCode: { CUSTCATGCODE: 'VERIFICATIONONHOLD' } };
const ofBusiness = { tvoCuttyPeBusi: { TVOCUSTTYPE: 'BUSINESS', LNSTATUS: 'FAILURE' } };

// The cases with several reasons fix their precedence. The count 1 as a number gives no notice by
// itself, while the text '1' does.
test.each([
  [{}, /^$/],
  [{ coolingPeriodValue: { COUNT: 1 } }, /^$/],
  [{ coolingPeriodValue: { COUNT: '1' } }, /before 24 hours/],
  [{ ...failed, ...onHold }, /re-upload the same/],
  [{ ...failed, ...onHold, updatedLnCount: { UPDATELNKYCDOCCOUNT: 3 } }, /Regret/],
  [{ ...failed, updatedLnCount: { UPDATELNKYCFLAG: 'Y' } }, /documents are under verification/],
  [{ ...failed, ...ofBusiness }, /profile is under verification/],
  [failed, /upload the required documents/],
])('the response %j results in the notice %s', (reply, notice) => {
  expect(transactionNotice(reply)).toMatch(notice);
});

// '1234a' loses its letter and is still an error, because the value differs from what was typed
// and has just four digits. '00000' is long enough but has a message of its own.
test.each([
  ['1234a', '1234', /5 digits/],
  ['00000', '00000', /valid Zip code/],
  ['60311', '60311', undefined],
])('the ZIP code typed as %j becomes %j with the error %s', (typed, value, error) => {
  const { values, errors } = changeField(newForm(noAddress), addressRules, 'zipcode', typed);
  expect(values.zipcode).toBe(value);
  if (error) expect(errors.zipcode).toMatch(error);
  else expect(errors.zipcode).toBeUndefined();
});
