/*
 * Checks where a customer goes after the partner's pages, and which account number is taken over.
 * A table passes partial results to `nextStepOf` and compares the destination and, by a fragment,
 * the complaint. A separate test covers `accountOfResult`, with the number in either of its two
 * sources.
 */
import { accountOfResult, nextStepOf } from './partnerResult';

/**
 * Must equal the constant in the tested module to the letter, odd spelling included, as
 * `nextStepOf` compares the whole string.
 */
const stranger = 'IAV account matching failed in account holder comparision';

test.each([
  // The account is verified, belongs to somebody else, or needs a statement.
  [{ findForward: 'success', yodleeFlag: 'success', verificationResponse: 'Success' }, 'list'],
  [
    { findForward: 'success', yodleeFlag: 'success', verificationResponse: stranger },
    'YodleeThankYouPage',
  ],
  [{ findForward: 'iavFailure', verificationResponse: 'anything else' }, 'statement'],
  // The customer should try again, and may be told why.
  [{ findForward: 'iavFailure1', yodleeFlag: 'REJECT', message: 'not shown' }, 'Reverification'],
  [
    { findForward: 'success1', yodleeFlag: 'other', message: 'Ask your bank.' },
    'Reverification',
    'Ask your bank.',
  ],
  [
    { findForward: 'iavFailure1', yodleeFlag: 'NwResp2Select', responsecode: 'yodlee407' },
    'Reverification',
    'unlock your account',
  ],
  [
    {
      findForward: 'success',
      yodleeFlag: 'NwResp2Select',
      responsecode: 'accountnoinvalid',
      verificationResponse: 'Success',
    },
    'Reverification',
    'incorrect account number',
  ],
  [
    {
      findForward: 'success',
      yodleeFlag: 'ExResp2Select',
      responsecode: 'yodlee412',
      verificationResponse: 'Success',
    },
    'list',
    'technical error at your local bank site',
  ],
  [{ findForward: 'iavFailure', yodleeFlag: 'other', message: 'not shown' }, 'statement'],
  // An unknown or empty response must not leave the customer on an empty page.
  [{ findForward: 'new value' }, 'list'],
  [{}, 'list'],
])('%j leads to %s', (result, leadsTo, complaint = '') => {
  const next = nextStepOf(result);
  expect(next.leadsTo).toBe(leadsTo);
  // A row without a third entry gets '' here and so demands that there is no complaint. That is
  // how the 'not shown' messages are proved to be withheld.
  if (complaint) expect(next.complaint).toContain(complaint);
  else expect(next.complaint).toBeUndefined();
});

test('reads the account number from the result or the visit, always as a string', () => {
  const visit = { accntNo: '400155550033' };
  // The number 400155550033 must come back as a string of the same digits.
  expect(accountOfResult({ AccountNo: 400155550033 }, {}).accno).toBe('400155550033');
  expect(accountOfResult({}, visit).accno).toBe('400155550033');
});
