/*
 * Runs transfers that need a one-time password, in four steps: send the code, verify it, check the
 * transfer, confirm it. The steps share one piece of state, the customer's transferCode, which
 * goes from undefined to 'sent' to 'entered' and back to undefined on confirmation. The two large
 * field tables describe what the check and the confirmation accept, and the handlers pass the
 * accepted values on to the shared transfer steps. Two of the paths already have an operation
 * elsewhere; it is copied here and given a variant, tied to the name of a landing record, that
 * leads to the handlers with a code.
 */
import type { Customer } from '../bank/customer';
import { transferNumbers } from '../bank/prices';
import {
  all,
  encoded,
  filled,
  type Form,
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
import {
  countryCurrency,
  instance,
  instanceText,
  residence,
  rupee,
  RUPEE_ID,
  sendingCurrency,
} from '../knownIds';
import { signedIn, type Operation, type Operations } from '../operation';
import { paymentOperations } from './payment';
import { sendMoneyOperations } from './sendMoney';
import { checkTransfer, confirmTransfer } from './transferSteps';

/**
 * Gives one rule to many fields, named in a single string. For example, each(id, 'beneficiaryId
 * deliveryMode') makes both fields follow id. The names are split at single spaces, so a double
 * space would add a field with an empty name.
 */
const each = (form: Form, names: string) => all(form, ...names.split(' '));
/**
 * Amounts that arrive as text: digits, with an optional fraction. '90' and '90.25' match, while
 * '90.', '.5' and '-1' do not.
 */
const numeric = like(/^\d+(\.\d+)?$/, '90.25');
/**
 * Only the shape is tested: one or two digits, a month with one capital and two small letters, and
 * a year of four digits. Both '5-Mar-2024' and '05-Mar-2024' match, but '5-MAR-2024' does not.
 */
const day = like(/^\d\d?-[A-Z][a-z]{2}-\d{4}$/, '5-Mar-2024');
/**
 * Used by the check alone. The confirmation has its own list, which also takes 'one', so a new
 * interval has to be added in both places.
 */
const recurrence = is('', 'daily', 'weekly', 'fifteenth', 'monthly');

/**
 * The part that the landing records of check and confirmation have in common. Fields whose form
 * differs stay out of it: l_transferAmt, for instance, is a number in the check but text with two
 * decimals in the confirmation. Each record spreads this first, so a field of the same name
 * written after it would replace the one from here.
 */
const price: Fields = {
  ...each(number, 'exchangeRatePromo commPromo oldExchangeRate l_fcyAmt l_lcyAmt l_fcyAmtWtChrgs'),
  ...each(number, 'l_lcyAmtWtChrgs l_remitamoutwithoutcommision l_remType'),
  ...each(number, 'l_serviceTax l_fccServiceTax l_commissionVal l_exchangeRt couponPaise'),
  l_ccyID: sendingCurrency,
  l_countryCcyID: countryCurrency,
  l_countryID: residence,
  l_prodID: id,
  ...each(filled, 'l_currCD l_country l_countryNew'),
  l_dualFlag: is(true, false),
};

/** The fields of the check that precedes a transfer with a one-time password. */
const check: Fields = {
  instId: instanceText,
  resCurrency: sendingCurrency,
  resCurrencyCode: filled,
  resCountryId: residence,
  ...each(id, 'beneficiaryId deliveryMode custId'),
  isRecurring: is('Y', 'N'),
  frequency: recurrence,
  isExpress: is('', 'NONE'),
  ...each(is('N'), 'prefRate fdFlag dupFlag regBene sendSms termsCondions'),
  ...each(numeric, 'commission noOfTime productId txnInrAmount cardRate'),
  noOfTimeType: is('number'),
  fromdatepicker1: text,
  todatepicker1: text,
  ...each(nothing, 'remiAccountDesc beneficiaryDesc regCntlDetList message custRefId purposeId'),
  chequeDate: nothing,
  receName: optional(text),
  transDate: day,
  convsrvtaxamt: is('0.0'),
  exchRate: number,
  ...each(encoded, 'emailId login'),
  disbCurrency: rupee,
  custType: is('INDIVIDUAL', 'BUSINESS'),
  ...each(
    is(''),
    'txnAmount txnFixedAmount purposeDesc prodCode remitAmount fcChargeAmount recNick',
  ),
  ...each(is(''), 'mobileNo receBankName receBankAccNo swiftCode clearingCode fixedInr remitid'),
  ...each(is(''), 'accInstDesc tenure special year month days desCurr branch corrBankName'),
  ...each(is(''), 'corrBankaccNumber corrBankAddress currCode countryCode prefRatePaise'),
  ...each(is(''), 'prefRateOffer rateApplBasis rateApplied diffRate transferAmount usdamount'),
  ...each(is(''), 'usdbeneAmount usdtransfertaxes usdtransferfees usdtransferamount'),
  ...each(is(''), 'usdbeneTotalAmount inrAmount inrTotalAmount usdTotalAmount receiverAdd'),
  ...each(is(''), 'bankInformation bankNameVar bankBranchDesc bankAccNum msgToRecipient'),
  ...each(is(''), 'subPurposeDesc subPurposeText rejectReason trackNo estiDays remAccountNumber'),
  ...each(is(''), 'remBankName redirecturl srvFlag serv_time charge beneName beneAddr1 beneAddr2'),
  ...each(is(''), 'beneCity beneZipCode beneMobile beneState var_beneId userType'),
  regBeneficiary: record({
    ...each(nothing, 'mstrRegBeneCode mdtMakerStamp'),
    mlngBenePin: is(''),
  }),
  acRemittance: record({
    mlngAchAcnId: orNull(number),
    mintTVOAccType: is(1),
    mblnRecType: is(false),
    mintRecFreq: is(1),
    ...each(nothing, 'mintNoOfReq mintFileStatus tvotxntype mlngRemitId'),
  }),
  landingInfoBeanDto: record({
    ...price,
    checkPromo: filled,
    ...each(nothing, 'promoCode custId fname lname mobileccode mobile email couponComm cardID'),
    prefRateFlag: orNull(text),
    l_transferAmt: number,
  }),
  product: record({
    mbdCustRate: is(48),
    mintStatus: is(1),
    ...each(is(false), 'mblnInrFlag mblnMatchedFlag'),
    ...each(is(0), 'mbdAgencyChg mintFileStatus benecharge'),
    channel: is('W', 'M'),
    customerType: is('null'),
    ...each(nothing, 'mobjPmd PrefRateFlag sourceDescription SplRateFlag promoCode'),
  }),
};

/** The fields of the confirmation of a transfer with a one-time password. */
const confirmation: Fields = {
  instId: instance,
  ...each(id, 'beneficiaryId deliveryMode'),
  ...each(encoded, 'emailId login'),
  ...each(residence, 'resCountryId lCountry'),
  ...each(filled, 'custId resCurrencyCode sessionId uname'),
  landingInfoBeanObj: record({
    ...price,
    checkPromo: text,
    promoCode: is(''),
    prefRateFlag: is('Y', 'N'),
    l_transferAmt: like(/^\d+\.\d\d$/, '1000.00'),
    cardID: is(transferNumbers.rateCard),
  }),
  ...each(optional(text), 'sourceDescription subPurposeDesc receName'),
  ...each(text, 'sourceFundText fromdatepickerPopup5 rateApplBasis promoCode'),
  ...each(is('N'), 'sendSms regBene'),
  ...each(is('Y', 'N'), 'prefRateFlag fixedInr isRecurring'),
  prefRatePaise: numeric,
  msgToRecipient: is(' '),
  ...each(number, 'purposeId purposeId2 purposeId3 commission inrAmountStep6 beneAmount lRemType'),
  radio1Popup5: is('', '1', '2'),
  radio2Popup5: is('', 'Residential', 'Commercial'),
  ...each(is('INDIVIDUAL', 'BUSINESS'), 'custtype tvotxntyp'),
  familyMaintainPurposeId: is('1508212737'),
  familyFrndGiftsPurposeId: is('1840840707'),
  donationsPrivatePurposeId: is('1551400961'),
  donationsGovtPurposeId: is('1916862466'),
  isOrlo: is('', null),
  tvoAccType: orNull(number),
  checkPromo: text,
  ...each(numeric, 'lProdId lFccServiceTax lServiceTax txnInrAmount cardRate exchangeRateStep6'),
  ...each(numeric, 'currency'),
  disbCurrency: is(RUPEE_ID),
  frequency: is('', 'one', 'daily', 'weekly', 'fifteenth', 'monthly'),
  noOfTime: id,
  ...each(is('0.0'), 'convsrvtaxamt convSeTaxStep6'),
  ...each(filled, 'tvoribBeneid tvoRibID'),
  ...each(nothing, 'merchantTxnToken tvoCustId transactionId'),
  ...each(day, 'transDate actDate'),
  compRemit: is('NO'),
  commissionStep6: like(/^\d+(\.\d+)? USD$/, '5 USD'),
  custRate: is(0),
  trackNo: is('0'),
  noOfReq: is('1', '2', '3', '4'),
  channel: is('Ruveru2020_W', 'Ruveru2020_Android', 'Ruveru2020_iOS'),
  product: record({
    mlngStatusId: is(1001, 1205, 1131),
    remtype: number,
    diffRate: orNull(number),
  }),
  ...each(is(''), 'custRefId ieCode subPurposeText ORLO remAccountNumber clientIp consumerNo'),
  ...each(is(''), 'regCntlDetList ribChannel remiAccountDesc beneficiaryDesc txnFixedAmount'),
  ...each(is(''), 'remitAmount prefRate1Condition remeAcIdToSixStep policyNo custRegBeneRefId'),
  ...each(is(''), 'lProdID policyOnlineInquiryResponse policyInquiryReq senderAccNum'),
  ...each(is(''), 'senderBankName bankAccNum bankNameVar estiDays clearingCode corrBankaccNumber'),
  ...each(is(''), 'corrBankName swiftCode beneName location beneType payonrefno'),
};

/**
 * Sent both when a code is requested and when it is entered; each of the two requests adds its own
 * fields to these.
 */
const codeOwner = { sessionId: filled, userId: encoded, regflag: is('Step5OTP') };

/**
 * Leaves transferCode as it is, so a customer can repeat the check, perhaps with another amount,
 * before confirming with the same code.
 */
const checkWithCode: Operation = signedIn(check, (payload, { bank, customer }) => {
  // The state 'sent' is not enough: the code must also have been verified. The constant
  // codeMissing is declared further down, which works because this body runs only when a request
  // arrives, after the module has loaded.
  if (customer.transferCode !== 'entered') return codeMissing;
  const bean = payload.record('landingInfoBeanDto').fields;
  return checkTransfer(bank, customer, payload.text('beneficiaryId'), bean);
});

/**
 * The only step that uses up the code. It tests the state again instead of relying on the check,
 * because a client can send the confirmation on its own.
 */
const confirmWithCode: Operation = signedIn(confirmation, (payload, { bank, customer }) => {
  if (customer.transferCode !== 'entered') return codeMissing;
  // Cleared before the transfer is attempted, so the code is spent whatever confirmTransfer
  // answers. Moving this line below the return would leave the state at 'entered' and let one code
  // confirm several transfers.
  customer.transferCode = undefined;
  // The confirmation's field names are translated here to those of the shared step: beneficiaryId
  // becomes recipientId, and txnInrAmount becomes received. The form declares purposeId as a
  // number, but it is read through text like the others.
  return confirmTransfer(bank, customer, {
    bean: payload.record('landingInfoBeanObj').fields,
    recipientId: payload.text('beneficiaryId'),
    received: payload.text('txnInrAmount'),
    purposeId: payload.text('purposeId'),
    payment: 'Quickwire',
  });
});

/**
 * Shared by check and confirmation, and returned as an ordinary answer, not thrown.
 */
const codeMissing = { status: 'fail', message: 'Please enter your one-time password first.' };

/**
 * The caller compares the code and passes only the outcome, so this function decides nothing but
 * the change of state.
 */
const enterCode = (customer: Customer, isRight: boolean) => {
  // Even the right code fails if none was sent, or if a confirmation has since cleared the state.
  // A wrong code changes nothing, so the customer can try again. Once the state is 'entered',
  // sending the right code again succeeds too.
  if (!customer.transferCode || !isRight) return { status: 'fail', message: 'OTP not verified' };
  customer.transferCode = 'entered';
  return { status: 'success' };
};

/** Transfers that are confirmed with a one-time password, which is valid for one of them. */
export const codePaymentOperations: Operations = {
  '/moneytransfer/SendOTPOthersStep5': signedIn(
    { ...codeOwner, custName: filled, email: is('') },
    (_payload, { customer }) => {
      // Requesting another code also takes the state back from 'entered' to 'sent', so the
      // customer has to verify again before going on.
      customer.transferCode = 'sent';
      return { status: 'success' };
    },
  ),

  '/moneytransfer/VerifyOTPOthersSte5': signedIn(
    { ...codeOwner, otp: encoded },
    (payload, { bank, customer }) =>
      enterCode(customer, payload.decoded('otp') === bank.oneTimePassword),
  ),

  '/signup/confirmRecurringTransaction': checkWithCode,

  '/signup/confirmOnetimeTransaction': {
    ...sendMoneyOperations['/signup/confirmOnetimeTransaction'],
    variant: { field: 'landingInfoBeanDto', operation: checkWithCode },
  },

  '/signup/confirmTransaction': {
    ...paymentOperations['/signup/confirmTransaction'],
    variant: { field: 'landingInfoBeanObj', operation: confirmWithCode },
  },
};
