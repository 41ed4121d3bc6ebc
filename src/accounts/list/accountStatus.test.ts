/*
 * Checks how the status texts of an account become actions, labels, highlighting and customer
 * types. The cases start from one helper row and override single fields, so each expectation
 * depends on the status text plus the few fields named in the case.
 */
import {
  actionInMenu,
  actionOfStatus,
  customerTypeOf,
  getStatus,
  onCheckStatus,
  targetOf,
} from './accountStatus';

/**
 * Leaves out `status`, so the row isn't active and `getStatus` returns STATUSDESC. `special` is
 * spread last and wins over the defaults.
 */
const account = (STATUSDESC: string, special = {}) => ({
  ACTSTATUS: '1001',
  YODLEEDOCSTATUS: null,
  STATUSDESC,
  ...special,
});

test.each([
  // status, action when pressed, action in the menu, highlighted
  ['Validate', undefined, 'typeDeposits', false],
  ['Validate Your Account', 'typeDeposits', 'typeDeposits', true],
  ['VERIFY YOUR ACCOUNT', 'verify', 'verify', true],
  ['Pending', 'uploadStatement', 'uploadStatement', false],
  ['Reverify Statement Submission Pending', 'uploadStatement', 'uploadStatement', true],
  ['Account Disable- Incorrect Entry|Re-Register Account', 'register', 'register', true],
  ['Re-Verify', 'verifyAgain', 'verifyAgain', true],
  ['Something new', undefined, undefined, false],
  ['', undefined, undefined, false],
])('maps the status "%s" to its actions', (status, pressed, inMenu, isHighlighted) => {
  // For "Validate" this is undefined although the menu has an action, because that entry is for
  // the menu alone.
  expect(actionOfStatus(account(status))).toBe(pressed);
  expect(actionInMenu(account(status))?.action).toBe(inMenu);
  expect(onCheckStatus(status)).toBe(isHighlighted);
});

test('shows an active account as active unless its code is 1017, and keeps its action in the menu', () => {
  const inUse = account('Verify Your Account', { status: 'Active' });
  expect([getStatus(inUse), actionOfStatus(inUse)]).toEqual(['Active', undefined]);
  expect(actionInMenu(inUse)).toEqual({ action: 'verify', label: 'Verify Your Account' });
  // The code may arrive as text or number; `getStatus` converts it before comparing.
  for (const ACTSTATUS of ['1017', 1017]) {
    expect(getStatus({ ...inUse, ACTSTATUS })).toBe('Verify Your Account');
  }
  // Null passes the menu's check, as in the helper row, but undefined removes the action.
  expect(actionInMenu({ ...inUse, YODLEEDOCSTATUS: undefined })).toBeUndefined();
});

test('derives the customer type from the status and the flag of the account', () => {
  const typeOf = (status: string, YODLEEFLAG: string) => customerTypeOf({ YODLEEFLAG }, status);
  expect(typeOf('Pending', 'N')).toBe('newuser');
  expect(typeOf('Pending', 'Y')).toBe('olduser');
  // The status is tested before the flag matters, so "Y" doesn't make this an old user.
  expect(typeOf('Statement Submission Pending', 'Y')).toBe('newuser');
  expect(targetOf(account('x'), 'Verify your account').yodCustType).toBe('newuser');
  expect(targetOf(account('x'), 'Reverify your account').yodCustType).toBe('olduser');
});
