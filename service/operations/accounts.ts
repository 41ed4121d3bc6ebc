import type { BankAccount } from '../bank/bankAccounts';
import type { Customer } from '../bank/customer';
import { showDay } from '../bank/showTime';
import { filled, id, is, like, text } from '../fields';
import { signedIn, type Operations } from '../operation';
import { Refusal } from '../refusal';

const digits = like(/^\d+$/, '700101');

export const accountOperations: Operations = {
  '/commons/getRemiAccId': signedIn({ custId: id }, (_payload, { customer }) => {
    const [account] = customer.accounts;
    if (!account) return { status: 'fail', message: 'Please add a bank account first.' };
    const { id, number, bank } = account;
    return { status: 'success', remiAccId: id, remiAccNo: number, remiBankName: bank };
  }),

  '/managemyaccounts/myAccountsList': signedIn(
    { custId: digits, instanceId: digits, countryid: digits },
    (_payload, { customer: { accounts } }) => ({
      status: 'success',
      achAcc: accounts.filter(({ isOffline }) => !isOffline).map(rowOf),
      bankAcc: accounts.filter(({ isOffline }) => isOffline).map(rowOf),
    }),
  ),

  '/managetransactions/deleteAccount': signedIn(
    {
      custId: id,
      instId: id,
      achid: text,
      mode: is('DELETE', 'DELETEOTHR'),
      nick: text,
      sort: text,
      bankName: text,
      accno: filled,
      mailSetUpFlag: is('true'),
      eachId: is(''),
    },
    (payload, { customer }) => {
      const account = findAccount(customer, payload.decoded('achid'));
      if (account.number !== payload.text('accno')) {
        return { status: 'fail', message: 'This account number belongs to another account.' };
      }
      customer.accounts = customer.accounts.filter((other) => other !== account);
      return { response: 'YES##Account Deleted Successfully.##null' };
    },
  ),
};

const rowOf = (account: BankAccount) => ({
  ACHACNID: Number(account.id),
  ACCOUNTNO: account.number,
  MASKEDACCNO: maskedNumber(account),
  BANKNAME: account.bank,
  NICKNAME: account.nickname,
  ROUTINGNO: account.routingNumber,
  ACCOUNTTYPE: account.type,
  ACTDATE: showDay(account.registered),
  ACTSTATUS: account.status === 'Re-Verify' ? '1017' : '1001',
  YODLEEDOCSTATUS: '',
  STATUSDESC: account.status,
  // An account that is to be verified again can still be used.
  status: ['Active', 'Re-Verify'].includes(account.status) ? 'Active' : 'Inactive',
  YODLEEFLAG: account.isWithPartner ? 'Y' : 'N',
});

export const maskedNumber = ({ number }: BankAccount) => `XXXXXX${number.slice(-4)}`;

/** The customer's account of this id; a request that names another one is a fault of the app. */
export function findAccount({ accounts }: Customer, id: string): BankAccount {
  const account = accounts.find((one) => one.id === id);
  if (!account) throw new Refusal(400, 'The request names an account that is not known.');
  return account;
}
