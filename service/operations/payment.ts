/*
 * Turns a checked transfer into a confirmed one and then sends the customer to the page where it
 * is paid. Confirming hands the order to confirmTransfer together with the payment method picked
 * here. A later request to one of the gateway paths finds that transfer by its tracking number,
 * begins a payment with the bank and answers with an address that carries the payment's id. The
 * long tables of fields describe the payloads these paths accept; the handlers themselves read
 * only a few of the values.
 */
import type { IncomingHttpHeaders } from 'node:http';
import type { Gateway } from '../bank/payments';
import { products, transferNumbers } from '../bank/prices';
import {
  all,
  anything,
  encoded,
  filled,
  flag,
  id,
  is,
  like,
  nothing,
  number,
  optional,
  record,
  type Fields,
} from '../fields';
import {
  countryCurrency,
  instance,
  residence,
  rupee,
  RUPEE_ID,
  sendingCurrency,
} from '../knownIds';
import { signedIn, type Operation, type Operations } from '../operation';
import { Refusal } from '../refusal';
import { confirmTransfer, reviewAgain } from './transferSteps';

/**
 * Maps the paymentName in a request to the name kept on the transfer. The keys also make up the
 * list of names that confirmation accepts, so an entry added here widens that check. The undefined
 * in the type makes callers deal with a name that has no gateway.
 */
const gateways: Record<string, Gateway | undefined> = {
  sofort: 'Sofort',
  trustly: 'Trustly',
  ideal: 'iDEAL',
};

/**
 * The priced transfer as the app sends it back. Each all(...) gives one rule to a group of names,
 * so a new field goes into the group with its rule. Of these values the confirm handler itself
 * reads l_prodID, and it passes the whole bean on to confirmTransfer.
 */
const price = record({
  categoryMsg: anything,
  categoryRate: anything,
  checkPromo: nothing,
  promoCode: optional(anything),
  ...all(number, 'exchangeRatePromo', 'commPromo', 'oldExchangeRate', 'l_fcyAmt', 'l_lcyAmt'),
  ...all(number, 'l_fcyAmtWtChrgs', 'l_lcyAmtWtChrgs', 'l_countryID', 'l_transferAmt'),
  ...all(number, 'l_remitamoutwithoutcommision', 'l_ccyID', 'l_countryCcyID', 'l_remType'),
  ...all(number, 'l_prodID', 'l_serviceTax', 'l_fccServiceTax', 'l_commissionVal', 'l_exchangeRt'),
  ...all(filled, 'l_currCD', 'l_country', 'l_countryNew'),
  l_dualFlag: flag,
  couponPaise: anything,
});

/**
 * Spread into both checkedProduct and sofortPayment, so a change here alters what confirming and
 * paying with Sofort accept.
 */
const transferIds: Fields = {
  ...all(id, 'mintProductId', 'mlngBeneId', 'mlngTVOCustId'),
  mlngCountryCcyId: countryCurrency,
  mlngCurrId: sendingCurrency,
  mlngDestCurrency: rupee,
  mlngInstanceId: instance,
  mlngRemitterCountryId: residence,
};

/** The product, as the check of the transfer returned it. */
const checkedProduct = record({
  mlngStatusId: is(transferNumbers.status),
  convsrvtaxamt: is(0),
  dualCurrencyFlag: is('N'),
  ...all(is(0), 'mbdAgencyChg', 'mbdCustRate', 'mintFileStatus', 'benecharge'),
  ...all(anything, 'mbdAmount', 'mbdCommision', 'mRemAccountNumber', 'mRemBankName'),
  mRemBankNameSortNumber: anything,
  mRemitAccDetId: is(transferNumbers.remitterAccount),
  ...all(is(false), 'mblnInrFlag', 'mblnMatchedFlag'),
  ...transferIds,
  mintStatus: is(1),
  promoCode: is(''),
  remtype: is(transferNumbers.remitType),
});

/**
 * The handler reads five of these: landingInfoBean, paymentName, beneficiaryId, txnInrAmount and
 * purposeDesc. paymentName may be null, for a customer who doesn't pay online. Empty values come
 * in three forms that are not interchangeable: '', the text 'null' and nothing. Names that differ
 * only in case, such as lProdId and lProdID, are separate fields, so neither is a duplicate of the
 * other.
 */
const confirmation: Fields = {
  ...all(id, 'custId', 'tvoCustId'),
  instId: instance,
  resCountryId: residence,
  mailSetupFlag: is(true),
  resCurrencyCode: filled,
  paymentName: is(...Object.keys(gateways), null),
  landingInfoBean: price,
  login: encoded,
  ...all(is('N'), 'sendSms', 'fixedInr', 'regBene', 'isRecurring'),
  purposeDesc: filled,
  ...all(nothing, 'remiAccId', 'remAccountNumber', 'rateApplBasis', 'remiAccountId', 'ribChannel'),
  ...all(nothing, 'merchantTxnToken', 'transactionId'),
  checkPromo: is('CATEGORYRESET'),
  prefRateFlag: is('Y', 'N'),
  prefRateAmt: optional(anything),
  receName: filled,
  beneficiaryId: like(/^P\w+$/, 'P1001'),
  disbCurrency: is(RUPEE_ID),
  radio1Popup5: is(1, 2),
  radio2Popup5: is('Residential', 'Commercial'),
  agreeTermsPopup2: is('Yes', null),
  agreeTermsPopup3: is('Accepted', null),
  deliveryMode: id,
  compRemit: is('NO'),
  frequency: is('one'),
  noOfTime: is('0'),
  ...all(is('null'), 'tvoribBeneid', 'tvoRibID'),
  baseCardRateId: is(transferNumbers.baseRateCard),
  baseRateId: is(transferNumbers.baseRate),
  ...all(anything, 'txnInrAmount', 'cardRate', 'inrAmountStep6'),
  transDate: filled,
  actDate: like(/^\d\d-[A-Z][a-z]{2}-\d{4}$/, '05-Mar-2024'),
  paymentCheck: is('paymentEnable'),
  product: checkedProduct,
  channel: is('Ruveru2020_W', 'Ruveru2020_Android', 'Ruveru2020_iOS'),
  ...all(is(''), 'remBankName', 'lProdId', 'lFccServiceTax', 'lServiceTax', 'lRemType', 'clientIp'),
  ...all(is(''), 'consumerNo', 'regCntlDetList', 'convsrvtaxamt', 'remiAccountDesc'),
  ...all(is(''), 'beneficiaryDesc', 'txnFixedAmount', 'commission', 'remitAmount', 'promoCode'),
  ...all(is(''), 'prefRate1Condition', 'remeAcIdToSixStep', 'policyNo', 'custRegBeneRefId'),
  ...all(is(''), 'lProdID', 'policyOnlineInquiryResponse', 'policyInquiryReq', 'senderAccNum'),
  ...all(is(''), 'senderBankName', 'bankAccNum', 'bankNameVar', 'commissionStep6', 'estiDays'),
  ...all(is(''), 'exchangeRateStep6', 'convSeTaxStep6', 'clearingCode', 'corrBankaccNumber'),
  ...all(is(''), 'corrBankName', 'swiftCode', 'beneName', 'location', 'trackNo', 'payonrefno'),
};

/**
 * Of this whole payload, payment() reads only mstrTrackNo inside objTxn. Amounts, rates and
 * recipient are checked for their form, but the payment begins from the stored transfer.
 */
const sofortPayment: Fields = {
  resCountryId: residence,
  paymentType: is('sofort'),
  objTxn: record({
    ...all(number, 'beneAmount', 'mbdAmount', 'ExchRate'),
    ...all(is(0), 'beneCharge', 'convsrvtaxamt', 'mbdAgencyChg', 'mbdCustRate', 'mlngVersion'),
    mbdPromotionalRate: is(0),
    ipAddr: is('0:0:0:0:0:0:0:1'),
    ...transferIds,
    cardId: is(transferNumbers.rateCard),
    limitId: is(transferNumbers.limit),
    marketRate: is(transferNumbers.baseRate),
    mintStatus: is(transferNumbers.paymentStatus),
    mlngBankId: is(transferNumbers.collectingBank),
    mlngStatusId: is(transferNumbers.status),
    mRemitAccDetId: is(transferNumbers.remitterAccount),
    RemType: is(transferNumbers.remitType),
    ...all(id, 'mlngPurposeCode', 'mlngTransactionId', 'mstrTrackNo'),
    // A user id, which is the email address for customers who have just signed up.
    mstrMaker: filled,
    ...all(anything, 'mbdCommision', 'mRemAccountNumber', 'mRemBankName', 'mRemBankSortNumber'),
    ...all(is(false), 'mblnInrFlag', 'mblnMatchedFlag'),
    mChannel: is('RIRIZO20_W', 'Ruveru2020_Android', 'RUVERU2020_iOS'),
    mlngDisbCode: is(1),
    mobjBeneficiary: record({
      ...all(is(true), 'beneDetailFlag', 'mstrCdciFlag', 'smsAlert'),
      mblnOwnFlag: is(false),
      mlngVersion: is(0),
      mintStatus: is(transferNumbers.paymentStatus),
      ...all(id, 'mlngBeneId', 'mlngDelieveryModeId', 'mlngTvoCustId'),
      mstrInstanceId: instance,
      mstrBeneAccountStatus: is(6),
      mstrBeneStatus: is(3),
      ...all(filled, 'mstrBeneEmailId', 'mstrBeneName', 'mstrCity', 'mstrMaker', 'mstrNickName'),
    }),
    mobjDisbursement: record({
      mblnFcyAcFlag: is(false),
      ...all(is(2), 'mintBeneType', 'mlngStatus'),
      mlngBeneId: id,
      mlngDisbCode: is(1),
      ...all(nothing, 'mlngDisbId', 'mstrAcNumber', 'mstrCdciId'),
      mstrBeneName: filled,
    }),
    smsAlert: is('N'),
  }),
  reqPayOn: record({
    ...all(anything, 'accbank', 'accibanno', 'accNumber', 'address_street', 'bankname', 'city'),
    countryCode: is('DE'),
    ...all(anything, 'state', 'zip'),
    ...all(filled, 'emailid', 'firstname', 'lastname'),
  }),
};

/**
 * Shared by Trustly and iDEAL. The tracking number is called trackNo here and mstrTrackNo for
 * Sofort, which is why payment() takes the field's name as a parameter. The amount is checked to
 * be a number but isn't used to begin the payment.
 */
const directPayment: Fields = {
  resCountryId: residence,
  objTxn: record({
    ipAddr: is('0:0:0:0:0:0:0:1'),
    amount: number,
    currency: sendingCurrency,
    ...all(id, 'beneId', 'trackNo'),
  }),
  reqPayOn: record({
    countryCode: is('DE'),
    ...all(filled, 'emailid', 'firstname', 'lastname'),
  }),
};

/**
 * This object calls payment() while the module loads, which works because a function declaration
 * is hoisted. The tables of fields are constants, so they have to stay above it. satisfies checks
 * the entries but keeps the exact paths in the type, which an annotation with Operations would
 * lose.
 */
export const paymentOperations = {
  '/paymentGateway/getPaymentGateway': signedIn({ countryId: residence }, () => ({
    status: 'success',
    SOFORT: 'Y',
    TRUSTLY: 'Y',
    IDEAL: 'Y',
  })),

  /** The only operation whose response is a bare list. */
  '/commons/getPaymentModes': signedIn(
    { countryId: residence, currencyId: sendingCurrency, deliveryMode: id },
    () => [{ PRODUCTDESC: 'Wire transfer' }, { PRODUCTDESC: 'Quickwire' }],
  ),

  '/signup/confirmTransaction': signedIn(confirmation, (payload, { bank, customer }) => {
    const bean = payload.record('landingInfoBean').fields;
    // A paymentName of null becomes the key 'null', which has no entry, so gateway is undefined.
    const gateway = gateways[String(payload.fields.paymentName)];
    // Compared as a number, while prices.ts compares the product as text; a bean with the id as
    // text would not count as having the fixed rate.
    const isFixed = bean.l_prodID === products.fixedRate;
    // The fixed rate is only for customers who pay at once.
    if (isFixed && !gateway) return reviewAgain;
    // The gateway counts only together with the fixed rate. With that product 'trustly' gives
    // 'Trustly'; with another product the same choice gives false || 'Quickwire', so the transfer
    // becomes a Quickwire one.
    return confirmTransfer(bank, customer, {
      bean,
      recipientId: payload.text('beneficiaryId'),
      received: payload.text('txnInrAmount'),
      purposeId: payload.text('purposeDesc'),
      payment: (isFixed && gateway) || 'Quickwire',
    });
  }),

  '/paymentGateway/getPaymentUrl': payment('Sofort', sofortPayment, 'mstrTrackNo', (page) => ({
    url: page('widget.js'),
    redirectValue: 'SOFORTUEBERWEISUNG',
  })),

  '/paymentGateway/getTrustlyPaymentUrl': payment('Trustly', directPayment, 'trackNo', (page) => ({
    redirectTrustlyUrl: page('page'),
  })),

  '/paymentGateway/getIdealPaymentUrl': payment('iDEAL', directPayment, 'trackNo', (page) => ({
    redirectIdealUrl: page('page'),
  })),
} satisfies Operations;

/** An operation that starts the payment of a transfer, and returns where the customer pays. */
function payment(
  gateway: Gateway,
  fields: Fields,
  trackingField: string,
  answer: (page: (name: string) => string) => object,
): Operation {
  return signedIn(fields, (payload, { bank, customer, headers }) => {
    const trackingNumber = payload.record('objTxn').text(trackingField);
    // Only the customer's own transfers are searched, so nobody can start the payment of someone
    // else's.
    const transfer = customer.transfers.find((one) => one.trackingNumber === trackingNumber);
    if (!transfer) throw new Refusal(404, 'We could not find this transfer.');
    // Quickwire is what confirming sets when no gateway applies. Any status after the first, such
    // as a cancelled one, also rules out paying, so a transfer that has moved on cannot be paid a
    // second time.
    if (transfer.payment === 'Quickwire' || transfer.status !== 'Request Received') {
      return { status: 'fail', message: 'This transfer cannot be paid online.' };
    }
    // The gateway asked for now replaces the one chosen on confirming, so a customer can switch
    // from Trustly to iDEAL. The refusals above come first and leave the transfer as it was.
    transfer.payment = gateway;
    const { here, homePage } = addressesOf(headers);
    // Inside this handler, id is the payment's id and hides the field rule of the same name from
    // the imports.
    const { id } = bank.payments.begin({ gateway, transfer, homePage });
    // page('widget.js') for a payment with the id 7 ends in /gateway/widget.js?id=7. Each gateway
    // picks the name through answer.
    const page = (name: string) => `${here}/gateway/${name}?id=${id}`;
    // answer comes last in the spread, so a field it named status or checkoutid would replace the
    // one set here.
    return { status: 'success', checkoutid: id, ...answer(page) };
  });
}

/** Addresses of this service and of the app, which another server hosts during development. */
export function addressesOf({ host, origin }: IncomingHttpHeaders) {
  const here = `http://${host}`;
  // Without an Origin header the app is taken to be at this service's own address. Only homePage
  // ends in a slash; paths appended to here have to bring their own.
  return { here, homePage: `${origin ?? here}/` };
}
