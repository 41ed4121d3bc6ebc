/*
 * Lists, shows, edits and deletes a customer's recipients, and handles the requests for money that
 * recipients have sent. The handlers work directly on the signed-in customer's object, so a change
 * is visible to the next request. Lookups go through findRecipient, which accepts an id with or
 * without its "P", and searches only the given customer's list. Transfers and requests keep just a
 * recipient's id, so code that starts from them must expect the recipient to be gone.
 */
import { findBranch } from '../bank/branches';
import type { Customer, Recipient } from '../bank/customer';
import { encoded, id, is, list, nothing, optional, orNull, text } from '../fields';
import { instance, residence } from '../knownIds';
import { signedIn, type Operations } from '../operation';

/**
 * Common to the routes that read or remove a single recipient. They differ in the name of the id:
 * beneId for reading, perBeneId for removing.
 */
const oneRecipient = { custId: id, beneType: is('INDIVIDUAL', 'BUSINESS') };

export const recipientOperations: Operations = {
  '/moneytransfer/selectRecipientList': signedIn(
    { productId: id, custId: id, instanceId: instance, resCountryId: residence },
    (_payload, { customer }) => ({
      status: 'success',
      result: customer.recipients.map(recipientAccount),
    }),
  ),

  '/managerecipients/myRecipientList': signedIn(
    { custId: id, instanceId: instance },
    (_payload, { customer }) => ({
      status: 'success',
      result: customer.recipients.map((recipient) => ({
        BENEID: recipient.id,
        BENETYPE: recipient.isBusiness ? 'BUSINESS' : 'INDIVIDUAL',
        BENENAME: recipient.name,
        NICKNAME: recipient.nickname,
        BANK: recipient.bank,
        ACCNO: recipient.accountNumber,
        MASKEDACCNO: mask(recipient.accountNumber),
        BENE_STATUS: 'Active',
        BENESTATUS: 'ACTIVE',
        BENERELATION: recipient.relationship ?? null,
        POLICY: 'N',
      })),
    }),
  ),

  '/moneytransfer/actRetrieveBene': signedIn(
    { ...oneRecipient, instId: instance, beneId: id },
    (payload, { customer }) => {
      const recipient = findRecipient(customer, payload.text('beneId'));
      if (!recipient) return unknownRecipient;
      // CITYDESC uses || and not ??, so that an empty city also falls back to the city of the
      // branch with the recipient's IFSC. Without a known branch it is undefined.
      return {
        status: 'success',
        ACCOUNTNUMBER: recipient.accountNumber,
        MICRCODE: recipient.ifsc ?? '',
        BANKNAME: recipient.bank,
        NICKNAME: recipient.nickname,
        FULLNAME: recipient.name,
        BENERELATION: recipient.relationship ?? null,
        EMAIL: recipient.email,
        CITYDESC: recipient.city || findBranch(recipient.ifsc ?? '')?.city,
      };
    },
  ),

  '/managerecipients/actRemoveBene': signedIn(
    { ...oneRecipient, perBeneId: id },
    (payload, { customer }) => {
      const recipient = findRecipient(customer, payload.text('perBeneId'));
      if (!recipient) return unknownRecipient;
      // Puts a new list in place of the old one and leaves out this very object. The customer's
      // transfers and requests stay as they are, and looking up their recipient now gives
      // undefined.
      customer.recipients = customer.recipients.filter((other) => other !== recipient);
      return { status: 'success', message: `${recipient.name} has been deleted.` };
    },
  ),

  '/managerecipients/updateReceipent': signedIn(
    {
      beneRelationList: list({
        beneName: text,
        beneId: id,
        BENESTATUS: is('ACTIVE'),
        nickName: text,
        accNo: text,
        beneStatus: is('Active'),
        policy: optional(orNull(text)),
        beneRelation: text,
      }),
    },
    ({ fields }, { customer }) => {
      // Object returns the same array but with a loose type, which lets it be declared as rows.
      // The declared type relies on the form above, which has checked beneId and beneRelation.
      const rows: { beneId: string; beneRelation: string }[] = Object(fields.beneRelationList);
      for (const { beneId, beneRelation } of rows) {
        const recipient = findRecipient(customer, beneId);
        if (!recipient) return unknownRecipient;
        // Only the relationship is stored. The nickname, the account number and the other fields
        // must fit the form but have no effect.
        recipient.relationship = beneRelation;
      }
      return { status: 'success' };
    },
  ),

  '/managerecipients/myRecReqList': signedIn(
    { loginId: encoded, countryId: residence },
    (_payload, { customer }) => ({
      status: 'success',
      result: customer.recipientRequests.map((request) => {
        // A request outlives its recipient. The row is then still listed, with the name, bank and
        // account number undefined.
        const recipient = findRecipient(customer, request.recipientId);
        return {
          SRNO: request.serialNumber,
          NAME: recipient?.name,
          AMOUNT: request.amount,
          BANKNAME: recipient?.bank,
          ACCNO: recipient?.accountNumber,
          ACCOUNTNUMBER: recipient && mask(recipient.accountNumber),
          PURPOSE: request.message,
          TVORIBID: request.id,
          TVOSTATUS: request.status,
        };
      }),
    }),
  ),

  '/managerecipients/AcceptReject': signedIn(
    {
      ribReq: encoded,
      processflag: is('A', 'R'),
      login: encoded,
      custId: id,
      resCountryCode: text,
      userType: nothing,
      lBean: nothing,
      resCountryId: residence,
    },
    (payload, { customer }) => {
      // The app sends the serial number encoded, so it must be decoded before the comparison. The
      // serial number identifies the request here, not the id that the list returns as TVORIBID.
      const serialNumber = payload.decoded('ribReq');
      // Only a pending request can be answered. Once it is accepted or rejected, a second answer
      // finds nothing and can't reverse the first.
      const request = customer.recipientRequests.find(
        (other) => other.serialNumber === serialNumber && other.status === 'PENDING',
      );
      if (!request) return { status: 'fail', message: 'This request is no longer open.' };
      const isAccepted = payload.text('processflag') === 'A';
      request.status = isAccepted ? 'ACCEPTED' : 'REJECTED';
      // Spreading false adds no field, so only an accepted request returns the recipient's id,
      // with which the app can go on to a transfer.
      return { status: 'success', ...(isAccepted && { tvoribBeneid: request.recipientId }) };
    },
  ),
};

const unknownRecipient = { status: 'fail', message: 'This recipient is no longer on your list.' };

/**
 * Keeps the last four characters: "917010045566778" becomes "XXXX6778". The number of X's is fixed
 * and says nothing about the length.
 */
const mask = (accountNumber: string) => `XXXX${accountNumber.slice(-4)}`;

/** The app sends a recipient's id with or without its leading "P". */
export const findRecipient = ({ recipients }: Customer, id: string) =>
  recipients.find((recipient) => recipient.id === `P${id.replace(/^P/, '')}`);

/**
 * PurposeOfTransferList accepts exactly these two codes as its deliveryMode, so a change here
 * needs one there.
 */
export const deliveryModeOf = ({ isQuorlanAccount }: Recipient) =>
  isQuorlanAccount ? 200001 : 200003;

/**
 * Builds a row for choosing a recipient in a transfer. The masked number is for display, in the
 * name and on its own, while ACCNO has the full one. The code and the text of the delivery mode
 * both follow from isQuorlanAccount and must agree.
 */
export function recipientAccount(recipient: Recipient) {
  const { id, name, nickname, bank, accountNumber, isQuorlanAccount, isBusiness } = recipient;
  const masked = mask(accountNumber);
  return {
    BENEID: id,
    BENENAME: `${name} A/c No. ${masked}`,
    MASKEDACCNO: masked,
    ACCNO: accountNumber,
    DELIVERYMODEID: deliveryModeOf(recipient),
    DELIVERYMODEDESC: isQuorlanAccount ? 'Quorlan Bank Account' : 'Other Bank Account',
    bntp: isBusiness ? 'BUSINESS' : 'INDIVIDUAL',
    exOrNonExpress: isBusiness ? 'Business Beneficiary' : 'Non Express Beneficiary',
    NICKNAME: nickname,
    BANK: bank,
  };
}
