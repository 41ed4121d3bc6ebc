import type { Customer, Recipient } from '../bank/customer';
import { id } from '../fields';
import { signedIn, type Operations } from '../operation';

export const recipientOperations: Operations = {
  '/moneytransfer/selectRecipientList': signedIn(
    { productId: id, custId: id, instanceId: id, resCountryId: id },
    (_payload, { customer }) => ({
      status: 'success',
      result: customer.recipients.map(recipientAccount),
    }),
  ),
};

/** The app names a recipient with or without the leading "P" of the id. */
export const findRecipient = ({ recipients }: Customer, id: string) =>
  recipients.find((recipient) => recipient.id === `P${id.replace(/^P/, '')}`);

export const deliveryModeOf = ({ isQuorlanAccount }: Recipient) =>
  isQuorlanAccount ? 200001 : 200003;

export function recipientAccount(recipient: Recipient) {
  const { id, name, nickname, bank, accountNumber, isQuorlanAccount, isBusiness } = recipient;
  const masked = `XXXX${accountNumber.slice(-4)}`;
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
