/** What a partner's sign-up link says of the customer, as the service tells it. */
export interface PartnerDetails {
  /** The date of birth. */
  dtobirth?: string;
  address1?: string;
  address2?: string;
  zipcode?: string;
  city?: string;
  state?: string;
  /** The country of residence by its name, and its id. */
  countryofresidance?: string;
  countryres?: string | number;
  /** The customer's account in India. */
  nriaccnum?: string;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    sso_reg_data: PartnerDetails;
  }
}
