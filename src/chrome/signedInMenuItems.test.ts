/*
 * Compares only the labels of the Profile rows, in their order. One helper reduces items to their
 * labels; the other calls drawerProfileItems with the biometric login off unless a case says
 * otherwise, so that each case names just the facts it varies.
 */
import { readAccountType } from '#/core/store/deviceStore';
import { type MenuItem, profileItems } from './menuItems';
import { drawerProfileItems, type MenuFacts } from './signedInMenuItems';

const labelsOf = (items: MenuItem[]) => items.map(({ label }) => label);

const itemsFor = (facts: Partial<MenuFacts>, iphoneX = false) =>
  labelsOf(drawerProfileItems({ isTouchIdOn: false, ...facts }, iphoneX));

test('all Profile menus share the same rows, with more for businesses and on phones', () => {
  const [first, ...others] = ['My Profile', 'Change Password'];
  // The store may spell the account type in upper or lower case.
  const rowsOf = (stored?: string) => labelsOf(profileItems('', readAccountType(stored)));
  expect(rowsOf()).toEqual([first, ...others]);
  // The business row comes second, which is why the expected list is split after its first label.
  expect(rowsOf('Business')).toEqual([first, 'Document Upload Center', ...others]);
  expect(itemsFor({})).toEqual([first, ...others, 'Set MPIN', 'Enable Touch ID']);
});

// In the last case the service's message rules an MPIN out, but hasMpin and isMpinSetHere together
// still give "Change MPIN".
test.each<[string, Partial<MenuFacts>, string]>([
  ['an MPIN set elsewhere', { mpinStatus: 'mpin exists' }, 'Set MPIN'],
  ['an MPIN set here', { mpinStatus: 'mpin exists', isMpinSetHere: true }, 'Change MPIN'],
  [
    'an MPIN that no longer exists',
    { mpinStatus: 'Mpin does not exist', isMpinSetHere: true },
    'Set MPIN',
  ],
  [
    'an MPIN set since the login',
    { mpinStatus: 'Mpin does not exist', isMpinSetHere: true, hasMpin: true },
    'Change MPIN',
  ],
])('the MPIN row has the right label for %s', (_case, facts, label) => {
  // Expecting exactly one label also catches both MPIN rows showing at once.
  expect(itemsFor(facts).filter((row) => row.includes('MPIN'))).toEqual([label]);
});

test("the biometric login has the phone's name for it", () => {
  expect(itemsFor({ isTouchIdOn: true })).toContain('Disable Touch ID');
  expect(itemsFor({ isTouchIdOn: true }, true)).toContain('Disable Face ID');
});
