/*
 * Adds a recipient by each of the two kinds of request, through a request runner whose screen
 * callbacks do nothing, and checks the replies and what the test service then holds. The sign-in
 * comes before `readCustomer`, whose result is the owner in both requests.
 */
import { readCustomer } from '#/core/customer';
import { RequestRunner } from '#/core/screen/requestRunner';
import type { ApiResponse, Request } from '#/core/transport/request';
import { serviceForTests, signInAsha } from '../../service/serviceForTests';
import { noEntries, recipientOf } from './add/newRecipient';
import { addBeneAccountDisbursement, addBeneNeftDisbursement } from './recipientRequests';

const service = serviceForTests();
const runner = new RequestRunner({
  setLoading: () => {},
  keep: () => {},
  ShowToast: () => {},
  isLeft: () => false,
  signOut: () => {},
});
/**
 * Turns the runner's callbacks into a promise, so a test can await the reply and an error fails it
 * as a rejection.
 */
const send = <Answer extends ApiResponse>(request: Request<Answer>) =>
  new Promise((resolve, reject) => {
    void runner.run(request, { onSuccess: resolve, onError: reject });
  });

const person = {
  ...noEntries,
  firstName: 'Nisha Shah',
  nickName: 'nisha',
  emailId: 'nisha@example.in',
  relSelection: 'Sister',
};
const branch = { ifscCode: 'HDFC0000001', BANKID: 12, BRANCHID: 1201, CITYID: 502 };

test('adds recipients at Quorlan and at other banks, and never sends a stale branch', async () => {
  signInAsha(service());
  const owner = await readCustomer();
  const own = recipientOf({ ...person, accountNumber: '001299998888' });
  expect(await send(addBeneAccountDisbursement(owner, own))).toMatchObject({ status: 'success' });

  const other = {
    ...person,
    bank: 'neft' as const,
    nickName: 'nisha2',
    accountNumber: '30214455999',
    cityName: 'MUMBAI',
  };
  // The branch was found for another code than the one in the form.
  const stale = recipientOf({ ...other, branch, ifscCode: 'SBIN0000691' });
  // The form's code is SBIN0000691 but the branch has HDFC0000001, so all three ids are left
  // blank.
  expect(stale.branchIds).toEqual(['', '', '']);
  // Differs from the branch's code only in case, which must not count as another code.
  const good = recipientOf({ ...other, branch, ifscCode: 'hdfc0000001' });
  expect(await send(addBeneNeftDisbursement(owner, good))).toMatchObject({ status: 'success' });
  // The newest recipient is the last in the list, here the one added at the other bank.
  expect(service().bank.findCustomer('asha')?.recipients.at(-1)).toMatchObject({
    bank: 'HDFC Bank',
    accountNumber: '30214455999',
    relationship: 'Sister',
  });
});
