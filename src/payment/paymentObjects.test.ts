/*
 * Checks the payloads built for confirming a transfer and for asking a gateway's address, without
 * sending anything. One checked transfer and one confirmation serve as input for all cases, which
 * vary the context, the price or the gateway and compare the fields that result. Amounts and ids
 * come in as a mix of numbers and strings, so the conversions are tested along with the mapping.
 */
import { initialContext } from '#/core/AppContext';
import { priceOf, sender } from '#/sendmoney/transferForTests';
import { confirmTransactionObject, type TransferToConfirm } from './confirmTransactionObject';
import { getPaymentUrlObject, getTrustlyPaymentUrlObject } from './paymentUrlObjects';

/**
 * `txnInrAmount` carries its currency and `remitAmount` is a string, so both must be parsed for
 * Sofort. The empty `categoryRate` must turn into "0.00" when the transfer is confirmed.
 */
const transfer: TransferToConfirm = {
  sender: { ...sender, currency: 'EUR' },
  context: {
    ...initialContext,
    selectedRecipientAccount: { BENEID: 12, NICKNAME: 'asha' },
    purposeId: 3,
  },
  bean: { ...priceOf(100), promoCode: 'DIWALI', categoryRate: '' },
  checked: {
    status: 'success',
    receName: 'ASHA RAO',
    deliveryMode: '200003',
    txnInrAmount: '8550.50 INR',
    inrAmountStep6: 8550.5,
    cardRate: 90,
    baseCardRateId: 2,
    baseRateId: '91',
    transDate: '05-Mar-2024',
    remitAmount: '95',
    commission: 5,
    landingInfoBean: { l_ccyID: 7 },
    product: { statusId: 1, productId: 100026, beneId: 12, destCurrency: 458753 },
  },
};

/**
 * The values differ from each other where they could be confused, such as limit 4, status 5 and
 * type 6, so that a swapped field shows up.
 */
const confirmed = {
  status: 'success',
  trackNo: 'G2N1',
  accnumber: '1',
  PayOnCurrId: 7,
  objTxn: { noopLimitId: 4, status: 5, remtype: 6 },
  reqpayon: { emailid: 'asha@example.com', firstname: 'Asha', lastname: 'Rao', city: 'Bonn' },
};

/**
 * Merges one level deep: a given `selectedRecipientAccount` replaces the shared one entirely,
 * nickname included.
 */
const withContext = (context: Partial<TransferToConfirm['context']>) =>
  confirmTransactionObject({ ...transfer, context: { ...transfer.context, ...context } });

describe('the request that confirms a transfer', () => {
  it('includes the customer, the recipient, the price and the result of the check', () => {
    // `toMatchObject` compares only the fields listed here, so a new field in the request doesn't
    // break this case.
    expect(confirmTransactionObject({ ...transfer, gateway: 'ideal' })).toMatchObject({
      paymentName: 'ideal',
      beneficiaryId: 'P12',
      purposeDesc: '3',
      receName: 'ASHA RAO',
      txnInrAmount: '8550.50 INR',
      inrAmountStep6: 8550.5,
      cardRate: 90,
      baseCardRateId: 2,
      baseRateId: '91',
      disbCurrency: '458753',
      actDate: expect.stringMatching(/^\d\d-[A-Z][a-z]{2}-\d{4}$/),
      landingInfoBean: { l_fcyAmtWtChrgs: 100, categoryRate: '0.00', couponPaise: '0.00' },
      product: { mbdAmount: '95', mbdCommision: 5, mlngCurrId: 7, mlngInstanceId: sender.instId },
      channel: 'Ruveru2020_iOS',
    });
    // The numeric id 12 became "P12" above; an id that already has the prefix must not get a
    // second one.
    expect(withContext({ selectedRecipientAccount: { BENEID: 'P12' } }).beneficiaryId).toBe('P12');
  });

  // Each row holds the context's answers and then the expected values, in the order in which the
  // case collects them below. Without answers the result is the same as with both choices at 1,
  // and the two terms are null rather than missing.
  it.each([
    [{}, [2, 'Commercial', null, null]],
    [{ selectedRadioBtnState: 1, selectedRemittance: 1 }, [2, 'Commercial', null, null]],
    [
      {
        selectedRadioBtnState: 0,
        selectedRemittance: 0,
        isCheckedSecondTermsAndCondtions: true,
      },
      [1, 'Residential', 'Yes', 'Accepted'],
    ],
  ] as const)('sends the declaration %j as %j', (answers, expected) => {
    const payload = withContext(answers);
    const { radio1Popup5, radio2Popup5, agreeTermsPopup2, agreeTermsPopup3 } = payload;
    expect([radio1Popup5, radio2Popup5, agreeTermsPopup2, agreeTermsPopup3]).toEqual(expected);
  });

  // Expected are `prefRateFlag`, `prefRateAmt` and `couponPaise`. The amount is an empty string
  // without a benefit but the number 0 with a promo code, and `toEqual` tells these apart.
  it.each([
    ['no benefit', undefined, ['N', '', '0.00']],
    ['a promo code', { kind: 'promoCode', code: 'DIWALI', isSaved: true }, ['N', 0, '0.00']],
    ['the better rate', { kind: 'betterRate', couponPaise: 25 }, ['Y', 248.75, 25]],
  ] as const)('includes %s in the price, and no gateway if none was chosen', (...example) => {
    const [, promoCodeData, expected] = example;
    // All rows get the same category rate, yet only the better rate may carry 248.75 into
    // `prefRateAmt`.
    const bean = { ...transfer.bean, categoryRate: 248.75 };
    const context = { ...transfer.context, promoCodeData };
    const request = confirmTransactionObject({ ...transfer, bean, context });
    const { paymentName, prefRateFlag, prefRateAmt, landingInfoBean } = request;
    expect([prefRateFlag, prefRateAmt, landingInfoBean.couponPaise]).toEqual(expected);
    // An unchosen gateway must be sent as null; `toEqual` would not accept undefined here.
    expect([paymentName, landingInfoBean.categoryRate]).toEqual([null, 248.75]);
  });
});

describe("the requests for a gateway's address", () => {
  it('send Sofort the transfer, with numbers where it expects them', () => {
    // "8550.50 INR" becomes 8550.5 and "95" becomes 95. The channel is spelled differently from
    // the one in the confirming request, and `smsAlert` is "N" for the transaction but true for
    // the beneficiary, so these fields can't be unified.
    expect(getPaymentUrlObject({ ...transfer, gateway: 'sofort', confirmed })).toMatchObject({
      resCountryId: '80',
      paymentType: 'sofort',
      objTxn: {
        beneAmount: 8550.5,
        mbdAmount: 95,
        limitId: 4,
        mintStatus: 5,
        RemType: 6,
        mstrTrackNo: 'G2N1',
        mChannel: 'RUVERU2020_iOS',
        smsAlert: 'N',
        mobjBeneficiary: { mstrNickName: 'asha', mlngDelieveryModeId: '200003', smsAlert: true },
        mobjDisbursement: { mlngBeneId: 12, mstrAcNumber: null },
      },
      reqPayOn: { accNumber: '1', city: 'Bonn', countryCode: 'DE', lastname: 'Rao' },
    });
  });

  it('send the other gateways only what they need', () => {
    // `toEqual` also fails on extra fields with a value: the payer's city, present in the
    // confirmation, must not reach these gateways.
    expect(getTrustlyPaymentUrlObject({ ...transfer, confirmed })).toEqual({
      resCountryId: '80',
      objTxn: {
        ipAddr: '0:0:0:0:0:0:0:1',
        amount: 95,
        currency: 7,
        beneId: 12,
        trackNo: 'G2N1',
      },
      reqPayOn: {
        countryCode: 'DE',
        emailid: 'asha@example.com',
        firstname: 'Asha',
        lastname: 'Rao',
      },
    });
  });
});
