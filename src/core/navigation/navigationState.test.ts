import {
  getActiveRouteName,
  type NavigatorState,
  openInPlace,
  openPage,
  replaceTopPage,
  type Visit,
} from './navigationState';
import { pageNames } from './pages';
import { tree } from './tree';
import { tree as webTree } from './tree.web';

/** The state after opening pages one after the other. */
function visit(root: typeof tree, ...visits: (string | Visit)[]): NavigatorState {
  return visits.reduce<NavigatorState>(
    (state, next) => {
      const opened = openPage(root, state, typeof next === 'string' ? { name: next } : next);
      if (!opened) throw new Error(`Nothing opened for ${JSON.stringify(next)}`);
      return opened;
    },
    { routes: [] },
  );
}

/** Lists the open pages, in brackets after the name of their navigator. */
function outline({ routes }: NavigatorState): string {
  return routes
    .map(({ name, state }) => {
      if (!state) return name;
      const isWrapper = state.routes.length === 1 && state.routes[0]?.state;
      return isWrapper ? outline(state) : `${name}(${outline(state)})`;
    })
    .join(' ');
}

const shownRoute = (state: NavigatorState): NavigatorState['routes'][number] | undefined => {
  const route = state.routes[state.index ?? state.routes.length - 1];
  return route?.state ? shownRoute(route.state) : route;
};

const home = 'SendMoney(SendMoneyForRegUser)';

test.each([
  [
    'a page lies over the one before',
    'HomePage Registration',
    'signOutStack(HomePage Registration)',
  ],
  [
    'an open page is returned to',
    'HomePage Registration ContactUs TrackTransfer Registration',
    'signOutStack(HomePage Registration)',
  ],
  ['sign-in drops the other side', 'HomePage Registration SendMoneyForRegUser', home],
  [
    'sign-out drops the other side',
    'SendMoneyForRegUser Confirmation Logout',
    'LogoutStack(Logout)',
  ],
  ['the copy on this side: signed out', 'HomePage ContactUs', 'signOutStack(HomePage ContactUs)'],
  [
    'the copy on this side: signed in',
    'MyProfile ContactUs',
    'signedInStack(homeNavigator MyProfile ContactUs)',
  ],
  [
    'the first page lies under the one that opens a side',
    'Logout Registration',
    'signOutStack(HomePage Registration)',
  ],
  ['the copy in this stack: landing', 'HomePage FeedBack', 'signOutStack(HomePage FeedBack)'],
  ['the copy in this stack: sign-out', 'Logout FeedBack', 'LogoutStack(Logout FeedBack)'],
  [
    'the first tab before its copy in the stack',
    'SendMoneyForRegUser ModeOfTransfer Confirmation SendMoneyForRegUser',
    home,
  ],
  [
    'a tab removes the screens above the tabs',
    'SendMoneyForRegUser Confirmation MyTransaction',
    'MyTransactions(MyTransaction)',
  ],
  [
    'a switch keeps only what shows',
    'HomePage PersonalDetail PersonalDetailAddress',
    'signOutStack(HomePage IndividualSignUp(PersonalDetailAddress))',
  ],
  [
    'a stack inside the stack',
    'SendMoneyForRegUser MyRecipients RecipientAddress',
    `signedInStack(${home} Recipient(MyRecipients RecipientAddress))`,
  ],
])('on the phone, %s', (_rule, names, expected) => {
  const state = visit(tree, ...names.split(' '));

  expect(outline(state)).toBe(expected);
  expect(getActiveRouteName(state)).toBe(names.split(' ').at(-1));
});

test('a name that no page bears opens nothing', () => {
  expect(openPage(tree, visit(tree, 'HomePage'), { name: 'PayBills' })).toBeUndefined();
  expect(getActiveRouteName(null)).toBeNull();
});

test('the phone has every page but those that only the browser shows', () => {
  const missing = pageNames.filter((name) => !openPage(tree, { routes: [] }, { name }));

  expect(missing).toEqual([
    ...['RegistrationIndividual', 'RegistrationBusiness', 'FirstPassword', 'ForgotPassword'],
    ...['UserIdLocked', 'ForgotUserId', 'TidalDocuments'],
  ]);
});

test('a page that is returned to stays mounted and gets the new parameters', () => {
  const before = visit(tree, 'HomePage', { name: 'Registration', params: { a: 1 } });
  const after = openPage(tree, before, { name: 'Registration', params: { b: 2 } });
  const afresh = openPage(tree, before, { name: 'Registration', isRestart: true });

  expect(after && shownRoute(after)).toEqual({ ...shownRoute(before), params: { b: 2 } });
  expect(afresh && outline(afresh)).toBe('signOutStack(Registration)');
  expect(afresh && shownRoute(afresh)?.key).not.toBe(shownRoute(before)?.key);
});

test.each([
  ['SendMoneyForRegUser LNSuccessBusiness', 'SelectAccountDetails', `${home} SelectAccountDetails`],
  ['SendMoneyForRegUser LNSuccessBusiness', 'SendMoneyForRegUser', `${home} SendMoneyForRegUser`],
  ['SendMoneyForRegUser MyRecipients', 'MyProfile', `${home} MyProfile`],
])('after %s, %s takes the place of the screen on top', (names, name, expected) => {
  const state = replaceTopPage(tree, visit(tree, ...names.split(' ')), name);

  expect(state && outline(state)).toBe(`signedInStack(${expected})`);
});

test.each([
  ['SelectAccountDetails', 'SendMoneyForRegUser', home],
  ['Confirmation', 'SelectAccountDetails', `signedInStack(${home} SelectAccountDetails)`],
  ['AddAccount', 'ManageMyAccounts', 'Manage(ManageMyAccounts)'],
])('%s leads on to %s, and nobody comes back to it', (from, name, expected) => {
  const state = openInPlace(tree, visit(tree, 'SendMoneyForRegUser', from), { name });
  expect(state && outline(state)).toBe(expected);
});

test('a screen is not replaced by one of the other side', () => {
  expect(replaceTopPage(tree, visit(tree, 'MyProfile'), 'HomePage')).toBeUndefined();
});

test.each([
  [
    'HomePage ContactUs HomePage',
    'SignedOutNavigator(HomePage ContactUs HomePage)',
    'every visit counts',
  ],
  [
    'HomePage ContactUs ContactUs',
    'SignedOutNavigator(HomePage ContactUs)',
    'the page that shows stays',
  ],
  ['Registration Registration', 'SignedOutNavigator(Registration)', 'a pane adds no step either'],
  [
    'HomePage Registration MyTransaction',
    'SignedInNavigator(MyTransaction)',
    'sign-in begins anew',
  ],
])('in the browser, %s leaves %s: %s', (names, expected) => {
  expect(outline(visit(webTree, ...names.split(' ')))).toBe(expected);
});

test('in the browser pages that nobody can go back to are forgotten, but counted', () => {
  const pages = Array.from({ length: 150 }, (_, index) => (index % 2 ? 'ContactUs' : 'FeedBack'));
  const [side] = visit(webTree, ...pages).routes;
  expect(side?.state).toMatchObject({ index: 99, history: { length: 150 } });
  expect(side?.state?.routes).toHaveLength(100);
});

test('in the browser a registration pane opens anew, every other page stays', () => {
  const isKept = (name: string) => {
    const before = visit(webTree, name);
    const after = openPage(webTree, before, { name });
    return after && shownRoute(after)?.key === shownRoute(before)?.key;
  };

  expect(isKept('Registration')).toBe(false);
  expect(isKept('ContactUs')).toBe(true);
});
