/*
 * Answers the app's questions about why a customer sends money and where it comes from. A handler
 * looks up the purpose in the shared catalogue, and purposeRow or subPurpose turns it into the
 * field names that the response uses. An id that isn't in the catalogue gets the common
 * unknownPurpose answer. The handlers only read the catalogue and the customer's transfers, so
 * they may be called in whatever order. The receipts use findPurpose and purposeRow too.
 */
import { purposes, sourcesOfFunds, type Purpose } from '../bank/purposes';
import { type Form, id, is, like } from '../fields';
import { instance, residence } from '../knownIds';
import { signedIn, type Operations } from '../operation';
import { findRecipient } from './recipients';

/**
 * Common to the three list routes. A field added here becomes part of the form of all three.
 */
const purposeQuery = { accType: is(''), productId: id, remitCountry: residence, instId: instance };
const day = like(/^\d{2}-[A-Z][a-z]{2}-\d{4}$/, '05-Jan-2024');

/** A recipient's id without its letter, as a number or a string, or an empty string. */
const digits: Form = { is: 'digits or empty', holds: (value) => /^\d*$/.test(String(value)) };

/**
 * The handlers use constants that are declared further down. That works because they run on a
 * request, after the whole module has loaded, so don't call those constants while this object is
 * being built.
 */
export const purposeOperations: Operations = {
  '/commons/PurposeOfTransferList': signedIn(
    { ...purposeQuery, deliveryMode: is(200001, 200003) },
    () => purposeList(false),
  ),
  '/commons/PurposeOfTransferExpressList': signedIn(purposeQuery, () => purposeList(false)),
  '/commons/PurposeOfTransferBusinessList': signedIn(purposeQuery, () => purposeList(true)),

  '/commons/SubPurposeOfTransferList': signedIn({ instId: instance, purposeId: id }, (payload) => {
    const purpose = findPurpose(payload.text('purposeId'));
    return purpose
      ? { status: 'success', result: purpose.parts.map((_, part) => subPurpose(purpose, part)) }
      : unknownPurpose;
  }),

  '/commons/LastTransPurposeCode': signedIn(
    { customerId: id, beneId: digits },
    (payload, { customer }) => {
      // The id may be a number, so it becomes a string first. An empty one makes findRecipient
      // look for plain "P".
      const recipient = findRecipient(customer, String(payload.fields.beneId ?? ''));
      // This takes the first match, so it is the latest transfer only as long as the list has the
      // newest first.
      const last = customer.transfers.find(({ recipientId }) => recipientId === recipient?.id);
      const purpose = last && findPurpose(last.purposeId);
      if (!purpose) return { status: 'fail', message: 'There is no earlier transfer.' };
      return { status: 'success', PURPOSECODE: purpose.id, USSUBPURPOSEDESC: purpose.parts[0] };
    },
  ),

  '/commons/SourceOfFundsList': signedIn({ instId: instance }, () => ({
    status: 'success',
    result: sourcesOfFunds.map((SOURCEDESCRIPTION) => ({ SOURCEDESCRIPTION })),
  })),

  /** The response contains a code only if the purpose needs a declaration. */
  '/commons/GetPurposePopup': signedIn({ purposeId: id }, (payload) => {
    const purpose = findPurpose(payload.text('purposeId'));
    return purpose ? { status: 'success', purposeCode: purpose.declarationCode } : unknownPurpose;
  }),

  '/commons/GetPurposePopupDec': signedIn(
    {
      immovableValue: id,
      getFromdatepickerPopup5: day,
      getRadio1Popup5: is('1', '2'),
      getRadio2Popup5: is('Residential', 'Commercial'),
    },
    (payload) => {
      // This is a declaration code, as GetPurposePopup returns it in purposeCode, and not a
      // purpose id. The other answers are checked by the form but not stored.
      const code = payload.text('immovableValue');
      const isKnown = purposes.some(({ declarationCode }) => declarationCode === code);
      return isKnown ? { status: 'success' } : unknownPurpose;
    },
  ),
};

const unknownPurpose = { status: 'fail', message: 'Please select a valid Purpose of Transfer.' };

export const findPurpose = (id: string) => purposes.find((purpose) => purpose.id === id);

export const purposeRow = ({ id, name, mainName }: Purpose) => ({
  PURPOSEID: id,
  PURPOSEDESCRIPTION: name,
  USMAINPURPOSEDESC: mainName,
});

/**
 * The part counts from 0 but the id from 1: part 0 of a purpose with the id "7" becomes "71".
 */
export const subPurpose = ({ id, name, parts }: Purpose, part: number) => ({
  TVOSUBPURPOSEID: `${id}${part + 1}`,
  PURPOSEDESCRIPTION: name,
  USSUBPURPOSEDESC: parts[part],
});

/**
 * Boolean turns a missing isForBusiness into false. Without it, undefined === false would drop
 * such purposes from the private list.
 */
const purposeList = (isForBusiness: boolean) => ({
  status: 'success',
  result: purposes
    .filter((purpose) => Boolean(purpose.isForBusiness) === isForBusiness)
    .map(purposeRow),
});
