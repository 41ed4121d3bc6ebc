/*
 * Checks the helpers behind the transfer details page: finding and naming recipients, requesting
 * purposes, turning objections into field errors, checking a price with the service and declaring
 * a purpose. Requests are built but not sent, so the tests inspect their address and payload. The
 * cases share one priced transfer and one recipient, which they spread and override rather than
 * change.
 */
import { messages } from '#/core/tables/messages';
import { priceOf, sender } from '#/sendmoney/transferForTests';
import { declarationCode, declarationError, declarationOf } from './purposeDeclaration';
import { purposesOf } from './purposes';
import { preOneTimeConfirmTransaction, recipientId } from './transactionDetailsRequests';
import {
  checkRequest,
  detailsObjections,
  findRecipient,
  isFixedRupeeRefusal,
  priceByCheck,
  purposeListFor,
  recipientListProduct,
  recipientText,
  reviewErrors,
} from './transferDetails';

const transfer = { sender, bean: priceOf(1000) };

/**
 * The id has its leading "P", the name has the account text appended, and the delivery mode is the
 * exact text that selects mode 200001 in the purpose request.
 */
const recipient = {
  BENEID: 'P1001',
  BENENAME: 'Asha Rao A/c No. XXXX1234',
  MASKEDACCNO: 'XXXX1234',
  DELIVERYMODEDESC: 'Quorlan Bank Account',
};

test('formats and finds a recipient', () => {
  expect(recipientText(recipient)).toBe('Asha Rao XXXX1234');
  // The stored id lacks the "P", which the lookup adds: 1001 finds "P1001", but "P1001" would look
  // for "PP1001". A missing id matches nothing, not even a row without an id.
  expect(findRecipient([recipient], 1001)).toBe(recipient);
  expect(findRecipient([recipient], 'P1001')).toBeUndefined();
  expect(findRecipient([{}], undefined)).toBeUndefined();
  expect(['1001', 'P1001', 7, undefined].map(recipientId)).toEqual(['P1001', 'P1001', 'P7', '']);
});

test.each([
  ['a new transfer', {}, undefined, { deliveryMode: 200003, purposeCode: 100005 }],
  ['a stored type in lower case', { recipientType: 'individual' }, undefined, {}],
  ['a picked recipient', {}, recipient, { deliveryMode: 200001, beneId: 'P1001' }],
  // Without purposes, a customer who comes back to change the amount couldn't go on.
  [
    'a recipient picked after a business',
    { recipientType: 'BUSINESS' },
    recipient,
    { beneId: 'P1001' },
  ],
])('requests the purposes for %s', (_case, more, picked, payload) => {
  // Only a recipient picked on this page sends its id and lifts the ban on business recipients, so
  // the flag follows from whether the case has one.
  const isPicked = Boolean(picked);
  const request = purposeListFor({ ...transfer, ...more }, picked, { isPicked });
  expect(request?.url).toBe('/commons/PurposeOfTransferList');
  // `toMatchObject` compares only the listed fields, so each case names just what matters to it.
  expect(request?.payload).toMatchObject({ accType: '', productId: 100005, ...payload });
});

test("requests the express list, with the given country if the customer's is unknown", () => {
  // The product id is text here and still counts as express, as ids may arrive as numbers or
  // strings.
  const express = {
    sender: { ...sender, resCountryId: undefined },
    bean: { l_prodID: '100013' },
  };
  const request = purposeListFor(express, undefined, { countryId: 80 });
  expect(request?.url).toBe('/commons/PurposeOfTransferExpressList');
  expect(request?.payload).toMatchObject({ remitCountry: 80 });
});

test('requests no purposes for a stored business recipient, and reads a refused list as empty', () => {
  // A recipient is passed but not marked as picked, so the stored business type still decides and
  // there is no request.
  expect(purposeListFor({ ...transfer, recipientType: 'BUSINESS' }, recipient)).toBeUndefined();
  const result = [{ PURPOSEID: 3, PURPOSEDESCRIPTION: 'Family' }];
  expect(purposesOf({ status: 'success', result }, 'PURPOSEDESCRIPTION')).toEqual([
    { key: 3, value: 'Family' },
  ]);
  expect(purposesOf({ status: 'fail', result }, 'PURPOSEDESCRIPTION')).toEqual([]);
  // Both forms of the express id become 100002, since the service lists no recipients for express.
  // Other products keep their id.
  expect([100013, '100013', 100005].map(recipientListProduct)).toEqual([100002, 100002, 100005]);
});

const { recAccError, purpooseOfTransferErr, subPurposeErr } = messages.repeatErrormessage;

// An objection counts only if its text equals the known message exactly; an empty or different
// text is dropped. One to the sub-purpose appears at the purpose, as this page has no field for
// it.
test.each([
  [{ recipientAccountMessage: recAccError, purposeMessage: '' }, { recipient: recAccError }],
  [{ purposeMessage: purpooseOfTransferErr }, { purpose: purpooseOfTransferErr }],
  [{ subPurposeMessage: subPurposeErr }, { purpose: subPurposeErr }],
  [{ recipientAccountMessage: 'Something else' }, {}],
  [undefined, {}],
])('maps the objections %j to the errors that block Review', (objections, expected) => {
  const errors = detailsObjections(objections);
  expect(errors).toEqual(expected);
  // The recipient and purpose are both valid, so whatever blocks Review here comes from the
  // objections alone.
  const review = reviewErrors(recipient, { value: 'Family' }, errors);
  if (Object.keys(expected).length > 0) expect(review).toEqual(expected);
  else expect(review).toBeUndefined();
});

test('reports both missing choices at once', () => {
  // A purpose with a key but no value counts as not chosen.
  expect(reviewErrors(undefined, { key: 3 })).toEqual({
    recipient: 'Please select recipient',
    purpose: 'Please select purpose of transfer',
  });
});

test('sends the price with the check, and uses the one that the check returns', () => {
  const bean = priceOf(70);
  const { payload } = preOneTimeConfirmTransaction(
    checkRequest({ sender, bean }, { ...recipient, BENEID: 1001 }),
  );
  // The request adds the "P" to the numeric id, and sends the name in full, with the account text
  // that the page leaves out.
  expect(payload).toMatchObject({
    beneId: 'P1001',
    receName: recipient.BENENAME,
    resCurrency: 7,
    resCurrencyCode: 'EUR',
    transDate: '',
    landingInfoBeanDTO: bean,
  });
  // The checked price is merged over the current one. A reply without a usable price gives back
  // the same object, which `toBe` verifies by identity.
  const checked = { ...bean, l_lcyAmtWtChrgs: 50 };
  expect(priceByCheck(bean, { landingInfoBean: checked })).toEqual(checked);
  expect(priceByCheck(bean, { landingInfoBean: { l_prodID: 1 } })).toBe(bean);
  expect(priceByCheck(bean, {})).toBe(bean);
});

// A refusal needs both a failed status and a message that begins with the whole known text, so the
// shortened message in the second row doesn't count.
test.each([
  ['fail', 'We are currently unable to initiate your request', true],
  ['fail', 'We are currently unable', false],
  ['fail', undefined, false],
  ['success', 'We are currently unable to initiate your request', false],
])(
  'reads the response "%s" with "%s" as a refusal of fixed rupees: %s',
  (status, message, expected) => {
    expect(isFixedRupeeRefusal({ status, message })).toBe(expected);
  },
);

test('requires a declaration for a purpose with a code, and an answer to every question', () => {
  expect(declarationCode({ status: 'success', purposeCode: 'P5' })).toBe('P5');
  expect(declarationCode({ status: 'fail', purposeCode: 'P5' })).toBeUndefined();
  expect(declarationCode({ status: 'success' })).toBeUndefined();

  const answers = { selectedRadioBtnState: 1, selectedRemittance: 1 } as const;
  const complete = { ...answers, isCheckedSecondTermsAndCondtions: true };
  for (const some of [{}, answers, { ...complete, selectedRemittance: undefined }]) {
    expect(declarationError(some)).toBe('Please fill in all mandatory fields to proceed');
  }
  expect(declarationError(complete)).toBeUndefined();
  // Months count from 0 in `Date`, so this is 5 January. Passing the date in keeps the expected
  // text fixed.
  expect(declarationOf(complete, 'P5', new Date(2024, 0, 5))).toEqual({
    immovableValue: 'P5',
    getFromdatepickerPopup5: '05-Jan-2024',
    getRadio1Popup5: '2',
    getRadio2Popup5: 'Commercial',
  });
});
