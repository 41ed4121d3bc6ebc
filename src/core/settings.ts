/**
 * The settings of this build. Expo replaces each `process.env.NAME` with its value, so every name
 * has to be spelt out. `app.config.ts` stops a build if a required one is missing.
 */
const env = {
  serviceUrl: process.env.EXPO_PUBLIC_SERVICE_URL,
  homePage: process.env.EXPO_PUBLIC_HOME_PAGE,
  servicePublicKey: process.env.EXPO_PUBLIC_SERVICE_PUBLIC_KEY,
  letterRotation: process.env.EXPO_PUBLIC_LETTER_ROTATION,
  loginPassPhrase: process.env.EXPO_PUBLIC_LOGIN_PASS_PHRASE,
  storeKey: process.env.EXPO_PUBLIC_STORE_KEY,
  storeVector: process.env.EXPO_PUBLIC_STORE_VECTOR,
  profileToken: process.env.EXPO_PUBLIC_PROFILE_TOKEN,
};

const pageOrigin = typeof window !== 'undefined' && window.location ? window.location.origin : '';

const serviceUrl = env.serviceUrl || pageOrigin;

export const settings = {
  /** The service's base address; by default, the page's own origin. */
  serviceUrl,
  /** Address of the web app, ending in "/". */
  homePage: env.homePage || `${pageOrigin || env.serviceUrl}/`,
  servicePublicKey: (env.servicePublicKey ?? '').replace(/\\n/g, '\n'),
  letterRotation: Number(env.letterRotation),
  loginPassPhrase: env.loginPassPhrase ?? '',
  storeKey: env.storeKey ?? '',
  storeVector: env.storeVector ?? '',
  /** Sent with every profile that is saved. */
  profileToken: env.profileToken ?? '',
  /** Public email domains that the sign-up suggests to complete an address. */
  mailDomains: (
    process.env.EXPO_PUBLIC_MAIL_DOMAINS ||
    '@aol.com,@gmail.com,@gmx.de,@gmx.net,@hotmail.com,@icloud.com,@live.com,@outlook.com,@proton.me,@web.de,@yahoo.com'
  ).split(','),
  /** Address that returns JSON with the visitor's `country`; if empty, there is no lookup. */
  countryLookupUrl: process.env.EXPO_PUBLIC_COUNTRY_LOOKUP_URL ?? '',
  /** Sent with a bank statement in place of an email address that the device doesn't know. */
  statementLogin: process.env.EXPO_PUBLIC_STATEMENT_LOGIN ?? '',
  /**
   * The advertising pixel's names for the steps of a sign-up, then for those of an identification,
   * in order. Steps without a name are not reported.
   */
  adPixelEvents: (process.env.EXPO_PUBLIC_AD_PIXEL_EVENTS ?? '').split(','),
  /** The advertising-conversion labels of the same steps. */
  adConversions: (process.env.EXPO_PUBLIC_AD_CONVERSIONS ?? '').split(','),
  /** Sends all requests unencrypted, for a local service that doesn't use the envelope. */
  removeEncryption:
    process.env.EXPO_PUBLIC_REMOVE_ENCRYPTION === 'true' && !serviceUrl.startsWith('https:'),
};
