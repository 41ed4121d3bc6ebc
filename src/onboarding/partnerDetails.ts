/** What the service knows about a customer who came by a partner's sign-up link. */
export interface PartnerDetails {
  /** The date of birth. */
  dtobirth?: string;
  address1?: string;
  address2?: string;
  zipcode?: string;
  city?: string;
  state?: string;
  /** The name of the country of residence; `countryres` is its id. */
  countryofresidance?: string;
  countryres?: string | number;
  /** The number of the customer's account in India. */
  nriaccnum?: string;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    sso_reg_data: PartnerDetails;
  }
}
