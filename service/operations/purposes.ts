import { purposes, sourcesOfFunds, type Purpose } from '../bank/purposes';
import { signedIn, type Operations } from '../operation';
import { findRecipient } from './recipients';

export const purposeOperations: Operations = {
  '/commons/PurposeOfTransferList': signedIn(() => purposeList(false)),
  '/commons/PurposeOfTransferExpressList': signedIn(() => purposeList(false)),
  '/commons/PurposeOfTransferBusinessList': signedIn(() => purposeList(true)),

  '/commons/SubPurposeOfTransferList': signedIn((payload) => {
    const purpose = findPurpose(payload.text('purposeId'));
    return purpose
      ? { status: 'success', result: purpose.parts.map((_, part) => subPurpose(purpose, part)) }
      : unknownPurpose;
  }),

  '/commons/LastTransPurposeCode': signedIn((payload, { customer }) => {
    const recipient = findRecipient(customer, String(payload.fields.beneId ?? ''));
    const last = customer.transfers.find(({ recipientId }) => recipientId === recipient?.id);
    const purpose = last && findPurpose(last.purposeId);
    if (!purpose) return { status: 'fail', message: 'There is no earlier transfer.' };
    return { status: 'success', PURPOSECODE: purpose.id, USSUBPURPOSEDESC: purpose.parts[0] };
  }),

  '/commons/SourceOfFundsList': signedIn(() => ({
    status: 'success',
    result: sourcesOfFunds.map((SOURCEDESCRIPTION) => ({ SOURCEDESCRIPTION })),
  })),

  /** The code is in the answer only when the purpose needs a declaration. */
  '/commons/GetPurposePopup': signedIn((payload) => {
    const purpose = findPurpose(payload.text('purposeId'));
    return purpose ? { status: 'success', purposeCode: purpose.declarationCode } : unknownPurpose;
  }),

  '/commons/GetPurposePopupDec': signedIn((payload) => {
    const code = payload.text('immovableValue');
    const isKnown = purposes.some(({ declarationCode }) => declarationCode === code);
    return isKnown ? { status: 'success' } : unknownPurpose;
  }),
};

const unknownPurpose = { status: 'fail', message: 'Please select a valid Purpose of Transfer.' };

export const findPurpose = (id: string) => purposes.find((purpose) => purpose.id === id);

export const purposeRow = ({ id, name }: Purpose) => ({
  PURPOSEID: id,
  PURPOSEDESCRIPTION: name,
  USMAINPURPOSEDESC: name,
});

export const subPurpose = ({ id, name, parts }: Purpose, part: number) => ({
  TVOSUBPURPOSEID: `${id}${part + 1}`,
  PURPOSEDESCRIPTION: name,
  USSUBPURPOSEDESC: parts[part],
});

const purposeList = (isForBusiness: boolean) => ({
  status: 'success',
  result: purposes
    .filter((purpose) => Boolean(purpose.isForBusiness) === isForBusiness)
    .map(purposeRow),
});
