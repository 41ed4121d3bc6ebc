/*
 * Tests the profile screen against a simulated service. Each test signs Asha in, opens the screen
 * and works it as a customer would, then checks the screen, the toasts or the record that the
 * service holds for her. Many of the tests are about timing: they delay, refuse, damage or hold
 * back a response to create an overlap that would otherwise be rare. The helpers find things by
 * their visible text, so they rely on the values that Asha's record starts with.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { invalidateFromLeftPage } from '#/core/screen/invalidateForTests';
import { getPrefData } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import { pressInTime } from '../pressForTests';
import MyProfile from './MyProfile';

const service = serviceForTests();
// Values stored on the device by one test would otherwise still be there in the next.
beforeEach(() => AsyncStorage.clear());

async function openProfile() {
  const asha = signInAsha(service());
  const phone = await openScreen((props) => <MyProfile {...props} />);
  // The tests send focus and blur themselves, which lets them act out leaving the screen and
  // coming back.
  await phone.tell('focus');
  return { ...phone, asha };
}

const load = '/profile/getProfileDetails';
const save = '/profile/saveProfileDetails';
const send = '/profile/EditMobileSendOTP';
const verify = '/profile/EditMobileNumberVerifyOTP';

/**
 * The number of these requests tells a test when a further load has reached the service.
 */
const loads = () => service().requests.filter(({ path }) => path === load);

/** Ignores the buttons of closed cards, which stay mounted. */
const press = async (text: string) =>
  pressInTime(await screen.findByText(text, { includeHiddenElements: false }));
const openContact = async () => {
  await press('Contact Details');
  await press('Edit');
};
/**
 * Finds the field by the saved number, so it works only while that number is still the one in the
 * field.
 */
const changeMobile = async (mobile: string) => {
  await fireEvent.changeText(await screen.findByDisplayValue('15112345601'), mobile);
  await press('Save');
};
const enterCode = async (code: string) =>
  fireEvent.changeText(await screen.findByLabelText(messages.ENTER_SIX_DIGIT_OTP), code);
/** Chooses another occupation than the saved one, without answering the questions about it. */
const chooseAnother = async (expected = 'Cash component of the business') => {
  // The employer's name shows that the saved occupation and its questions are there before editing
  // starts.
  await screen.findByText('Rhine Engineering');
  await press('Edit');
  await press('Occupation');
  await pressInTime(await screen.findByRole('menuitem', { name: 'Self-employed' }));
  await screen.findByText(expected);
};

test('lets the customer retry if the profile fails to load', async () => {
  // Only the first load fails, so "Try again" gets the regular answer.
  service().answer(load, { status: 'fail' }, { times: 1 });
  const { toasts } = await openProfile();
  expect(screen.queryByText('Edit')).toBeNull();
  await userEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Rhine Engineering');
  expect(toasts()).toEqual(['something went wrong']);
});

test('loads the profile on return if the customer left before it had loaded', async () => {
  const { tell } = await openProfile();
  await tell('blur');
  // Makes sure that a load was requested before the customer returns; otherwise the test might
  // cover nothing but an ordinary first load.
  await waitFor(() => expect(service().requests.map(({ path }) => path)).toContain(load));
  await tell('focus');
  await screen.findByText('Rhine Engineering');
});

test('shows the occupation questions even if the customer leaves briefly while they load', async () => {
  // The income appears without the question list, so blur and focus both happen within these 400
  // ms. The employer's name can then appear only if the late list is still used.
  service().delay('/signup/OccupationList', 400);
  const { tell } = await openProfile();
  await screen.findByText('25k-50k');
  await tell('blur');
  await tell('focus');
  await screen.findByText('Rhine Engineering');
});

test('replaces the cards with the code entry, and drops the new number if the verification request fails', async () => {
  const { asha, toasts } = await openProfile();
  await openContact();
  service().refuse(verify, 500, { times: 1 });
  await changeMobile('6641234567');
  await enterCode('246810');
  await screen.findByDisplayValue('15112345601');
  expect(toasts()).toContain('Unable to verify OTP');

  // Succeeds only if the first attempt was dropped, because the helper looks for the old number in
  // the field.
  await changeMobile('6641234567');
  await screen.findByText(messages.VERIFY_WITH_OTP);
  expect(screen.queryByText('Contact Details')).toBeNull();
  await enterCode('246810');
  await waitFor(() => expect(toasts()).toContain(messages.PROFILE_INFO_SUCCESS_MSG));
  expect(asha.mobile).toBe('6641234567');
});

test('saves the number that received the code, not one typed while it was being sent', async () => {
  const { asha, toasts } = await openProfile();
  await openContact();
  // The delay leaves time to type one more digit after Save and before the code entry opens.
  service().delay(send, 300);
  await changeMobile('6641234567');
  await fireEvent.changeText(screen.getByDisplayValue('6641234567'), '66412345678');
  await enterCode('246810');
  await waitFor(() => expect(toasts()).toContain(messages.PROFILE_INFO_SUCCESS_MSG));
  expect(asha.mobile).toBe('6641234567');
});

test('does not ask for the code if the customer cancels while it is being sent', async () => {
  const { asha } = await openProfile();
  await openContact();
  service().delay(send, 500);
  await changeMobile('6641234567');
  await press('Cancel');
  // Waits until the service has handled the request. Without this, the check below could pass
  // simply because the response hadn't come yet.
  await waitFor(() => expect(asha.newMobile).toBeDefined());
  await press('Edit');
  await screen.findByDisplayValue('15112345601');
});

test('discards an unsaved occupation on Cancel and when another card is saved', async () => {
  const { asha, toasts } = await openProfile();
  await chooseAnother();
  await press('Marketing Communication');
  await press('Edit');
  await press('Save');
  // The toast belongs to the marketing card. The occupation must still be the saved one, though
  // another was chosen and left unsaved.
  await waitFor(() => expect(toasts()).toContain(messages.PROFILE_INFO_SUCCESS_MSG));
  expect(asha.occupation).toMatchObject({ name: 'Employed', income: '25k-50k' });

  await press('Profile Information');
  await chooseAnother();
  // Slows the list that is loaded again after Cancel. The answer is then looked up without
  // waiting, so it has to appear together with its question.
  service().delay('/signup/OccupationList', 200, { times: 1 });
  await press('Cancel');
  await screen.findByText('Employer name');
  screen.getByText('Rhine Engineering');
});

test('still asks about a newly chosen occupation after a reload of the profile', async () => {
  const { asha } = await openProfile();
  await chooseAnother();
  // Changed at the service only, so the "Yes" awaited below proves that the reloaded profile has
  // arrived. Its card is closed, hence the search among hidden elements.
  asha.profile.wantsNews = true;
  await invalidateFromLeftPage();
  await screen.findByText(messages.YES, { includeHiddenElements: true });
  await press('Save');
  await screen.findByText('Please enter cash component');
});

test('“Save” loads the questions about the occupation again if that failed', async () => {
  await openProfile();
  await screen.findByText('Employer name');
  // Set up after the first list has loaded, so the refusal hits the list for the newly chosen
  // occupation.
  service().refuse('/signup/OccupationList', 500, { times: 1 });
  await chooseAnother('Try again');
  await press('Save');
  await screen.findByText('Please enter annual income');
});

test('keeps the typed value if the response to a save is lost, and shows the stored one after Cancel', async () => {
  const { toasts } = await openProfile();
  await openContact();
  await fireEvent.changeText(screen.getByDisplayValue(/@example.com/), 'asha@rao.example');
  // The service stores the new address but its response is spoiled. The screen must therefore
  // report a failure and keep the typed value, and Cancel must then show the address as stored.
  service().damage(save, 'part1', { times: 1 });
  await press('Save');
  await waitFor(() => expect(toasts()).toContain('Not able to save Profile Details'));
  screen.getByDisplayValue('asha@rao.example');
  await press('Cancel');
  await screen.findByText('asha@rao.example');
});

test('does not undo a change from an earlier visit that was saved late', async () => {
  const { asha } = await openProfile();
  await screen.findByText('Rhine Engineering');
  await press('Edit');
  await fireEvent.changeText(screen.getByDisplayValue('Rhine Engineering'), 'Atelier du Nord');
  // These two changes reach the service while the employer's name is being edited. Saving sends
  // the whole profile, so values from before the reload would overwrite them.
  asha.profile.wantsNews = true;
  asha.mobile = '6641234567';
  await invalidateFromLeftPage();
  await screen.findByText(messages.YES, { includeHiddenElements: true });
  // The code for a new MPIN is sent to this number.
  expect(await getPrefData('Mpin_mobile_number')).toBe('6641234567');
  await press('Save');
  await waitFor(() => expect(asha.occupation?.details[0]).toBe('Atelier du Nord'));
  expect(asha.profile.wantsNews).toBe(true);
  expect(asha.mobile).toBe('6641234567');
});

test('keeps the latest profile if the response to an earlier request comes after it', async () => {
  await openProfile();
  await screen.findByText('Rhine Engineering');
  // The second load is held back and carries the former employer, while the third is answered
  // normally. Calling `late` then releases the older response after the newer one.
  const late = service().hold(load);
  service().answer(load, (profile) => ({ ...profile, OCCUPATION_PARAM1: 'Former employer' }), {
    times: 1,
  });
  await invalidateFromLeftPage();
  await waitFor(() => expect(loads()).toHaveLength(2));
  await invalidateFromLeftPage();
  await waitFor(() => expect(loads()).toHaveLength(3));
  late();
  // The test passes if this search fails: it gives the released response 500 ms to show up
  // wrongly.
  const stale = screen.findByText('Former employer', {}, { timeout: 500 });
  await expect(stale).rejects.toThrow();
});
