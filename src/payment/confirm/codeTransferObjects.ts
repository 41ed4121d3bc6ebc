/*
 * Turns a stored transfer into two request bodies: one for the service's check and one that
 * registers the transfer. The second needs the answer to the first, from which it takes the
 * product, the card and, for express transfers, the bank's codes. Both read the schedule from the
 * same page parameters and share `priceOf`, but they often want the same fact in another form,
 * such as text instead of a number. Nothing is sent or stored here; `confirmByCode` posts the
 * check, compares the prices and only then builds the confirmation. Apart from their arguments,
 * the results depend on today's date and, in the check, on the platform.
 */
import { Platform } from 'react-native';
import { twoDecimals } from '#/core/amounts';
import { channel } from '#/core/serviceIds';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import type { PreTransactionAnswer } from '#/sendmoney/details/transactionDetailsRequests';
import { getParsedDate } from '#/ui/dateFormat';
import { readSchedule } from './codeSchedule';
import type { OtpTransfer } from './codeTransfer';

/** Gives all the named fields one value. The service expects them, in this order. */
const all = <Value>(value: Value, names: string): Record<string, Value> =>
  Object.fromEntries(names.split(' ').map((name) => [name, value]));

/** Leaves missing values undefined, so that the request omits them. */
const textOf = (value?: number | string) => (value === undefined ? undefined : String(value));

/** The payment step stores the fee as a string. */
const feeOf = ({ commissionVal: fee }: OtpTransfer['snapshot']) =>
  fee === undefined ? undefined : Number(fee);

/**
 * Reads the leading digits as a number, so '3' becomes 3. A missing value turns into the text
 * 'undefined', which has no digits, and so gives null; 0 gives null as well.
 */
const idOf = (value?: number | string) => parseInt(String(value), 10) || null;

/** The service wants the day without a leading zero here. */
const today = () => getParsedDate(new Date()).replace(/^0/, '');

/**
 * Takes only a real boolean, so callers have to compare or convert first.
 */
const flag = (isSet: boolean) => (isSet ? 'Y' : 'N');

/**
 * Builds the service's check of a transfer whose one-time password was right. The app doesn't know
 * the customer's own account, so its fields are empty or left out, here and in the confirmation.
 */
export function codeCheckObject(transfer: OtpTransfer) {
  // The snapshot is the price as the customer has seen it, stored on the device. Its numbers may
  // be kept as text, which is why several fields below convert them.
  const { sender, snapshot: price, chosen, promoDetail } = transfer;
  // The check counts differently from the confirmation: weekly from 5 to 26 March, `checkedCount`
  // is '21', the days between the dates, not the number of transfers. A transfer for a later day
  // is not recurring here, which matches `checkTransfer`: it posts such a transfer to the address
  // for one-time transfers. Its end date is sent as the text 'null'.
  const schedule = readSchedule(chosen);
  // Upper case comes before the encoding, as in `verifyTransferCode`; 'Anna' is encoded as 'ANNA'.
  // The result fills both `emailId` and `login`.
  const login = encodeBase64(sender.userId?.toUpperCase());
  return {
    instId: textOf(sender.instId),
    resCurrency: price.currencyId,
    resCountryId: sender.resCountryId,
    isRecurring: flag(schedule.isRecurring),
    frequency: schedule.word,
    beneficiaryId: transfer.recipientId,
    isExpress: schedule.hasFrequency ? 'NONE' : '',
    ...all('N', 'prefRate fdFlag dupFlag'),
    commission: textOf(price.commissionVal),
    noOfTime: schedule.checkedCount,
    noOfTimeType: 'number',
    regBene: 'N',
    fromdatepicker1: schedule.isRecurring || schedule.isLater ? schedule.start : '',
    productId: textOf(price.productId),
    deliveryMode: transfer.deliveryMode,
    ...all(null, 'remiAccountDesc beneficiaryDesc'),
    txnAmount: '',
    txnInrAmount: textOf(price.receiverAmtWithoutCharge),
    ...all('', 'txnFixedAmount purposeDesc'),
    cardRate: textOf(price.oldExchangeRate),
    ...all('', 'prodCode remitAmount fcChargeAmount'),
    receName: chosen.response?.receName,
    ...all('', 'recNick mobileNo receBankName receBankAccNo swiftCode clearingCode'),
    transDate: today(),
    fixedInr: '',
    todatepicker1: schedule.isLater ? 'null' : schedule.end,
    sendSms: 'N',
    ...all('', 'remitid accInstDesc tenure special year month days desCurr branch corrBankName'),
    ...all('', 'corrBankaccNumber corrBankAddress'),
    regCntlDetList: null,
    convsrvtaxamt: '0.0',
    ...all('', 'currCode countryCode'),
    ...all(null, 'message custRefId'),
    ...all('', 'prefRatePaise prefRateOffer rateApplBasis rateApplied diffRate transferAmount'),
    exchRate: price.oldExchangeRate,
    ...all('', 'usdamount usdbeneAmount usdtransfertaxes usdtransferfees usdtransferamount'),
    ...all('', 'usdbeneTotalAmount inrAmount inrTotalAmount usdTotalAmount receiverAdd'),
    ...all('', 'bankInformation bankNameVar bankBranchDesc bankAccNum msgToRecipient'),
    termsCondions: 'N',
    purposeId: null,
    ...all('', 'subPurposeDesc subPurposeText rejectReason trackNo estiDays remAccountNumber'),
    ...all('', 'remBankName redirecturl srvFlag serv_time charge beneName beneAddr1 beneAddr2'),
    ...all('', 'beneCity beneZipCode beneMobile beneState'),
    custId: sender.custId,
    emailId: login,
    var_beneId: '',
    login,
    userType: '',
    disbCurrency: sender.disbCurrency,
    resCurrencyCode: price.currencyode,
    chequeDate: null,
    custType: transfer.custType,
    regBeneficiary: { ...all(null, recipientFields), mlngBenePin: '' },
    acRemittance: {
      mlngAchAcnId: null,
      mstrRoutingNo: transfer.routingNumber,
      mintTVOAccType: 1,
      mblnRecType: false,
      mintNoOfReq: null,
      mintRecFreq: 1,
      ...all(null, 'mintFileStatus tvotxntype mlngRemitId'),
    },
    landingInfoBeanDto: {
      checkPromo: transfer.promoCode || 'CATEGORYRESET',
      exchangeRatePromo: price.exchangeRatePromoVal,
      commPromo: price.promoCode,
      oldExchangeRate: price.oldExchangeRate,
      ...all(null, 'promoCode custId fname lname mobileccode mobile email'),
      prefRateFlag: promoDetail && schedule.hasFrequency ? promoDetail.prefRateAppFlag : null,
      couponComm: null,
      ...priceOf(transfer),
      cardID: null,
    },
    product: {
      ...all(null, productFields),
      mbdCustRate: 48,
      mintStatus: 1,
      ...all(false, 'mblnInrFlag mblnMatchedFlag'),
      ...all(0, 'mbdAgencyChg mintFileStatus benecharge'),
      channel: Platform.OS === 'web' ? 'W' : 'M',
      customerType: 'null',
    },
  };
}

/**
 * Names the fields of `regBeneficiary` that are sent as null. The space at the end of a line
 * separates its last name from the first of the next line; without it, the two would merge into
 * one field. `mlngBenePin` is listed although it's then set to an empty text, because setting an
 * existing key keeps its place in the order.
 */
const recipientFields =
  'mstrRegBeneCode mstrEmailId mstrPurpose mstrAboutUs mstrAddress mchrInAcFlag mchrFcyAcFlag ' +
  'mlngInDeliveryModeId mlngFnDeliveryModeId mlngRegBeneCatgId mobjRegControl mlngBeneId ' +
  'mstrBeneName mstrCity mlngBenePin mlngStateId mlngVersion msetAcDisb msetDDDisb msetSeftDisb ' +
  'msetVisaDisb msetPayoutDisb mstrPurCode mstrCpRejectReason mstrCityId mstrBranchId mintStatus ' +
  'mdtTimeStamp mstrMaker mdtMakerStamp';

/**
 * Names the fields of the check's `product`, null at first. `codeCheckObject` spreads them before
 * it sets the few with a value, such as `mbdCustRate` and `channel`; the other way round, the
 * nulls would overwrite those values. The names of these few stay in the list to hold their
 * position. As above, single spaces must separate the names, also across the line ends.
 */
const productFields =
  'mbdCustRate mintStatus mobjPmd payonrefno payondatetime mlngTransactionId mstrTrackNo mbdAmount ' +
  'mRemBankName mRemBankSortNumber mRemAccountNumber mRemitAccDetId mlngCurrId mlngCountryId ' +
  'mintProductId mintMatchedStatus mlngPurposeCode subPurposeDesc mlngTVOCustId mlngCountryCcyId ' +
  'mstrInstToBank mlngAccInstId mintDepositPeriod mlngDestCurrency mblnInrFlag mbdInrAmount ' +
  'mlngStatusId mlngAchFileId mlngRefTrackNo mdtReturnDate mlngRejectId mstrCBBPCComment ' +
  'mdtCancelDate mbdCommision mbdCommRealised diffRate mbdExchIncome mbdRevDealAmount ' +
  'mbdRetCharge mblnMatchedFlag mdtActDate mdtLikelyprocessdate mintSgFlag sgCurrency sgCharge ' +
  'servTime mdtLikelyRbiprocessdate mlngVersion mstrMaker mstrChecker mdtMakerStamp ' +
  'mdtCheckerStamp mdtUpdateStamp mbdAgencyChg mstrBranch mlngDisbCode mlngBankId mintINRPercent ' +
  'mstrINRAccNo mintFileStatus mchrEmailFlag mlngBeneId mlngRemitterCountryId mstrHoldFlag ' +
  'mstrExceProsFlag mlngRegBeneRefId mstrTxnRefNo mstrYyyyFd mstrMmFd mstrDdFd ipAddr exchrate ' +
  'benecharge cardId beneAmount remtype dealNo limitId smsAlert mobile mlngInstanceId benePrefId ' +
  'mailerHoldReason holdRejDate remMaker benEexpFlag tvotxntype channel PrefRateFlag mChannel ' +
  'deviceId compareRemit msgToRecipient dualCurrencyFlag pelicanStatus peliholdmailFlag ' +
  'sourceDescription customerType fromdatepickerPopup5 radio1Popup5 radio2Popup5 convsrvtaxamt ' +
  'orloPolicyNo orloChannel SplRateFlag promoCode';

/**
 * Translates the snapshot's names into those of the service, for both requests. For a transfer of
 * 1000 with a fee of 5 at a rate of 90, `l_fcyAmt` is 1000, `l_fcyAmtWtChrgs` and `l_transferAmt`
 * are 1005 and `l_lcyAmt` is 90000. The confirmation spreads these fields first and then replaces
 * `l_lcyAmt`, `l_transferAmt` and `l_prodID`, so its own values must stay below the spread. The
 * fee goes through `feeOf`, so that a missing one stays undefined instead of becoming NaN.
 */
const priceOf = ({ sender, snapshot: price }: OtpTransfer) => ({
  l_fcyAmt: price.landingBeanObj?.l_fcyAmt,
  l_lcyAmt: price.receiverAmtWithoutCharge,
  l_fcyAmtWtChrgs: price.senderAmt,
  l_lcyAmtWtChrgs: price.receiverAmt,
  l_countryID: sender.resCountryId,
  l_currCD: price.currencyode,
  l_transferAmt: price.senderAmt,
  l_remitamoutwithoutcommision: price.remWithoutComm,
  l_country: textOf(sender.resCountryId),
  l_countryNew: price.countryName,
  l_ccyID: price.currencyId,
  l_countryCcyID: price.countryCcyId,
  l_remType: price.remType,
  l_prodID: price.productId,
  l_dualFlag: price.dualFlag,
  l_serviceTax: price.serviceTax,
  l_fccServiceTax: price.fccServiceTax,
  l_commissionVal: feeOf(price),
  l_exchangeRt: price.exchangeRate,
  couponPaise: price.couponPaiseVal,
});

/**
 * Kept as text, because the product's id is converted to text before the comparison. The answer
 * may hold 100013 as a number or as a string, and both match.
 */
const EXPRESS = '100013';
/**
 * The status to register a transfer with, by product. Products without an entry, such as 100005,
 * get 1131 in `codeConfirmObject`; `undefined` in the type makes the compiler insist on such a
 * fallback.
 */
const statusIds: Record<string, number | undefined> = { '100002': 1001, [EXPRESS]: 1205 };

/**
 * Derived from the builder, so a field added or renamed there changes this type too.
 */
export type CodeConfirmRequest = ReturnType<typeof codeConfirmObject>;

/** Builds the request that registers a transfer after the check with `codeCheckObject`. */
export function codeConfirmObject(transfer: OtpTransfer, checked: PreTransactionAnswer) {
  // The promo and the declaration are optional. Without a declaration, its three answers are sent
  // as empty texts, except that a later transfer puts its start date into `fromdatepickerPopup5`.
  const { sender, snapshot: price, chosen, promoDetail, declaration } = transfer;
  const schedule = readSchedule(chosen);
  // Either of the two makes the transfer recurring for this request, unlike in the check. A later
  // transfer has the frequency 'one', and both kinds take `actDate` from the schedule's start. A
  // transfer sent now uses today's date instead.
  const { isRecurring, isLater } = schedule;
  // Keeps the case of the user id, so for 'Anna' this differs from the login in the check.
  const login = encodeBase64(sender.userId);
  const resCountryId = textOf(sender.resCountryId);
  // Goes into up to three fields. For the purpose '3', `purposeId` is 3, `purposeId2` is 3 only
  // for a business and `purposeId3` is 3 only for an express transfer; otherwise these two are 0.
  const purposeId = idOf(transfer.purposeId);
  // The product in the check's answer decides from here on, not the one in the stored price that
  // the check was sent with.
  const productId = textOf(checked.productId);
  // Holds the whole answer for an express transfer, so it serves both as the condition and as the
  // source of the clearing code, the account number and the SWIFT code. For other products these
  // are sent empty, even if the answer has them.
  const express = productId === EXPRESS ? checked : undefined;
  // Sent as text in `txnInrAmount` and as a number in `inrAmountStep6`. `beneAmount` falls back to
  // `receiverAmt` if this is 0 or not a number.
  const received = Number(price.receiverAmtWithoutCharge);
  // Also decides about `diffRate` at the end of the request: the stored difference is sent only
  // for 'CATEGORY', and null otherwise. The default applies when there is no promo at all, not
  // when a promo lacks this field.
  const checkPromo = promoDetail ? promoDetail.checkPromo : 'CATEGORYRESET';
  // Is 'Y' or 'N' here, even without a promo. The check passes on the promo's own value instead,
  // or null without a promo or a frequency.
  const prefRateFlag = flag(promoDetail?.prefRateAppFlag === 'Y');
  // The accepted amount itself isn't sent; it only shows that the transfer answers a request. Then
  // `tvoribBeneid` is the recipient's id without its first character, so 'P12' gives '12', and
  // `tvoRibID` is the stored request. Otherwise both are the text 'null', even if the device still
  // stores a request's id.
  const answersRequest = Boolean(chosen.acceptReqAmount);
  return {
    instId: sender.instId,
    emailId: login,
    custId: textOf(sender.custId),
    resCurrencyCode: price.currencyode,
    resCountryId,
    landingInfoBeanObj: {
      checkPromo,
      promoCode: '',
      exchangeRatePromo: price.exchangeRatePromoVal,
      commPromo: price.promoCode,
      oldExchangeRate: price.oldExchangeRate,
      prefRateFlag,
      ...priceOf(transfer),
      l_lcyAmt: received,
      l_transferAmt: twoDecimals(
        Number(price.landingBeanObj?.l_fcyAmt) + Number(price.commissionVal),
      ),
      l_prodID: checked.productId,
      cardID: checked.cardId,
    },
    login,
    sessionId: textOf(sender.sessionId),
    sourceDescription: chosen.selectedSourceOfFunds?.value,
    sourceFundText: chosen.sourceOfFundText ?? '',
    sendSms: 'N',
    custRefId: '',
    prefRatePaise: promoDetail?.prefRateFlag ?? '0',
    msgToRecipient: ' ',
    purposeId,
    purposeId2: transfer.custType === 'BUSINESS' ? purposeId : 0,
    purposeId3: express ? purposeId : 0,
    fromdatepickerPopup5: isLater ? schedule.start : (declaration?.getFromdatepickerPopup5 ?? ''),
    radio1Popup5: declaration?.getRadio1Popup5 ?? '',
    radio2Popup5: declaration?.getRadio2Popup5 ?? '',
    custtype: transfer.custType,
    tvotxntyp: transfer.custType,
    ieCode: '',
    familyMaintainPurposeId: '1508212737',
    familyFrndGiftsPurposeId: '1840840707',
    donationsPrivatePurposeId: '1551400961',
    donationsGovtPurposeId: '1916862466',
    subPurposeDesc: chosen.selectedSubPurposeCode?.USSUBPURPOSEDESC,
    subPurposeText: '',
    isOrlo: isRecurring ? null : '',
    ...all('', 'ORLO remAccountNumber'),
    routingNo: transfer.routingNumber,
    tvoAccType: null,
    lCountry: resCountryId,
    checkPromo,
    prefRateFlag,
    rateApplBasis: promoDetail?.rateApplBasis ?? '',
    receName: chosen.response?.receName,
    beneficiaryId: transfer.recipientId,
    lProdId: productId,
    lFccServiceTax: textOf(price.fccServiceTax),
    lServiceTax: textOf(price.serviceTax),
    disbCurrency: textOf(sender.disbCurrency),
    uname: sender.name,
    deliveryMode: transfer.deliveryMode,
    fixedInr: flag(String(price.remType) === '2'),
    lRemType: price.remType,
    regBene: 'N',
    ...all('', 'clientIp consumerNo regCntlDetList'),
    isRecurring: flag(isRecurring || isLater),
    txnInrAmount: String(received),
    frequency: isLater ? 'one' : schedule.word,
    noOfTime: schedule.confirmedCount,
    convsrvtaxamt: '0.0',
    tvoribBeneid: answersRequest ? String(transfer.recipientId).slice(1) : 'null',
    tvoRibID: answersRequest ? transfer.requestId : 'null',
    cardRate: textOf(price.oldExchangeRate),
    ribChannel: '',
    merchantTxnToken: null,
    ...all('', 'remiAccountDesc beneficiaryDesc txnFixedAmount'),
    commission: feeOf(price),
    transDate: today(),
    ...all('', 'remitAmount prefRate1Condition remeAcIdToSixStep'),
    promoCode: transfer.promoCode ?? '',
    compRemit: 'NO',
    ...all('', 'policyNo custRegBeneRefId lProdID policyOnlineInquiryResponse policyInquiryReq'),
    ...all('', 'senderAccNum senderBankName bankAccNum bankNameVar'),
    inrAmountStep6: received,
    commissionStep6: `${Number(price.commissionVal)} USD`,
    exchangeRateStep6: textOf(price.oldExchangeRate),
    convSeTaxStep6: '0.0',
    estiDays: '',
    clearingCode: express ? express.clearingCode : '',
    corrBankaccNumber: express ? express.corrBankaccNumber : '',
    corrBankName: '',
    swiftCode: express ? express.swiftCode : '',
    actDate: isRecurring || isLater ? schedule.start : today(),
    ...all('', 'beneName location beneType'),
    beneAmount: received || price.receiverAmt,
    custRate: 0,
    trackNo: '0',
    tvoCustId: null,
    currency: textOf(price.currencyId),
    transactionId: null,
    payonrefno: '',
    noOfReq: schedule.code,
    channel,
    product: {
      mlngStatusId: statusIds[productId ?? ''] ?? 1131,
      remtype: price.remType,
      diffRate: checkPromo === 'CATEGORY' ? Number(transfer.diffRate) : null,
    },
  };
}
