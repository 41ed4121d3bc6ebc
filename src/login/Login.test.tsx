/*
 * Runs the login pane inside the real navigator and registration page, against a test service; the
 * pages that follow it are stubs, so reaching one shows as its text. The device store is seeded
 * before the pane opens, because the pane reads it on mount and then decides whether there is an
 * MPIN tab. The field helpers wait for their inputs, since the pane renders nothing until that
 * read is done.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { MenuProvider } from 'react-native-popup-menu';
import { openLogin } from '#/chrome/openRegistration';
import { AppContext, initialContext } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { Navigator } from '#/app/Navigator';
import { storePrefData } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { INPUT_NAME } from '#/ui/PlainTextInput';
import { serviceForTests } from '../../service/serviceForTests';

/**
 * The prefix matters: Jest hoists `jest.mock` above the imports and lets its factory refer to
 * outer variables only if their names begin with mock.
 */
function mockPage(name: string) {
  return () => <Text>{name}</Text>;
}

jest.mock('#/app/screens', () => ({
  screens: {
    HomePage: () => null,
    Registration: jest.requireActual('./Registration').default,
    Logout: mockPage('Signed out'),
    SendMoneyForRegUser: mockPage('Send money'),
  },
}));

const service = serviceForTests();
const ShowToast = jest.fn();

/** Opens the login on a phone that remembers Asha and, if asked to, her MPIN. */
async function openLoginPane({ hasMpin = false } = {}) {
  storePrefData('email_Id', 'asha');
  // The pane offers the MPIN tab only if both flags are true.
  if (hasMpin) {
    storePrefData('Mpin_status_Check', true);
    storePrefData('pref mpin check', true);
  }
  await render(
    <AppContext value={{ ...initialContext, ShowToast }}>
      <MenuProvider>
        <Navigator start={{ endsSession: false }} onNavigate={() => {}} />
      </MenuProvider>
    </AppContext>,
  );
  await act(async () => navigate('Registration'));
}

const mpin = () => screen.findByLabelText('MPIN');
/** All inputs have the same accessible name; the password is the one below the user id. */
async function password() {
  const [, field] = await screen.findAllByLabelText(INPUT_NAME);
  if (!field) throw new Error('There is no password field');
  return field;
}

const type = async (field: typeof mpin, text: string) => fireEvent.changeText(await field(), text);
/** Presses the form's own button; the menu has others of the same name. */
async function pressLogin() {
  const [button] = screen.getAllByRole('button', { name: 'Login' });
  if (button) await userEvent.press(button);
}
const paths = () => service().requests.map(({ path }) => path);

async function enterCode() {
  const code = await screen.findByLabelText(messages.ENTER_SIX_DIGIT_OTP);
  await fireEvent.changeText(code, service().bank.oneTimePassword);
  await userEvent.press(screen.getByText('Submit'));
}

beforeEach(async () => {
  jest.clearAllMocks();
  // Otherwise the MPIN flags of one test would bring the tabs into a later one that expects the
  // password form alone.
  await AsyncStorage.clear();
});

test('the MPIN is submitted once, as soon as it is complete', async () => {
  await openLoginPane({ hasMpin: true });
  // Three of four digits: pressing the button must show the error without even asking for a token.
  await type(mpin, '135');
  await pressLogin();
  screen.getByText('MPIN fields cannot be blank');
  expect(paths()).not.toContain('/commons/CsrfToken');

  // The fourth digit submits by itself. The delay keeps that request open while the button is
  // pressed, so a second submission would show up in the count.
  service().delay('/mpin/verifympin', 100, { times: 1 });
  await type(mpin, '0000');
  await pressLogin();
  await screen.findByText('You have entered an incorrect MPIN');
  expect(paths().filter((path) => path === '/mpin/verifympin')).toHaveLength(1);
  // After the refusal, completing the MPIN submits again, this time without the button.
  await type(mpin, '135');
  await type(mpin, '1357');
  await enterCode();
  await screen.findByText('Send money');
});

test('swiping changes the tab and keeps what was typed', async () => {
  await openLoginPane({ hasMpin: true });
  let page = await screen.findByText('Please enter the 4-digit MPIN');
  // Climbs from the text to the nearest ancestor that handles the end of a swipe.
  while (page.parent && !page.props.onMomentumScrollEnd) page = page.parent;
  // Tests do no real layout, so the width is given here. With pages 300 wide, offset 0 is the
  // password tab and 300 the MPIN tab, which is open at first.
  await fireEvent(page, 'layout', { nativeEvent: { layout: { width: 300 } } });
  const swipeTo = (x: number) =>
    fireEvent(page, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x } } });

  await type(mpin, '13');
  await swipeTo(0);
  expect(screen.getByRole('tab', { name: 'Password' })).toBeSelected();
  expect(screen.queryByLabelText('MPIN')).toBeNull();
  await type(password, 'wrong');
  await swipeTo(300);
  expect(await mpin()).toHaveProp('value', '13');
  await userEvent.press(screen.getByRole('tab', { name: 'Password' }));
  expect(await password()).toHaveProp('value', 'wrong');
});

test('a login that ends on the sign-out page can be tried again', async () => {
  await openLoginPane();
  // Refused once only, so the second attempt can go through.
  service().refuse('/login/PreLoginService', 403, { times: 1 });
  await type(password, 'Asha@2024');
  await pressLogin();
  await screen.findByText('Signed out');
  await act(async () => openLogin());
  await type(password, 'Asha@2024');
  await pressLogin();
  await enterCode();
  await screen.findByText('Send money');
});
