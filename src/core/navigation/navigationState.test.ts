/*
 * Exercises the navigation state functions on the phone's and the browser's page trees without
 * rendering a navigator. `visit` opens pages one after the other, feeding each state into the next
 * step, and `outline` turns the result into a line of text that a table row can spell out. Route
 * keys come from a counter that keeps running across the tests, so they are compared only with
 * each other, never with fixed values.
 */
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
      // A bare name is short for a visit without parameters or restart. Throwing on an unknown
      // name keeps a typing error in a table from passing as an unchanged state.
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
      // A route without a state is a page, or a navigator that was only placed below another
      // route, such as `homeNavigator` under `MyProfile`.
      if (!state) return name;
      // A navigator whose only route is itself an opened navigator adds nothing to the outline, so
      // its name is dropped: `A(B(C))` is written `B(C)`.
      const isWrapper = state.routes.length === 1 && state.routes[0]?.state;
      return isWrapper ? outline(state) : `${name}(${outline(state)})`;
    })
    .join(' ');
}

const shownRoute = (state: NavigatorState): NavigatorState['routes'][number] | undefined => {
  // A state without an index shows its last route.
  const route = state.routes[state.index ?? state.routes.length - 1];
  // Goes down to the page itself, so that its key and parameters can be compared.
  return route?.state ? shownRoute(route.state) : route;
};

/**
 * The outline of the home page in its tab, without the navigators around it.
 */
const home = 'SendMoney(SendMoneyForRegUser)';

// Since nothing renders, no navigator state has a key, and tabs hold just the route that was
// opened last. That is why `MyTransactions(MyTransaction)` stands without the home tab.
test.each([
  [
    'a new page opens on top of the current one',
    'HomePage Registration',
    'signOutStack(HomePage Registration)',
  ],
  [
    'opening a page that is already open goes back to it',
    'HomePage Registration ContactUs TrackTransfer Registration',
    'signOutStack(HomePage Registration)',
  ],
  ['signing in closes the signed-out pages', 'HomePage Registration SendMoneyForRegUser', home],
  [
    'signing out closes the signed-in pages',
    'SendMoneyForRegUser Confirmation Logout',
    'LogoutStack(Logout)',
  ],
  [
    'a signed-out customer gets the signed-out copy of a page',
    'HomePage ContactUs',
    'signOutStack(HomePage ContactUs)',
  ],
  [
    'a signed-in customer gets the signed-in copy of a page',
    'MyProfile ContactUs',
    'signedInStack(homeNavigator MyProfile ContactUs)',
  ],
  [
    'the first page of a stack lies below the page that opens it',
    'Logout Registration',
    'signOutStack(HomePage Registration)',
  ],
  [
    'a page with several copies opens in the stack of the landing page',
    'HomePage FeedBack',
    'signOutStack(HomePage FeedBack)',
  ],
  [
    'a page with several copies opens in the stack of the sign-out page',
    'Logout FeedBack',
    'LogoutStack(Logout FeedBack)',
  ],
  [
    'the first tab opens rather than its copy in the stack',
    'SendMoneyForRegUser ModeOfTransfer Confirmation SendMoneyForRegUser',
    home,
  ],
  [
    'opening a tab closes the screens above the tabs',
    'SendMoneyForRegUser Confirmation MyTransaction',
    'MyTransactions(MyTransaction)',
  ],
  [
    'a switch navigator keeps only the current page',
    'HomePage PersonalDetail PersonalDetailAddress',
    'signOutStack(HomePage IndividualSignUp(PersonalDetailAddress))',
  ],
  [
    'a nested stack opens on top of the tabs',
    'SendMoneyForRegUser MyRecipients RecipientAddress',
    `signedInStack(${home} Recipient(MyRecipients RecipientAddress))`,
  ],
])('on phones, %s', (_rule, names, expected) => {
  const state = visit(tree, ...names.split(' '));

  expect(outline(state)).toBe(expected);
  // Whatever was closed or kept, the page asked for last must be the current one.
  expect(getActiveRouteName(state)).toBe(names.split(' ').at(-1));
});

test('an unknown page name opens nothing', () => {
  // `PayBills` has a header title, but no page in the tree.
  expect(openPage(tree, visit(tree, 'HomePage'), { name: 'PayBills' })).toBeUndefined();
  expect(getActiveRouteName(null)).toBeNull();
});

test('phones have all pages except those for browsers only', () => {
  // Starting from an empty state, a page fails to open only if the tree has no path to it.
  const missing = pageNames.filter((name) => !openPage(tree, { routes: [] }, { name }));

  // The order is that of `pageNames`. A page added there but not to the phone's tree makes this
  // fail.
  expect(missing).toEqual([
    ...['RegistrationIndividual', 'RegistrationBusiness', 'FirstPassword', 'ForgotPassword'],
    ...['UserIdLocked', 'ForgotUserId', 'TidalDocuments'],
  ]);
});

test('going back to a page keeps it mounted with the new parameters, unless it restarts', () => {
  const before = visit(tree, 'HomePage', { name: 'Registration', params: { a: 1 } });
  const after = openPage(tree, before, { name: 'Registration', params: { b: 2 } });
  // On the same starting state, a restart ignores the open instance and also drops `HomePage`
  // below it.
  const afresh = openPage(tree, before, { name: 'Registration', isRestart: true });

  // Comparing the whole route proves that the key is unchanged as well; only the parameters may
  // differ.
  expect(after && shownRoute(after)).toEqual({ ...shownRoute(before), params: { b: 2 } });
  expect(afresh && outline(afresh)).toBe('signOutStack(Registration)');
  expect(afresh && shownRoute(afresh)?.key).not.toBe(shownRoute(before)?.key);
});

// The second row stays in the stack and uses its own copy of the home page instead of returning to
// the tab. In the third, `Recipient` has no `MyProfile`, so the stack around it replaces that
// navigator as a whole.
test.each([
  ['SendMoneyForRegUser LNSuccessBusiness', 'SelectAccountDetails', `${home} SelectAccountDetails`],
  ['SendMoneyForRegUser LNSuccessBusiness', 'SendMoneyForRegUser', `${home} SendMoneyForRegUser`],
  ['SendMoneyForRegUser MyRecipients', 'MyProfile', `${home} MyProfile`],
])('after %s, %s replaces the top screen', (names, name, expected) => {
  const state = replaceTopPage(tree, visit(tree, ...names.split(' ')), name);

  expect(state && outline(state)).toBe(`signedInStack(${expected})`);
});

// Only `SelectAccountDetails` shares a navigator with the page it replaces. The other two targets
// are in tabs, so they simply open there, which closes the page above the tabs.
test.each([
  ['SelectAccountDetails', 'SendMoneyForRegUser', home],
  ['Confirmation', 'SelectAccountDetails', `signedInStack(${home} SelectAccountDetails)`],
  ['AddAccount', 'ManageMyAccounts', 'Manage(ManageMyAccounts)'],
])('%s is replaced by %s, so that Back skips it', (from, name, expected) => {
  const state = openInPlace(tree, visit(tree, 'SendMoneyForRegUser', from), { name });
  expect(state && outline(state)).toBe(expected);
});

test('a signed-in screen cannot be replaced by a signed-out one', () => {
  // The search covers just the navigators around the current page, and none of them has a
  // `HomePage`.
  expect(replaceTopPage(tree, visit(tree, 'MyProfile'), 'HomePage')).toBeUndefined();
});

// Unlike a phone's stack, the browser's navigator returns only to the page that is current, so the
// second `HomePage` is added on top. A registration pane gets a new route, but in the place of the
// old one.
test.each([
  [
    'HomePage ContactUs HomePage',
    'SignedOutNavigator(HomePage ContactUs HomePage)',
    'every visit adds a history entry',
  ],
  [
    'HomePage ContactUs ContactUs',
    'SignedOutNavigator(HomePage ContactUs)',
    'reopening the current page adds none',
  ],
  [
    'Registration Registration',
    'SignedOutNavigator(Registration)',
    'reopening a registration pane adds none',
  ],
  [
    'HomePage Registration MyTransaction',
    'SignedInNavigator(MyTransaction)',
    'signing in starts a new history',
  ],
])('in the browser, %s results in %s: %s', (names, expected) => {
  expect(outline(visit(webTree, ...names.split(' ')))).toBe(expected);
});

test('in the browser, only the last 100 pages are kept, but all count as history entries', () => {
  // The two pages alternate because reopening the current one would add no entry.
  const pages = Array.from({ length: 150 }, (_, index) => (index % 2 ? 'ContactUs' : 'FeedBack'));
  const [side] = visit(webTree, ...pages).routes;
  // The 101st visit drops the oldest route and starts `history` with 100 + 101 - 100 = 101
  // entries. Each further visit adds one, up to 150, while the last of the 100 kept routes stays
  // the current one at index 99.
  expect(side?.state).toMatchObject({ index: 99, history: { length: 150 } });
  expect(side?.state?.routes).toHaveLength(100);
});

test('in the browser, reopening a page keeps it mounted, unless it is a registration pane', () => {
  // An equal key means the same mounted instance. If nothing opened, the result is undefined and
  // fails both expectations.
  const isKept = (name: string) => {
    const before = visit(webTree, name);
    const after = openPage(webTree, before, { name });
    return after && shownRoute(after)?.key === shownRoute(before)?.key;
  };

  // On phones the same page keeps its key; the fresh instance is specific to panes in the
  // browser's navigator.
  expect(isKept('Registration')).toBe(false);
  expect(isKept('ContactUs')).toBe(true);
});
