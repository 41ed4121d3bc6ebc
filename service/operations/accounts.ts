/*
 * Lists and deletes the bank accounts of a signed-in customer, and provides the account lookup and
 * number masking that the ownership proofs use too. Accounts split into two kinds by isOffline:
 * the list returns them in separate tables, and deletion identifies them differently, by id or by
 * account number.
 */
import type { BankAccount } from '../bank/bankAccounts';
import type { Customer } from '../bank/customer';
import { showDay } from '../bank/showTime';
import { filled, id, is, like, optional, text } from '../fields';
import { instance } from '../knownIds';
import { signedIn, type Operations } from '../operation';
import { Refusal } from '../refusal';

const digits = like(/^\d+$/, '700101');

export const accountOperations: Operations = {
  '/commons/getRemiAccId': signedIn({ custId: id }, (_payload, { customer }) => {
    // Takes the first account in the list, whatever its status or kind.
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
      bankAcc: accounts.filter(({ isOffline }) => isOffline).map(offlineRowOf),
    }),
  ),

  '/managetransactions/deleteAccount': signedIn(
    {
      custId: id,
      instId: instance,
      achid: text,
      mode: is('DELETE', 'DELETEOTHR'),
      nick: text,
      sort: optional(text),
      bankName: text,
      accno: filled,
      mailSetUpFlag: is('true'),
      eachId: is(''),
    },
    (payload, { customer }) => {
      // The app doesn't know the id of an account from which money is sent by hand.
      const account =
        payload.text('mode') === 'DELETE'
          ? findAccount(customer, payload.decoded('achid'))
          : customer.accounts.find(
              ({ isOffline, number }) => isOffline && number === payload.text('accno'),
            );
      // Guards both modes. By id, the number must belong to the same account; by number, a search
      // without a match leaves account undefined, which differs from the text and ends here too.
      if (account?.number !== payload.text('accno')) {
        return { status: 'fail', message: 'This account number belongs to another account.' };
      }
      // Assigns a new list without this one object, so a list that was read earlier doesn't change
      // under its reader.
      customer.accounts = customer.accounts.filter((other) => other !== account);
      return { response: 'YES##Account Deleted Successfully.##null' };
    },
  ),
};

/**
 * The id goes out as a number, although findAccount compares strings. An account in "Re-Verify"
 * gets 1017 and "Active"; one in "Validate Your Account" gets 1001 and "Inactive".
 */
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
  // An account that has to be verified again can still be used.
  status: ['Active', 'Re-Verify'].includes(account.status) ? 'Active' : 'Inactive',
  YODLEEFLAG: account.isWithPartner ? 'Y' : 'N',
});

/** Accounts from which money is sent by hand are in another table, with other column names. */
const offlineRowOf = (account: BankAccount) => ({
  REMACCOUNTNUMBER: account.number,
  REMBANKSORTNUMBER: account.routingNumber,
  BANKNAME: account.bank,
  NICKNAME: account.nickname,
  ACTDATE: showDay(account.registered),
  STATUSDESC: account.status,
  status: 'Active',
});

/**
 * Puts six X's before the last four characters, whatever the length: 12345678 becomes XXXXXX5678.
 */
export const maskedNumber = ({ number }: BankAccount) => `XXXXXX${number.slice(-4)}`;

/** Returns the customer's account with this id. If there is none, the app has a bug. */
export function findAccount({ accounts }: Customer, id: string): BankAccount {
  // The comparison is strict, so the id must be passed as text. Callers can use the result
  // unchecked, because a miss throws.
  const account = accounts.find((one) => one.id === id);
  if (!account) throw new Refusal(400, 'The request names an account that is not known.');
  return account;
}
