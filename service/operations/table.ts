import type { Operation } from '../operation';
import { accountOperations } from './accounts';
import { accountProofOperations } from './accountProof';
import { loginOperations } from './login';
import { mpinOperations } from './mpin';
import { newsOperations } from './news';
import { newAccountOperations } from './newAccount';
import { newRecipientOperations } from './newRecipient';
import { pastTransferOperations } from './pastTransfers';
import { paymentOperations } from './payment';
import { postLoginOperations } from './postLogin';
import { priceOperations } from './prices';
import { purposeOperations } from './purposes';
import { receiptOperations } from './receipts';
import { recipientOperations } from './recipients';
import { registrationOperations } from './registration';
import { sendMoneyOperations } from './sendMoney';
import { sessionOperations } from './session';
import { trackingOperations } from './tracking';
import { codePaymentOperations } from './codePayment';
import { catalogueOperations } from './catalogues';
import { signUpOperations } from './signUp';
import { credentialsOperations } from './credentials';
import { profileOperations } from './profile';
import { migratedProfileOperations } from './migratedProfile';
import { documentOperations } from './documents';
import { identificationOperations } from './identification';
import { engagementOperations } from './engagement';

/** Every operation of the service by its path. */
export const operations: Record<string, Operation | undefined> = {
  ...sessionOperations,
  ...loginOperations,
  ...postLoginOperations,
  ...newsOperations,
  ...priceOperations,
  ...sendMoneyOperations,
  ...paymentOperations,
  // After the two above, whose paths it shares.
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
