/*
 * Builds the payloads with which the app asks where a registered transfer is to be paid. Each
 * combines the sender, the result of the service's check and the answer to the confirmation;
 * Sofort's adds the price and the recipient's nickname. Sofort gets a full transaction with nested
 * beneficiary and disbursement, while Trustly and iDEAL share one short form. The builders are
 * pure apart from the platform lookup and send nothing themselves.
 */
import { Platform } from 'react-native';
import { operatorDetails } from '#/core/tables/operatorDetails';
import type { ConfirmTransactionAnswer } from './confirmTransactionAnswer';
import type { TransferToConfirm } from './confirmTransactionObject';

/** A registered transfer that is still to be paid through a gateway. */
export interface TransferToPay extends TransferToConfirm {
  /**
   * Required, as `trackNo` and the payer's details come from it; `sendTransfer` adds it only after
   * the service has reported success.
   */
  confirmed: ConfirmTransactionAnswer;
}

/**
 * Derived from the builder, so a field changed there also changes what `getPaymentUrl` accepts.
 */
export type PaymentUrlRequest = ReturnType<typeof getPaymentUrlObject>;
/**
 * Also the payload type of `getIdealPaymentUrl`, so a change made for Trustly reaches iDEAL too.
 */
export type TrustlyPaymentUrlRequest = ReturnType<typeof getTrustlyPaymentUrlObject>;

const ipAddr = '0:0:0:0:0:0:0:1';
/**
 * Sent with the payer's details in both forms; the sender's own country travels separately, as
 * `resCountryId`.
 */
const countryCode = 'DE';

/** Converts numbers that the service may send as strings. */
const decimal = (value: number | string | undefined) =>
  value === undefined ? undefined : Number.parseFloat(String(value));

/**
 * Keeps undefined as it is; `String` alone would send the word "undefined" as an id. 80 becomes
 * "80".
 */
const textOf = (id: number | string | undefined) => (id === undefined ? undefined : String(id));

/** Builds the request for the address where a transfer is paid through Sofort. */
export const getPaymentUrlObject = (transfer: TransferToPay) => {
  const { sender, checked, confirmed, gateway } = transfer;
  // The payer's details are optional in the answer, so each is read with `?.` and stays undefined
  // if they are missing.
  const { reqpayon: payer } = confirmed;
  return {
    resCountryId: textOf(sender.resCountryId),
    paymentType: gateway,
    objTxn: transactionOf(transfer),
    reqPayOn: {
      accbank: checked.product?.remBankSortNumber,
      accibanno: confirmed.ibanNO,
      accNumber: confirmed.accnumber,
      address_street: payer?.address_street,
      bankname: confirmed.corrBankName,
      city: payer?.city,
      countryCode,
      emailid: payer?.emailid,
      firstname: payer?.firstname,
      state: payer?.state,
      lastname: payer?.lastname,
      zip: payer?.zip,
    },
  };
};

/**
 * Takes the rate from the price that was confirmed, the amounts and product from the check, and
 * the ids and status from the confirmation. The two amounts pass through `decimal`, which reads up
 * to the first character that can't belong to a number: "8550.50 INR" gives 8550.5, while text
 * without a leading number gives NaN.
 */
const transactionOf = (transfer: TransferToPay) => {
  const { sender, bean, checked, confirmed } = transfer;
  // May be undefined, in which case the fields read from it are undefined too and the rest of the
  // transaction is still built.
  const { product } = checked;
  return {
    beneAmount: decimal(checked.txnInrAmount),
    beneCharge: 0,
    cardId: confirmed.cardId,
    convsrvtaxamt: 0,
    ExchRate: bean.l_exchangeRt,
    ipAddr,
    limitId: confirmed.objTxn?.noopLimitId,
    marketRate: checked.baseRateId,
    mbdAgencyChg: 0,
    mbdAmount: decimal(checked.remitAmount),
    mbdCommision: checked.commission,
    mbdCustRate: 0,
    mbdPromotionalRate: 0,
    mblnInrFlag: false,
    mblnMatchedFlag: false,
    // Not the same values as in the request that confirms the transfer.
    mChannel: Platform.select({
      web: 'RIRIZO20_W',
      android: 'Ruveru2020_Android',
      ios: 'RUVERU2020_iOS',
    }),
    mintProductId: product?.productId,
    mintStatus: confirmed.objTxn?.status,
    mlngBankId: confirmed.PayOnCorrBankId,
    mlngBeneId: product?.beneId,
    mlngCountryCcyId: product?.countryCcyId,
    mlngCurrId: confirmed.PayOnCurrId,
    mlngDestCurrency: product?.destCurrency,
    mlngDisbCode: 1,
    mlngInstanceId: sender.instId,
    mlngTVOCustId: sender.custId,
    mlngPurposeCode: confirmed.purposeIdSixStep,
    mlngRemitterCountryId: product?.remitterCountryId,
    mlngStatusId: product?.statusId,
    mlngTransactionId: confirmed.TransactionId,
    mlngVersion: 0,
    mobjBeneficiary: beneficiaryOf(transfer),
    mobjDisbursement: {
      mblnFcyAcFlag: false,
      mintBeneType: 2,
      mlngBeneId: product?.beneId,
      mlngDisbCode: 1,
      mlngDisbId: null,
      mlngStatus: 2,
      mstrAcNumber: null,
      mstrBeneName: operatorDetails.gatewayRecipient.name,
      mstrCdciId: null,
    },
    mRemAccountNumber: confirmed.accnumber,
    mRemBankName: product?.remBankName,
    mRemBankSortNumber: product?.remBankSortNumber,
    mRemitAccDetId: product?.remitAccDetId,
    mstrMaker: confirmed.mstrmaker,
    mstrTrackNo: confirmed.trackNo,
    RemType: confirmed.objTxn?.remtype,
    smsAlert: 'N',
  };
};

/**
 * Name, email and city are those of `operatorDetails.gatewayRecipient`, the same recipient that
 * the disbursement names; of the customer's chosen account only the nickname is included. The
 * beneficiary's id still comes from the checked product, and `mintStatus` repeats the
 * transaction's status, so both blocks must keep reading the same sources.
 */
const beneficiaryOf = ({ sender, context, checked, confirmed }: TransferToPay) => ({
  beneDetailFlag: true,
  mblnOwnFlag: false,
  mintStatus: confirmed.objTxn?.status,
  mlngBeneId: checked.product?.beneId,
  mlngDelieveryModeId: checked.deliveryMode,
  mlngTvoCustId: sender.custId,
  mlngVersion: 0,
  mstrBeneAccountStatus: 6,
  mstrBeneEmailId: operatorDetails.gatewayRecipient.email,
  mstrBeneName: operatorDetails.gatewayRecipient.name,
  mstrBeneStatus: 3,
  mstrCdciFlag: true,
  mstrCity: operatorDetails.gatewayRecipient.city,
  mstrInstanceId: sender.instId,
  mstrMaker: confirmed.mstrmaker,
  mstrNickName: context.selectedRecipientAccount?.NICKNAME,
  smsAlert: true,
});

/** Builds the request for the address where a transfer is paid through Trustly or iDEAL. */
export const getTrustlyPaymentUrlObject = ({ sender, checked, confirmed }: TransferToPay) => ({
  resCountryId: textOf(sender.resCountryId),
  objTxn: {
    ipAddr,
    amount: decimal(checked.remitAmount),
    currency: confirmed.PayOnCurrId,
    beneId: checked.product?.beneId,
    trackNo: confirmed.trackNo,
  },
  reqPayOn: {
    countryCode,
    emailid: confirmed.reqpayon?.emailid,
    firstname: confirmed.reqpayon?.firstname,
    lastname: confirmed.reqpayon?.lastname,
  },
});
