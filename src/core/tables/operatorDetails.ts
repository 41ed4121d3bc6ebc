/** Details of the service's operator. Deployments can set each of them. */
export const operatorDetails = {
  rightsLine:
    process.env.EXPO_PUBLIC_RIGHTS_LINE || `© Quorlan Bank Tarvelo ${new Date().getFullYear()}`,
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@tarvelo.example',
  tollFreeNumber: process.env.EXPO_PUBLIC_TOLL_FREE_NUMBER || '1-800-555-0100',
  /** Shown on the contact page. */
  contact: {
    legalName: process.env.EXPO_PUBLIC_LEGAL_NAME || 'Quorlan Bank Limited',
    indiaEmail: process.env.EXPO_PUBLIC_INDIA_EMAIL || 'customer.care@quorlan.example',
    /** The toll-free number, written with letters. */
    tollFreeLetters: process.env.EXPO_PUBLIC_TOLL_FREE_LETTERS || '1-800-JKL-0100',
    newYorkEmail: process.env.EXPO_PUBLIC_NEW_YORK_EMAIL || 'newyork.accounts@quorlan.example',
    newYorkNumber: process.env.EXPO_PUBLIC_NEW_YORK_NUMBER || '212-555-0110',
    branch: process.env.EXPO_PUBLIC_BRANCH || 'Quorlan Bank Limited, New York Branch',
    street: process.env.EXPO_PUBLIC_BRANCH_STREET || '500 Harbor Avenue, 30th Floor',
    city: process.env.EXPO_PUBLIC_BRANCH_CITY || 'New York, NY 10000, USA',
  },
  /** Telephone numbers of the consumer-protection agency named in receipts. */
  consumerAgencyNumbers:
    process.env.EXPO_PUBLIC_CONSUMER_AGENCY_NUMBERS || '855-555-0111, 855-555-0112',
  /** Holder of the account for customers who pay by manual transfer. */
  collectionAccountHolder:
    process.env.EXPO_PUBLIC_COLLECTION_ACCOUNT_HOLDER || 'Quorlan Bank, Germany Branch',
  /** Holder of the account at the correspondent bank that customers wire money to. */
  wireAccountHolder: process.env.EXPO_PUBLIC_WIRE_ACCOUNT_HOLDER || 'Quorlan Bank Limited, Mumbai',
  /** The recipient as named to payment gateways: the operator, whoever gets the money in India. */
  gatewayRecipient: {
    email: process.env.EXPO_PUBLIC_GATEWAY_RECIPIENT_EMAIL || 'payments@tarvelo.example',
    name: process.env.EXPO_PUBLIC_GATEWAY_RECIPIENT_NAME || 'Tarvelo',
    city: process.env.EXPO_PUBLIC_GATEWAY_RECIPIENT_CITY || 'Frankfurt',
  },
};
