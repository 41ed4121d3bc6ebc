import { drawerProfileItems, type MenuFacts } from './signedInMenuItems';

const itemsFor = (facts: Partial<MenuFacts>, iphoneX = false) =>
  drawerProfileItems({ isTouchIdOn: false, ...facts }, iphoneX).map(({ label }) => label);

test.each<[string, Partial<MenuFacts>, string]>([
  ['nothing known', {}, 'Set MPIN'],
  ['an MPIN set elsewhere', { mpinStatus: 'mpin exists' }, 'Set MPIN'],
  ['an MPIN set here', { mpinStatus: 'mpin exists', isMpinSetHere: true }, 'Change MPIN'],
  ['none any more', { mpinStatus: 'Mpin does not exist', isMpinSetHere: true }, 'Set MPIN'],
  [
    'one set since the login',
    { mpinStatus: 'Mpin does not exist', isMpinSetHere: true, hasMpin: true },
    'Change MPIN',
  ],
])('MPIN: %s', (_case, facts, label) => {
  expect(itemsFor(facts)).toEqual(['My Profile', 'Change Password', label, 'Enable Touch ID']);
});

test('the biometry has the name that the phone gives it', () => {
  expect(itemsFor({ isTouchIdOn: true })).toContain('Disable Touch ID');
  expect(itemsFor({ isTouchIdOn: true }, true)).toContain('Disable Face ID');
});
