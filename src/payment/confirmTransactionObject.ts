/*
 * Merges the choices from the app's context, the price on display and the answer to the service's
 * check into one request body. The check has to come first, because the delivery mode, several
 * amounts and most of the product's details are copied from its answer. The price in
 * `landingInfoBean` comes from the displayed bean instead. The builder only assembles values and
 * leaves sending to its caller, but it reads the clock for `actDate`, so the result depends on the
 * day of the call.
 */
import type { AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import { channel, getDisbCurrency } from '#/core/serviceIds';
import { priceFields, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import {
  recipientId,
  type PreTransactionAnswer,
} from '#/sendmoney/details/transactionDetailsRequests';
import { gainOf } from '#/sendmoney/home/benefits';
import { getParsedDate } from '#/ui/dateFormat';
import type { Gateway } from './payments';

/** What the payment step knows about a transfer when confirming it. */
export interface TransferToConfirm {
  /**
   * Besides the ids, it supplies the currency that `priceOf` uses when the bean has none.
   */
  sender: Customer;
  /** Holds the choices made in the earlier steps. */
  context: AppContextValue;
  /** The price that the customer has seen. */
  bean: LandingInfoBean;
  /** The response to the service's check of the transfer. */
  checked: PreTransactionAnswer;
  /** The gateway chosen last, even if the customer then pays by hand. */
  gateway?: Gateway;
}

/**
 * Follows the builder's return value, so a change to its fields shows up wherever this type is
 * used.
 */
export type ConfirmTransactionRequest = ReturnType<typeof confirmTransactionObject>;

/** Fields that the service expects, but for which the app has no value. */
const empty = (...names: string[]) => Object.fromEntries(names.map((name) => [name, '']));

/** Builds the request that registers a one-time transfer, paid through a gateway or by hand. */
export const confirmTransactionObject = (transfer: TransferToConfirm) => {
  // Amounts come from two places: `txnInrAmount` and `inrAmountStep6` from the check, those in
  // `landingInfoBean` from the bean. An undefined purpose stays undefined, since `String` would
  // turn it into the text 'undefined'. A missing gateway, on the other hand, becomes null.
  const { sender, context, bean, checked, gateway } = transfer;
  // One tick fills two fields in different words, 'Yes' and 'Accepted'; without it, both are null.
  // The two radio answers are sent in either case.
  const hasDeclared = Boolean(context.isCheckedSecondTermsAndCondtions);
  return {
    instId: sender.instId,
    mailSetupFlag: true,
    custId: sender.custId,
    resCurrencyCode: sender.currency,
    resCountryId: sender.resCountryId,
    paymentName: gateway ?? null,
    landingInfoBean: priceOf(transfer),
    login: encodeBase64(sender.userId),
    sendSms: 'N',
    purposeDesc: context.purposeId === undefined ? undefined : String(context.purposeId),
    remiAccId: null,
    remAccountNumber: null,
    remBankName: '',
    checkPromo: 'CATEGORYRESET',
    prefRateFlag: betterRateIn(context) ? 'Y' : 'N',
    prefRateAmt: gainOf(context.promoCodeData, bean),
    rateApplBasis: null,
    receName: checked.receName,
    beneficiaryId: recipientId(context.selectedRecipientAccount?.BENEID),
    ...empty('lProdId', 'lFccServiceTax', 'lServiceTax'),
    disbCurrency: String(getDisbCurrency()),
    remiAccountId: null,
    // Without a declaration, the second choice counts for both questions.
    radio1Popup5: context.selectedRadioBtnState === 0 ? 1 : 2,
    radio2Popup5: context.selectedRemittance === 0 ? 'Residential' : 'Commercial',
    agreeTermsPopup2: hasDeclared ? 'Yes' : null,
    agreeTermsPopup3: hasDeclared ? 'Accepted' : null,
    deliveryMode: checked.deliveryMode,
    fixedInr: 'N',
    lRemType: '',
    regBene: 'N',
    ...empty('clientIp', 'consumerNo', 'regCntlDetList'),
    isRecurring: 'N',
    txnInrAmount: checked.txnInrAmount,
    compRemit: 'NO',
    frequency: 'one',
    noOfTime: '0',
    convsrvtaxamt: '',
    tvoribBeneid: 'null',
    tvoRibID: 'null',
    cardRate: checked.cardRate,
    baseCardRateId: checked.baseCardRateId,
    ribChannel: null,
    merchantTxnToken: null,
    ...empty('remiAccountDesc', 'beneficiaryDesc', 'txnFixedAmount', 'commission'),
    transDate: checked.transDate,
    ...empty('remitAmount', 'prefRate1Condition', 'remeAcIdToSixStep', 'promoCode', 'policyNo'),
    ...empty('custRegBeneRefId', 'lProdID', 'policyOnlineInquiryResponse', 'policyInquiryReq'),
    ...empty('senderAccNum', 'senderBankName', 'bankAccNum', 'bankNameVar'),
    inrAmountStep6: checked.inrAmountStep6,
    ...empty('commissionStep6', 'exchangeRateStep6', 'convSeTaxStep6', 'estiDays', 'clearingCode'),
    ...empty('corrBankaccNumber', 'corrBankName', 'swiftCode'),
    actDate: getParsedDate(new Date()),
    ...empty('beneName', 'location', 'trackNo'),
    tvoCustId: sender.custId,
    transactionId: null,
    payonrefno: '',
    baseRateId: checked.baseRateId,
    paymentCheck: 'paymentEnable',
    product: productOf(transfer),
    channel,
  };
};

/**
 * Returns the benefit only if it's of the kind 'betterRate', which also lets the compiler accept
 * the use of `couponPaise`. Other kinds and no benefit give undefined, which leads to
 * `prefRateFlag` 'N' and a coupon of '0.00'. `gainOf`, by contrast, receives the benefit whatever
 * its kind.
 */
const betterRateIn = ({ promoCodeData: benefit }: AppContextValue) =>
  benefit?.kind === 'betterRate' ? benefit : undefined;

/**
 * The order matters: `l_currCD` and `couponPaise` follow `priceFields`, so their fallbacks win
 * over anything the spread brings. The fallbacks use `||`, so an empty text is replaced as well as
 * a missing value: a bean with an empty currency gets the sender's.
 */
const priceOf = ({ sender, bean, context }: TransferToConfirm) => ({
  categoryMsg: bean.categoryMsg,
  categoryRate: bean.categoryRate || '0.00',
  checkPromo: null,
  promoCode: bean.promoCode,
  exchangeRatePromo: bean.exchangeRatePromo,
  commPromo: bean.commPromo,
  oldExchangeRate: bean.oldExchangeRate,
  ...priceFields(bean),
  l_currCD: bean.l_currCD || sender.currency,
  couponPaise: betterRateIn(context)?.couponPaise || '0.00',
});

/**
 * Mostly renames what the check has returned: `statusId` becomes `mlngStatusId`, for example. The
 * amount and the commission stand directly in the answer, the currency in its `landingInfoBean`,
 * and the two ids of instance and customer come from the sender. The answer's nested objects are
 * optional; without them, the fields copied from them are undefined, and the rest of the request
 * is still built. The remittance type is fixed at 2 here, while `lRemType` in the outer object
 * stays empty.
 */
const productOf = ({ sender, checked }: TransferToConfirm) => ({
  mlngStatusId: checked.product?.statusId,
  convsrvtaxamt: checked.product?.convsrvtaxamt,
  dualCurrencyFlag: 'N',
  mbdAgencyChg: 0,
  mbdAmount: checked.remitAmount,
  mbdCommision: checked.commission,
  mbdCustRate: 0,
  mblnInrFlag: false,
  mblnMatchedFlag: false,
  mintFileStatus: 0,
  mintProductId: checked.product?.productId,
  mintStatus: 1,
  mlngBeneId: checked.product?.beneId,
  mlngCountryCcyId: checked.product?.countryCcyId,
  mlngCurrId: checked.landingInfoBean?.l_ccyID,
  mlngDestCurrency: checked.product?.destCurrency,
  mlngInstanceId: sender.instId,
  mlngTVOCustId: sender.custId,
  mlngRemitterCountryId: checked.product?.remitterCountryId,
  mRemAccountNumber: checked.product?.remAccountNumber,
  mRemBankName: checked.product?.remBankName,
  mRemBankNameSortNumber: checked.product?.remBankSortNumber,
  mRemitAccDetId: checked.product?.remitAccDetId,
  promoCode: '',
  remtype: 2,
  benecharge: 0,
});
