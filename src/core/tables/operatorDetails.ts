/** What the operator of the service says of itself; each text can be set for a deployment. */
export const operatorDetails = {
  rightsLine:
    process.env.EXPO_PUBLIC_RIGHTS_LINE || `© Quorlan Bank Tarvelo ${new Date().getFullYear()}`,
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@tarvelo.example',
  tollFreeNumber: process.env.EXPO_PUBLIC_TOLL_FREE_NUMBER || '1-800-555-0100',
  /** The telephone numbers of the consumer-protection agency that receipts name. */
  consumerAgencyNumbers:
    process.env.EXPO_PUBLIC_CONSUMER_AGENCY_NUMBERS || '855-555-0111, 855-555-0112',
  /** Who holds the account into which customers pay who transfer by hand. */
  collectionAccountHolder:
    process.env.EXPO_PUBLIC_COLLECTION_ACCOUNT_HOLDER || 'Quorlan Bank, Germany Branch',
  /** Whom a payment gateway is told as the recipient: the operator, whoever gets the money in India. */
  gatewayRecipient: {
    email: process.env.EXPO_PUBLIC_GATEWAY_RECIPIENT_EMAIL || 'payments@tarvelo.example',
    name: process.env.EXPO_PUBLIC_GATEWAY_RECIPIENT_NAME || 'Tarvelo',
    city: process.env.EXPO_PUBLIC_GATEWAY_RECIPIENT_CITY || 'Frankfurt',
  },
};
