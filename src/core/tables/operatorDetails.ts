/** What the operator of the service says of itself; each text can be set for a deployment. */
export const operatorDetails = {
  rightsLine:
    process.env.EXPO_PUBLIC_RIGHTS_LINE || `© Quorlan Bank Tarvelo ${new Date().getFullYear()}`,
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@tarvelo.example',
  tollFreeNumber: process.env.EXPO_PUBLIC_TOLL_FREE_NUMBER || '1-800-555-0100',
  /** What the contact page says. */
  contact: {
    legalName: process.env.EXPO_PUBLIC_LEGAL_NAME || 'Quorlan Bank Limited',
    indiaEmail: process.env.EXPO_PUBLIC_INDIA_EMAIL || 'customer.care@quorlan.example',
    /** The toll-free number as it is written with letters. */
    tollFreeLetters: process.env.EXPO_PUBLIC_TOLL_FREE_LETTERS || '1-800-JKL-0100',
    newYorkEmail: process.env.EXPO_PUBLIC_NEW_YORK_EMAIL || 'newyork.accounts@quorlan.example',
    newYorkNumber: process.env.EXPO_PUBLIC_NEW_YORK_NUMBER || '212-555-0110',
    branch: process.env.EXPO_PUBLIC_BRANCH || 'Quorlan Bank Limited, New York Branch',
    street: process.env.EXPO_PUBLIC_BRANCH_STREET || '500 Harbor Avenue, 30th Floor',
    city: process.env.EXPO_PUBLIC_BRANCH_CITY || 'New York, NY 10000, USA',
  },
  /** The telephone numbers of the consumer-protection agency that receipts name. */
  consumerAgencyNumbers:
    process.env.EXPO_PUBLIC_CONSUMER_AGENCY_NUMBERS || '855-555-0111, 855-555-0112',
  /** Who holds the account into which customers pay who transfer by hand. */
  collectionAccountHolder:
    process.env.EXPO_PUBLIC_COLLECTION_ACCOUNT_HOLDER || 'Quorlan Bank, Germany Branch',
  /** Who holds the account of the correspondent bank, to which customers wire money. */
  wireAccountHolder: process.env.EXPO_PUBLIC_WIRE_ACCOUNT_HOLDER || 'Quorlan Bank Limited, Mumbai',
  /** Whom a payment gateway is told as the recipient: the operator, whoever gets the money in India. */
  gatewayRecipient: {
    email: process.env.EXPO_PUBLIC_GATEWAY_RECIPIENT_EMAIL || 'payments@tarvelo.example',
    name: process.env.EXPO_PUBLIC_GATEWAY_RECIPIENT_NAME || 'Tarvelo',
    city: process.env.EXPO_PUBLIC_GATEWAY_RECIPIENT_CITY || 'Frankfurt',
  },
};
