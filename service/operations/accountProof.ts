/*
 * Answers the requests with which a signed-in customer proves that a bank account is theirs. Each
 * proof changes the status of the account object held by the customer, and that status decides
 * what comes next: an accepted statement leads to the test deposits, and matching deposits make
 * the account active. A visit to the partner takes two requests: one begins the visit and hands
 * out its id, and YodleePostService later looks the visit up by that id and applies its finding.
 * The partner can also send the customer back to the deposits or the statement.
 */
import { testDeposits, type BankAccount, type PartnerFinding } from '../bank/bankAccounts';
import {
  checkFields,
  encoded,
  filled,
  id,
  is,
  like,
  nothing,
  number,
  optional,
  orNull,
  record,
  text,
  type Fields,
} from '../fields';
import { instance, residence } from '../knownIds';
import { signedIn, type Operation, type Operations } from '../operation';
import { Payload } from '../payload';
import { Refusal } from '../refusal';
import { findAccount, maskedNumber } from './accounts';
import { addressesOf } from './payment';

const MEGABYTE = 1024 * 1024;
/**
 * The number of wrong entries that disables an account: the first and second allow another try,
 * the third doesn't.
 */
const PATIENCE = 3;

/**
 * Describes the JSON inside kycDetails, not the request itself. The two numbered copies of the
 * account number may be null here, because which of them must be filled depends on the account;
 * the handler checks that.
 */
const statementFields: Fields = {
  login: encoded,
  custId: id,
  achacnId: filled,
  viewBankAcNonew: encoded,
  viewBankNamenew: filled,
  viewBankNicNamenew: optional(text),
  viewBankRotNonew: encoded,
  viewBankDatenew: like(/^\d{1,2}-[A-Z][a-z]{2}-\d{4}$/, '05-Mar-2024'),
  viewBankStatusnew: is('Statement Submission Pending'),
  viewBankAcNonew1: orNull(encoded),
  accountNo: nothing,
  yodMode: is('rejectFrmYodlee', 'notSupported'),
  viewBankAcNonew2: orNull(encoded),
};

const blankContext = record({ applicationId: is(''), oauthAccessCredentials: record({}) });

/** Three ways to prove who owns an account: test deposits, a statement, or the partner. */
export const accountProofOperations: Operations = {
  '/managemyaccounts/subDollarVerification': signedIn(
    {
      submitValue: is('validate', 'reregister'),
      achIdsub: number,
      login: encoded,
      custId: number,
      instId: number,
      mailSetupFlag: is('true'),
      credit1: orNull(filled),
      credit2: orNull(filled),
      bankNameVal: nothing,
      bankRefreshFlag: nothing,
      resCountryId: nothing,
      transferMode: nothing,
    },
    (payload, { customer }) => {
      // Searches the caller's own accounts, so an id that belongs to another customer is refused
      // like an unknown one.
      const account = findAccount(customer, payload.text('achIdsub'));
      if (payload.text('submitValue') === 'reregister') {
        account.status = 'Validate Your Account';
        // Without this reset, an account disabled at 3 would go to 4 on the next wrong entry and
        // be disabled again at once.
        account.wrongDeposits = 0;
        return { status: 'success' };
      }
      // The amounts may be null, so they are passed on as they came; checkDeposits converts them
      // to numbers.
      return checkDeposits(account, [payload.fields.credit1, payload.fields.credit2]);
    },
  ),

  '/managemyaccounts/verifyAccountStatement': signedIn(
    { kycDetails: filled },
    (payload, { customer }) => {
      // The details arrive as JSON text in one form field. The check made for the request covers
      // just that field, so the parsed content needs its own check before it is used.
      const details = new Payload({ ...JSON.parse(payload.text('kycDetails')) });
      checkFields(statementFields, details.fields);
      const account = findAccount(customer, details.text('achacnId'));
      // The service reads the number again, from a field that depends on the kind of account.
      const [mode, numberField, emptyField] = account.isWithPartner
        ? ['rejectFrmYodlee', 'viewBankAcNonew2', 'viewBankAcNonew1']
        : ['notSupported', 'viewBankAcNonew1', 'viewBankAcNonew2'];
      // The number has to appear twice, in the general field and in the one for this kind of
      // account, while the other one is null. For an account with the partner, viewBankAcNonew2
      // holds the number and viewBankAcNonew1 is null.
      const isOfAccount =
        details.decoded('viewBankAcNonew') === account.number &&
        details.decoded('viewBankRotNonew') === account.routingNumber &&
        details.text('yodMode') === mode &&
        details.decoded(numberField) === account.number &&
        details.fields[emptyField] === null;
      if (!isOfAccount) throw new Refusal(400, 'The statement is for another account.');
      const [file] = payload.files;
      // Looks at the first file. A missing or empty one fails, and 5,242,880 bytes is the largest
      // size that passes. The failure is a normal answer with a message for the customer, and the
      // account's status stays as it was.
      if (!file?.size || file.size > 5 * MEGABYTE) {
        return { displayaction: 'YODfailure', message: 'Please upload a file below 5 MB.' };
      }
      // A statement doesn't activate the account. The customer still has to enter the deposits
      // through subDollarVerification.
      account.status = 'Validate Your Account';
      return {
        displayaction: 'YODsuccess',
        message:
          'Thank you for uploading your bank account statement. We are paying two small deposits into your account.',
      };
    },
  ),

  '/managemyaccounts/YodleeNewAccBankstmtStatusService': signedIn(
    { tvoAchacId: id },
    (payload, { customer }) => {
      // Called for its refusal: an unknown id ends the request here, and the account itself isn't
      // needed.
      findAccount(customer, payload.text('tvoAchacId'));
      return { status: 'success' };
    },
  ),

  '/managemyaccounts/ActSimpleYodleeRedirectService': partnerVisit(
    { remAccountId: id, yodleeMode: nothing, custId: nothing },
    'remAccountId',
  ),

  '/managemyaccounts/ActYodleeVerifyCheckService': partnerVisit(
    { remAccountId: id },
    'remAccountId',
    ({ status, isWithPartner }) => {
      // The flag V also makes partnerVisit return without beginning a visit, so an active account
      // isn't sent to the partner again from here.
      if (status === 'Active') return { yodleeFlag: 'V' };
      return { yodleeFlag: isWithPartner ? '8' : 'N' };
    },
  ),

  '/managemyaccounts/addYodleeFlag': signedIn(
    { remAccountId: id, yodleeflag: is('true', 'false'), yodleemode: is('Y', 'N') },
    () => ({ status: 'success' }),
  ),

  '/moneytransfer/verifyBankDetails': partnerVisit(
    {
      abaRTNo: encoded,
      remBankName: is(''),
      achacnId: text,
      bankName: text,
      remBankNameOther: is(''),
      accntNo: encoded,
      accntType: is('1', '2'),
      accntNickName: filled,
      login: encoded,
      custId: id,
      reCountryId: residence,
      instanceId: instance,
      yodleemode: is('step4'),
      transferMode: nothing,
      currencyID: like(/^\d+$/, '458751'),
      yodleeFlag1: text,
      achFlag: is('false'),
    },
    'achacnId',
  ),

  '/moneytransfer/YodleePostService': signedIn(
    {
      custId: id,
      userContext: blankContext,
      transferAccId: id,
      accntNo: filled,
      achacnId: id,
      abaRtNo: like(/^\d{9}$/, '900000011'),
      remBankName: filled,
      resCountryId: text,
    },
    (payload, { bank, customer }) => {
      const account = findAccount(customer, payload.text('achacnId'));
      const visit = bank.partnerVisits.find(payload.text('transferAccId'));
      // Compares the account objects themselves, so a visit begun for another account of the same
      // customer doesn't count. An unknown visit id gives undefined, which fails the first
      // comparison and leads to the refusal.
      const isOfAccount =
        visit?.account === account &&
        payload.text('accntNo') === account.number &&
        payload.text('abaRtNo') === account.routingNumber &&
        payload.text('remBankName') === account.bank;
      if (!isOfAccount) throw new Refusal(400, 'The partner was asked about another account.');
      return {
        status: 'success',
        YodleeCustomer: 'newuser',
        AccountNo: account.number,
        achacnid: Number(account.id),
        MASKEDACCNO: maskedNumber(account),
        ...resultOf(account, visit.finding),
      };
    },
  ),
};

/**
 * Compares by position and as numbers: "0.10" equals 0.1, but the right amounts in the wrong order
 * fail. Text that isn't a number becomes NaN, which equals nothing. A wrong entry is counted on
 * the account, so the count lasts across requests until the customer registers the account again.
 */
function checkDeposits(account: BankAccount, typed: unknown[]) {
  if (typed.every((amount, index) => Number(amount) === Number(testDeposits[index]))) {
    account.status = 'Active';
    return { status: 'success', message: 'Your bank account has been validated.' };
  }
  account.wrongDeposits += 1;
  // With a patience of 3, counts 1 and 2 return here, and count 3 goes on to disable the account.
  if (account.wrongDeposits < PATIENCE) {
    return {
      status: 'fail',
      message: 'These amounts do not match the deposits. Please check them.',
    };
  }
  account.status = 'Account Disable- Incorrect Entry|Re-Register Account';
  return {
    status: 'fail',
    message: 'Your bank account has been disabled. Please register it again.',
  };
}

/** An operation that sends the customer to the verification partner, if it serves the bank. */
function partnerVisit(
  fields: Fields,
  accountField: string,
  check: (account: BankAccount) => { yodleeFlag?: string } = () => ({}),
): Operation {
  // Runs the check first, because its flag can end the request. The default check adds no flag, so
  // for those operations isWithPartner alone decides whether a visit begins.
  return signedIn(fields, (payload, { bank, customer, headers }) => {
    const account = findAccount(customer, payload.text(accountField));
    const answer = { status: 'success', ...check(account) };
    if (!account.isWithPartner || answer.yodleeFlag === 'V') return answer;
    const { here, homePage } = addressesOf(headers);
    // Browsers send their origin; the phone apps have none.
    const visit = bank.partnerVisits.begin(account, (id) =>
      headers.origin ? `${homePage}manage-my-account` : `${here}/thankYouPage?id=${id}`,
    );
    // The app needs transferAccId later: YodleePostService finds the visit by it and compares the
    // account number with the one sent here.
    return {
      ...answer,
      achacnid: Number(account.id),
      transferAccId: visit.id,
      accntNo: account.number,
      urlDetails: {
        baseUrl: `${here}/partner/page?id=${visit.id}`,
        rsession: 'local',
        token: visit.id,
        app: 'local',
        extraParams: '',
      },
    };
  });
}

/** Applies the partner's finding to the account, and returns where the customer goes next. */
function resultOf(account: BankAccount, finding?: PartnerFinding) {
  // Owner, stranger and unknown change the account's status; the other cases leave it alone, so
  // the customer can try again from the same state.
  switch (finding) {
    case 'owner':
      account.status = 'Active';
      return { findForward: 'success', yodleeFlag: 'success', verificationResponse: 'Success' };
    // The flags are the same as for the owner. The app can tell the two apart by
    // verificationResponse, and the account now waits for the test deposits.
    case 'stranger':
      account.status = 'Validate Your Account';
      return {
        findForward: 'success',
        yodleeFlag: 'success',
        verificationResponse: 'IAV account matching failed in account holder comparision',
      };
    case 'locked':
      return {
        findForward: 'iavFailure1',
        yodleeFlag: 'ExResp2Select',
        responsecode: 'yodlee407',
      };
    // The new status is the one that statementFields requires, so the customer can go on to upload
    // a statement.
    case 'unknown':
      account.status = 'Statement Submission Pending';
      return {
        findForward: 'iavFailure',
        yodleeFlag: 'DocUpload',
        verificationResponse: 'Statement needed',
      };
    // Also covers a visit that has no finding yet.
    default:
      return { findForward: 'iavFailure1', yodleeFlag: 'failure' };
  }
}
