/*
 * Opens the business profile on top of a demo service and works it as a customer would, by
 * pressing buttons and typing into fields. The results are checked in three places: the texts on
 * the screen, the demo bank's own record, and the fields of the last request. Each test starts
 * with `openProfile`, which signs in and waits for the loaded profile.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { beginSession } from '#/core/session';
import { serviceForTests } from '../../../service/serviceForTests';
import { storedLogin } from '../../../service/storedLogin';
import { pressInTime } from '../pressForTests';
import MyProfileBusiness from './MyProfileBusiness';

const service = serviceForTests();
// What one test stores on the device must not reach the next.
beforeEach(() => AsyncStorage.clear());

/**
 * The order matters: the session and the changed answer have to be in place before the screen
 * opens, as it requests the profile at once. Finding the business name shows that the cards have
 * replaced the empty page.
 */
async function openProfile() {
  const farah = service().bank.findCustomer('farah');
  if (!farah?.business) throw new Error('The demo bank has no business of Farah');
  beginSession(storedLogin(service(), farah));
  // The service may send texts of digits as numbers, but doesn't accept numbers.
  const { mobile, business } = farah;
  const numbers = {
    phoneccode: 352,
    mobileNumber: Number(mobile),
    workphoneno: Number(business.workPhone),
  };
  service().answer('/profile/getProfileDetails', (profile) => ({ ...profile, ...numbers }));
  const phone = await openScreen((props) => <MyProfileBusiness {...props} />);
  await screen.findByText('Silk & Cotton');
  return { ...phone, business };
}

/** Presses an "Edit" button by its position; a card that is being edited has none. */
const edit = async (card: number) => {
  // With no card in edit mode, 0 is the business address, 1 the person's address and 2 the
  // marketing choice. While the business address is being edited, 0 is the person's address. A
  // position without a button presses nothing, and the test then fails at its next lookup.
  const button = screen.getAllByText('Edit')[card];
  if (button) await pressInTime(button);
};
const press = (text: string) => pressInTime(screen.getByText(text));

test('keeps a valid edit when the other address is opened, and discards cancelled or invalid ones', async () => {
  const { business } = await openProfile();
  await edit(0);
  await fireEvent.changeText(screen.getByDisplayValue('14 Market Square'), '15 Market Square');
  await press('Cancel');
  screen.getByText('14 Market Square');

  // Finding the old street in the field again shows that "Cancel" reset what the editor starts
  // from, not just the text on the card.
  await edit(0);
  await fireEvent.changeText(screen.getByDisplayValue('14 Market Square'), '16 Market Square');
  // Opens the other address, which closes this one. It is then left with half a postcode.
  await edit(0);
  screen.getByText('16 Market Square');
  await fireEvent.changeText(screen.getByDisplayValue('3 Mill Lane'), '4 Mill Lane');
  await fireEvent.changeText(screen.getByDisplayValue('60313'), '60');
  // Position 0 is the business address again, as the person's card is now the one being edited.
  // The half postcode makes the whole address incomplete, so the valid new street is dropped with
  // it.
  await edit(0);
  screen.getByText('3 Mill Lane');
  await press('Save');
  // The edit made before the other card was opened reaches the bank with this save, since a save
  // sends the values of all cards.
  await waitFor(() => expect(business.address.line1).toBe('16 Market Square'));
  expect(business.personAddress).toMatchObject({ line1: '3 Mill Lane', zip: '60313' });
  // Unchanged second lines go back as they came: one as null, the other empty.
  expect(service().requests.at(-1)?.fields).toMatchObject({ authaddress2: null, address2: '' });
});

test('shows a toast if the state or city list fails to load, and keeps the address', async () => {
  const { toasts } = await openProfile();
  // Refuses a single request, so that the list loads when the card is opened again. The cities
  // depend on the state's id from that list, so the first opening brings a toast for the states
  // alone.
  service().refuse('/signup/CitizenshipList', 502, { times: 1 });
  await edit(0);
  await waitFor(() => expect(toasts()).toEqual(['Not able to load state details']));
  await press('Cancel');
  service().refuse('/signup/UsCityList', 502, { times: 1 });
  await edit(0);
  await waitFor(() => expect(toasts()).toContain('Not able to load city details'));
  // The city is part of the address itself, so it stays in its field without the list.
  screen.getByDisplayValue('Neustadt');
});
