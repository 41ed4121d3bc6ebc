/**
 * Decides which page addresses send a visitor to the registration page, from the path and what the
 * caller knows of the visitor. The sign-up check needs only a fixed list of paths. The sign-in
 * check first resolves the customer's region, because most of its pages follow a country segment
 * and the converter's address ends in the region's currencies. Paths are compared whole and
 * case-sensitively, so one that is on no list is let through.
 */
interface Region {
  /** The segment before most page names in an address. */
  country: string;
  /**
   * The last segment of the region's converter address, such as `gbp-to-inr`.
   */
  currencies: string;
}

/**
 * Kept out of the map below because it is the fallback, not the match for a code.
 */
const usa: Region = { country: 'usa', currencies: 'usd-to-inr' };

/**
 * The key type is `unknown` so that `regionOf` can look up a missing location without a check of
 * its own.
 */
const regions = new Map<unknown, Region>([
  ['UK', { country: 'uk', currencies: 'gbp-to-inr' }],
  ['CAN', { country: 'canada', currencies: 'cad-to-inr' }],
  ['AUS', { country: 'australia', currencies: 'aud-to-inr' }],
  ['SIN', { country: 'singapore', currencies: 'sgd-to-inr' }],
  ['UAE', { country: 'uae', currencies: 'aed-to-inr' }],
]);

/** The customer's region in page addresses; any unknown location counts as the USA. */
export const regionOf = (location?: string): Region => regions.get(location) ?? usa;

/**
 * Complete paths, the same for all regions.
 */
const signUpPaths = [
  '/personal-detail',
  '/personal-detail-review',
  '/personal-address',
  '/send-money-for-new-user',
  '/about-the-business',
  '/business-address',
  '/authorized-person',
  '/authorized-person-address',
  '/business-receipt',
];

/**
 * Complete paths too; unlike the names below, they get no country segment.
 */
const signInPaths = ['/Landing', '/manage-my-account', '/demo-dropdown', '/test'];

/**
 * What follows the country segment. An entry does not cover the addresses below it: `pay-bill`
 * matches `/usa/pay-bill` but not `/usa/pay-bill/add-landline`, which needs its own entry.
 */
const signInPages = [
  ...['my-recipients', 'my-transaction', 'otpPopUp', 'confirmPassword', 'reciept', 'confirm'],
  ...['my-rewards', 'add-recipients', 'view-breakup', 'add-account', 'send-money-business'],
  ...['SendMoney', 'ModelNotification', 'all-notifications', 'popup', 'profile', 'refer-friend'],
  ...['subDollar-verification', 'upload-document', 'changePassword', 'forgotPassword'],
  ...['userIdLocked', 'forgotUserId', 'otpForgotPassword', 'expressDelivery', 'recipientRequest'],
  ...['expressDeliveryMobile', 'mobileViewExpressDelivery', 'pay-bill', 'pay-bill/add-landline'],
  ...['pay-bill/billing-status', 'pay-bill/landline-serviceProvider', 'pay-bill/add-insurance'],
  ...['pay-bill/policy_details', 'pay-bill/add-policy', 'pay-bill/manage-billers'],
  ...['pay-bill/bill-payments', 'pay-bill/electricity-bills', 'pay-bill/add-electricity'],
  ...['pay-bill/gas-agency', 'pay-bill/addGas-agency', 'select_account_details'],
  ...['new_add_account', 'account_details', 'sender_receipt', 'transaction-details'],
  ...['confirmation', 'thankYouPage', 'pay-bill/prepaid-mobile-agency'],
  ...['pay-bill/add-prepaid-mobile-agency', 'pay-bill/postpaid-mobile-agency'],
  ...['pay-bill/add-postpaid-mobile-agency', 'tidalProduct', 'highValueTransaction'],
  ...['add-recipientDetails', 'recipientBank-details', 'recipientInfo-individual'],
  ...['recipientInfo-business', 'recipient-address', 'reverification'],
];

/** Whether this path sends a visitor without a confirmed sign-up code to the registration page. */
export const checkSignUpRoute = (path: string, hasSignUpCode: boolean): boolean =>
  !hasSignUpCode && signUpPaths.includes(path);

/** Whether this path sends a visitor who is not signed in to the registration page. */
export function checkSignInRoute(path: string, isSignedIn: boolean, location?: string): boolean {
  if (isSignedIn) return false;
  const { country, currencies } = regionOf(location);
  // For `UK`, this matches `/uk/my-recipients` and `/currency-converter/gbp-to-inr`, but neither
  // `/usa/my-recipients` nor `/currency-converter/usd-to-inr`.
  return (
    signInPaths.includes(path) ||
    path === `/currency-converter/${currencies}` ||
    signInPages.some((page) => path === `/${country}/${page}`)
  );
}
