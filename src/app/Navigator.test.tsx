/*
 * Runs the navigator with fake pages and follows what it shows, keeps and reports. `open` renders
 * it, and `go` and `move` change the page inside `act`, so that effects have run before the next
 * check. The tests share two logs, emptied before each test: `mockEvents` holds what the pages
 * notice, and `seen` what `onNavigate` is told. The last test is a table of header titles and
 * buttons by page and context.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { AppContext, type AppContextValue, initialContext } from '#/core/AppContext';
import { appNavigation, navigate } from '#/core/navigation/NavigationService';
import { updateTabSession } from '#/core/store/tabSession';
import { Navigator } from './Navigator';
import type { AppScreenProps, DrawerMenuProps, RouteName } from '#/core/navigation/types';

const mockEvents: string[] = [];

/** A page that shows its name and parameters, and records when it mounts or comes to the front. */
function mockPage(name: string) {
  return function Page({ params, navigation }: AppScreenProps) {
    useEffect(() => {
      mockEvents.push(`${name} mounts`);
      // Returned as the effect's cleanup, so a page that is unmounted stops recording.
      return navigation.addListener('focus', () => mockEvents.push(`${name} in front`));
    }, [navigation]);
    return <Text>{`${name} ${JSON.stringify(params)}`}</Text>;
  };
}

jest.mock('./screens', () => ({
  screens: new Proxy({}, { get: (_target, name) => mockPage(String(name)) }),
}));

const mockMenu = ({ isOpen }: DrawerMenuProps) => (
  <Text>{isOpen ? 'menu open' : 'menu closed'}</Text>
);

// Jest lifts this call above the constant `mockMenu`, so the arrow function looks it up only on
// rendering, when it is set.
jest.mock('#/chrome/SignedOutMenu', () => ({
  SignedOutMenu: (props: DrawerMenuProps) => mockMenu(props),
}));

const seen: string[] = [];

async function open(context: Partial<AppContextValue> = {}) {
  await render(
    <AppContext value={{ ...initialContext, ...context }}>
      <Navigator start={{ endsSession: false }} onNavigate={(name) => seen.push(name)} />
    </AppContext>,
  );
}

const move = (change: () => void) => act(async () => change());
/** Signs the customer in first, as some pages need a session. */
const go = (name: RouteName, params?: object) =>
  move(() => {
    updateTabSession({ isSignedIn: true });
    navigate(name, params);
  });
/**
 * Pages behind the front one may stay mounted but hidden, so the search includes those. The space
 * keeps a name from matching a longer one that begins with it.
 */
const isKept = (name: string) =>
  screen.queryByText(new RegExp(`^${name} `), { includeHiddenElements: true }) !== null;

beforeEach(() => {
  // Emptied in place, as the pages hold on to this very array.
  mockEvents.length = 0;
  seen.length = 0;
});

test('a customer signs in, visits some pages and signs out', async () => {
  await open();
  await go('Registration', { showScreen: true });
  screen.getByText('Registration {"showScreen":true}');

  await go('SendMoneyForRegUser');
  // The first signed-in page takes the place of those before it, so going back can't lead to
  // Registration.
  expect(isKept('Registration')).toBe(false);

  await go('Confirmation');
  await move(appNavigation.goBack);
  screen.getByText('SendMoneyForRegUser {}');

  await go('PayBills');
  await go('Logout');
  expect(isKept('SendMoneyForRegUser')).toBe(false);
  // As if a response came after the sign-out.
  await move(() => navigate('Confirmation'));
  // Going back counts as a visit. PayBills and the late Confirmation are missing, as neither opens
  // a page here.
  expect(seen).toEqual([
    ...['HomePage', 'Registration', 'SendMoneyForRegUser', 'Confirmation'],
    ...['SendMoneyForRegUser', 'Logout'],
  ]);
});

test('tabs keep their pages, but the accounts page starts afresh after a verification', async () => {
  const user = userEvent.setup();
  await open();
  await go('SendMoneyForRegUser');
  await user.press(screen.getByRole('tab', { name: 'My Txn' }));
  // Only brings the page to the front: in the list below it has a second 'in front' but no second
  // 'mounts'.
  await user.press(screen.getByRole('tab', { name: 'Send Money' }));
  await go('ManageMyAccounts');
  await go('SubDollarVerification');
  // Removes the verification page and mounts the accounts page anew, hence its second 'mounts' in
  // the list.
  await move(() =>
    appNavigation.dispatch({
      type: 'ReplaceManageScreen',
      routeName: 'ManageMyAccounts',
      key: 'ManageMyAccounts',
    }),
  );

  expect(screen.getByRole('tab', { name: 'Recipients' })).toBeSelected();
  expect(isKept('SubDollarVerification')).toBe(false);
  expect(mockEvents).toEqual([
    ...['HomePage mounts', 'HomePage in front'],
    ...['SendMoneyForRegUser mounts', 'SendMoneyForRegUser in front'],
    ...['MyTransaction mounts', 'MyTransaction in front', 'SendMoneyForRegUser in front'],
    ...['ManageMyAccounts mounts', 'ManageMyAccounts in front'],
    ...['SubDollarVerification mounts', 'SubDollarVerification in front'],
    ...['ManageMyAccounts mounts', 'ManageMyAccounts in front'],
  ]);
  await go('YodleeThankYouPage');
  expect(mockEvents).toContain('YodleeThankYouPage in front');
});

test('going back skips a page that was replaced', async () => {
  await open();
  await go('SendMoneyForRegUser');
  await go('MyProfile');
  await go('LNSuccessBusiness');
  const routeName = 'SelectAccountDetails';
  // Takes the place of LNSuccessBusiness in the history, so one step back reaches MyProfile.
  await move(() =>
    appNavigation.dispatch({ type: 'ReplaceSignedInScreen', routeName, key: routeName }),
  );
  screen.getByText('SelectAccountDetails {}');

  await move(appNavigation.goBack);
  screen.getByText('MyProfile {}');
});

test('navigation requested before the pages are ready happens once they are', async () => {
  navigate('Registration');
  await open();
  updateTabSession({ isSignedIn: true });
  // Three requests within one `act`: each has to build on the one before, as the steps back show.
  await move(() => {
    navigate('SendMoneyForRegUser');
    navigate('MyRecipients');
    navigate('RecipientAddress');
  });
  // Leaves open whether the pages in between are reported.
  expect(seen).toEqual(expect.arrayContaining(['Registration', 'RecipientAddress']));

  await move(appNavigation.goBack);
  screen.getByText('MyRecipients {}');
  await move(appNavigation.goBack);
  screen.getByText('SendMoneyForRegUser {}');
});

test('the menu opens from the header and closes when another page opens', async () => {
  const user = userEvent.setup();
  await open();
  await go('ContactUs');
  screen.getByText('menu closed');
  await user.press(screen.getByRole('button', { name: 'Menu' }));
  screen.getByText('menu open');

  await go('TrackTransfer');
  screen.getByText('menu closed');
  await move(appNavigation.openDrawer);
  await move(appNavigation.closeDrawer);
  screen.getByText('menu closed');
});

const landing = 'HomePage';

// Each row gives the rule, the pages to open in turn, the context, the title and the buttons in
// order. For the title, undefined means no heading and '' an empty one.
test.each<[string, RouteName[], Partial<AppContextValue>, string | undefined, string[]]>([
  ['nothing on the landing page', [landing], {}, undefined, []],
  [
    'the mode of the registration page',
    ['Registration'],
    { toolbarHeaderName: 'LOGIN' },
    'Login',
    ['Menu'],
  ],
  ['no title for feedback before sign-in', [landing, 'FeedBack'], {}, '', ['Menu']],
  [
    'a title for feedback after sign-out',
    ['Logout', 'FeedBack'],
    { hideMenu: true },
    'Feedback',
    ['Menu'],
  ],
  ['a back button on Forgot MPIN', ['ForgetMpinUserId'], {}, 'Forgot MPIN', ['Back', 'Menu']],
  ['the title of the page in the tab', ['ManageMyAccounts'], {}, 'Manage My Accounts', ['Menu']],
  ['no menu while it is hidden', ['ChangeMpin'], { hideMenu: true }, 'Change MPIN', ['Back']],
])('the header shows %s', async (_rule, names, context, title, controls) => {
  await open(context);
  // The path counts: FeedBack has an empty title after HomePage but a full one after Logout, where
  // even `hideMenu` leaves the Menu button.
  for (const name of names) await go(name);

  // The last heading counts if there are several; with none, the title is undefined.
  const heading = screen.queryAllByRole('heading').at(-1);
  expect(heading?.props.children).toBe(title);
  const shown = screen.queryAllByRole('button', { name: /^(Back|Menu)$/ });
  // The label may be under either property. The order is checked too, Back before Menu.
  expect(
    shown.map((control) => control.props['aria-label'] ?? control.props.accessibilityLabel),
  ).toEqual(controls);
});
