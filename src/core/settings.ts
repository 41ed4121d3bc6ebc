/**
 * The settings of this build. Expo writes the values into the bundle where `process.env.NAME`
 * stands, so each name has to be spelt out; `app.config.ts` refuses a build that lacks one.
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
  /** Base address of the service. */
  serviceUrl,
  /** Address of the web app, ending in "/". */
  homePage: env.homePage || `${pageOrigin || env.serviceUrl}/`,
  servicePublicKey: (env.servicePublicKey ?? '').replace(/\\n/g, '\n'),
  letterRotation: Number(env.letterRotation),
  loginPassPhrase: env.loginPassPhrase ?? '',
  storeKey: env.storeKey ?? '',
  storeVector: env.storeVector ?? '',
  /** Goes with every profile that is saved. */
  profileToken: env.profileToken ?? '',
  /** The public mail services that the sign-up proposes for an address. */
  mailDomains: (
    process.env.EXPO_PUBLIC_MAIL_DOMAINS ||
    '@aol.com,@gmail.com,@gmx.de,@gmx.net,@hotmail.com,@icloud.com,@live.com,@outlook.com,@proton.me,@web.de,@yahoo.com'
  ).split(','),
  /** Answers a JSON object with the `country` of whoever asks; without it nobody is asked. */
  countryLookupUrl: process.env.EXPO_PUBLIC_COUNTRY_LOOKUP_URL ?? '',
  /** Goes with a bank statement in place of an e-mail address that the device does not know. */
  statementLogin: process.env.EXPO_PUBLIC_STATEMENT_LOGIN ?? '',
  /**
   * What the advertising pixel calls the steps of a sign-up, then those of an identification, in their order;
   * a step without a name is not told.
   */
  adPixelEvents: (process.env.EXPO_PUBLIC_AD_PIXEL_EVENTS ?? '').split(','),
  /** The labels of the same steps as advertising conversions. */
  adConversions: (process.env.EXPO_PUBLIC_AD_CONVERSIONS ?? '').split(','),
  /** Sends every request in clear; for a local service without the envelope. */
  removeEncryption:
    process.env.EXPO_PUBLIC_REMOVE_ENCRYPTION === 'true' && !serviceUrl.startsWith('https:'),
};
