import { bankAccount, sendingBanks, type AccountStatus } from '../bank/bankAccounts';
import { blank, encoded, filled, id, is, like, nothing, optional, text } from '../fields';
import { instance, residence } from '../knownIds';
import { signedIn, type Operations } from '../operation';

const routingNumber = like(/^\d{9}$/, '900000011');
const currencyId = like(/^\d+$/, '458751');
const accountType = is('1', '2');

const LARGEST_NUMBER = 10;

/** The status of a new account by its bank's flag, which determines how it's verified. */
const firstStatus: Record<string, AccountStatus> = {
  Y: 'Verify Your Account',
  N: 'Statement Submission Pending',
  NA: 'Active',
};

export const newAccountOperations: Operations = {
  '/moneytransfer/RetrieveBankNameByRtnoService': signedIn(
    { countryCode: optional(filled), abaRoutingNo: routingNumber },
    (payload) => {
      const bank = sendingBanks.get(payload.text('abaRoutingNo'));
      return { status: 'success', bankName: bank?.name ?? 'NA', yodleeFlag1: bank?.flag ?? 'NA' };
    },
  ),

  '/commons/AchAccLimit': signedIn({ login: encoded }, (payload, { customer }) => {
    if (payload.decoded('login') !== customer.userId.toUpperCase()) {
      return { status: 'FAIL', message: 'This user ID is not registered.' };
    }
    return customer.accounts.length < LARGEST_NUMBER
      ? { status: 'success' }
      : { status: 'FAIL', message: 'You cannot add another bank account.' };
  }),

  '/commons/DuplicateRemitterAccountCheck': signedIn(
    {
      accountNo: text,
      abaRTNo: routingNumber,
      countryId: residence,
      plngCurrency: currencyId,
      instanceId: instance,
    },
    ({ fields }, { customer }) =>
      customer.accounts.some(({ number }) => number === fields.accountNo)
        ? { status: 'fail', message: 'This account is already registered.' }
        : { status: 'success' },
  ),

  '/moneytransfer/ChkDuplicateNick': signedIn(
    { CUSTID: id, nickname: text },
    ({ fields }, { customer }) =>
      customer.accounts.some(({ nickname }) => nickname === fields.nickname)
        ? { status: 'fail', message: 'You already have an account with this nick name.' }
        : { status: 'success' },
  ),

  '/moneytransfer/verifyData': signedIn(
    {
      trnsfrMode: is('1'),
      login: encoded,
      custId: id,
      instId: instance,
      resCountryId: residence,
      currencyID: currencyId,
      accntNo: encoded,
      confirmAccNo: encoded,
      transferMode: is('100001', '100002'),
      ssNo: blank,
      siNo: blank,
      achFlag: is('false'),
      yodleeFlag1: text,
      accntType: accountType,
      abaRTNo: encoded,
      accntNickName: filled,
      remBankName: blank,
      bankName: text,
      remBankNameother: blank,
      modePage: blank,
      remBankSort: blank,
      remBankCountryIsoCode: blank,
      remIban: blank,
      remAccNumber: blank,
      remCompFlag: blank,
      duplicate: is('no'),
      tempformBean: blank,
      beanObj: nothing,
    },
    (payload, { bank, customer }) => {
      const number = payload.decoded('accntNo');
      const sendingBank = sendingBanks.get(payload.decoded('abaRTNo'));
      if (!sendingBank || sendingBank.name !== payload.fields.bankName) {
        return { status: 'fail', message: 'The routing number belongs to another bank.' };
      }
      const isOffline = payload.text('transferMode') === '100001';
      if (number !== payload.decoded('confirmAccNo') || isOffline !== (sendingBank.flag === 'NA')) {
        return { status: 'fail', message: 'The account details do not match.' };
      }
      if (customer.accounts.some((account) => account.number === number)) {
        return { status: 'fail', message: 'This account is already registered.' };
      }
      const account = bankAccount(
        bank.nextAccountId(),
        payload.text('accntNickName'),
        sendingBank.name,
        number,
        {
          routingNumber: payload.decoded('abaRTNo'),
          type: payload.text('accntType') === '2' ? 'Saving' : 'Current / Checking',
          registered: new Date(),
          status: firstStatus[sendingBank.flag],
          isWithPartner: sendingBank.flag === 'Y',
          isOffline,
        },
      );
      customer.accounts.push(account);
      return { status: 'Success', achacnid: Number(account.id) };
    },
  ),
};
