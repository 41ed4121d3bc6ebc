import type { Operation } from '../operation';
import { accountProofOperations } from './accountProof';
import { accountOperations } from './accounts';
import { catalogueOperations } from './catalogues';
import { codePaymentOperations } from './codePayment';
import { credentialsOperations } from './credentials';
import { documentOperations } from './documents';
import { engagementOperations } from './engagement';
import { identificationOperations } from './identification';
import { loginOperations } from './login';
import { migratedProfileOperations } from './migratedProfile';
import { mpinOperations } from './mpin';
import { newAccountOperations } from './newAccount';
import { newRecipientOperations } from './newRecipient';
import { newsOperations } from './news';
import { pastTransferOperations } from './pastTransfers';
import { paymentOperations } from './payment';
import { postLoginOperations } from './postLogin';
import { priceOperations } from './prices';
import { profileOperations } from './profile';
import { purposeOperations } from './purposes';
import { receiptOperations } from './receipts';
import { recipientOperations } from './recipients';
import { registrationOperations } from './registration';
import { sendMoneyOperations } from './sendMoney';
import { sessionOperations } from './session';
import { signUpOperations } from './signUp';
import { trackingOperations } from './tracking';

/** Every operation of the service by its path. */
export const operations: Record<string, Operation | undefined> = {
  ...sessionOperations,
  ...loginOperations,
  ...postLoginOperations,
  ...newsOperations,
  ...priceOperations,
  ...sendMoneyOperations,
  ...paymentOperations,
  // Must follow the two above, as it replaces operations of theirs.
  ...codePaymentOperations,
  ...accountOperations,
  ...newAccountOperations,
  ...accountProofOperations,
  ...receiptOperations,
  ...recipientOperations,
  ...newRecipientOperations,
  ...purposeOperations,
  ...pastTransferOperations,
  ...trackingOperations,
  ...catalogueOperations,
  ...signUpOperations,
  ...registrationOperations,
  ...credentialsOperations,
  ...mpinOperations,
  ...profileOperations,
  ...migratedProfileOperations,
  ...documentOperations,
  ...identificationOperations,
  ...engagementOperations,
};
