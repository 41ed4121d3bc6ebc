import { joinUrl } from '#/core/url';

/** Addresses outside the app. Deployments can set each of them; the defaults lead nowhere. */
export const externalLinks = {
  /** The service's public website. */
  DAZAROVEZAZ_EUROPE: process.env.EXPO_PUBLIC_SITE_EUROPE || 'https://www.tarvelo.example/',
  /** The bank's website for the USA. */
  DAZAROVEZAZ_USA: process.env.EXPO_PUBLIC_SITE_USA || 'https://usa.quorlan.example/',
  /** The bank's internet banking. */
  ALTAVUE_QUORLAN: process.env.EXPO_PUBLIC_BANKING_PORTAL || 'https://banking.quorlan.example/',
  /** The bank's page on a social network. */
  FACEBOOK_QUORLAN: process.env.EXPO_PUBLIC_SOCIAL_PAGE || 'https://social.example/quorlan',
  /** The app stores; the app's own id or path is appended. */
  GOOGLE_PLAY_STORE:
    process.env.EXPO_PUBLIC_PLAY_STORE || 'https://play-store.example/store/apps/details?id=',
  APPLE_STORE: process.env.EXPO_PUBLIC_APP_STORE || 'https://app-store.example/',
  /** The App Store for another region. */
  APPLE_STORE_NEW: process.env.EXPO_PUBLIC_APP_STORE_NEW || 'https://app-store.example/in/',
  /** The bank's site for customers who live abroad, under two names. */
  NRI_BANKING: process.env.EXPO_PUBLIC_NRI_SITE || 'https://nri.quorlan.example/',
  BANKING_HOLIDAYS: process.env.EXPO_PUBLIC_NRI_SITE || 'https://nri.quorlan.example/',
  /** The consumer-protection agency named in receipts. */
  CONSUMER_FINANCE: process.env.EXPO_PUBLIC_CONSUMER_AGENCY || 'https://consumer-agency.example/',
  /** The older websites for residents of countries outside Europe. */
  OLD_WEBSITE_LINK_NON_US:
    process.env.EXPO_PUBLIC_OLD_SITE || 'https://remit.quorlan.example/non-us/',
  OLD_WEBSITE_LINK_SINGAPORE:
    process.env.EXPO_PUBLIC_OLD_SITE_SINGAPORE || 'https://remit.quorlan.example/singapore/',
};

const playStoreId = process.env.EXPO_PUBLIC_PLAY_STORE_ID || 'com.tarvelo.app';
const appStoreLookup =
  process.env.EXPO_PUBLIC_APP_STORE_LOOKUP || 'https://app-store.example/lookup?bundleId=';
const appStoreBundleId = process.env.EXPO_PUBLIC_APP_STORE_BUNDLE_ID || 'com.tarvelo.app';
const appStorePath = process.env.EXPO_PUBLIC_APP_STORE_PATH || 'app/tarvelo/id0000000000';
const faqLinker = process.env.EXPO_PUBLIC_FAQ_LINKER || 'tarvelo';
const portalQuery = process.env.EXPO_PUBLIC_BANKING_PORTAL_QUERY || 'from=tarvelo';
const inquirySite = process.env.EXPO_PUBLIC_INQUIRY_SITE || 'https://accounts.quorlan.example/';
const inquiryReferral =
  process.env.EXPO_PUBLIC_INQUIRY_REFERRAL || 'ius=tarvelo&iup=app&nri_referral=tarvelo';

const { DAZAROVEZAZ_EUROPE, DAZAROVEZAZ_USA } = externalLinks;

/** The external pages that the app opens. */
export const webPages = {
  howItWorks: DAZAROVEZAZ_EUROPE,
  howItWorksVideos:
    process.env.EXPO_PUBLIC_VIDEOS_PAGE || joinUrl(DAZAROVEZAZ_EUROPE, 'en/how-it-works'),
  faq: joinUrl(DAZAROVEZAZ_EUROPE, `en/faqs?_ga=${faqLinker}`),
  contact: joinUrl(DAZAROVEZAZ_EUROPE, 'en/index#contactfaq'),
  /** The contact page that the narrow menu of the signed-in header opens. */
  contactForm: joinUrl(DAZAROVEZAZ_EUROPE, 'contact.page'),
  imprint: joinUrl(DAZAROVEZAZ_EUROPE, 'en/sociallink#gototab1'),
  privacy: joinUrl(DAZAROVEZAZ_EUROPE, 'en/sociallink#gototab3'),
  /** The same page, by the anchor that the signed-in footer uses. */
  privacySignedIn: joinUrl(DAZAROVEZAZ_EUROPE, 'en/sociallink#tab3'),
  terms: joinUrl(DAZAROVEZAZ_EUROPE, 'en/sociallink#gototab4'),
  security: joinUrl(DAZAROVEZAZ_EUROPE, 'en/sociallink#gototab5'),
  holidays: joinUrl(DAZAROVEZAZ_EUROPE, 'en/sociallink#gototab6'),
  aboutUs: joinUrl(DAZAROVEZAZ_EUROPE, 'en/sociallink#gototab7'),

  privacyUsa: joinUrl(DAZAROVEZAZ_USA, 'privacy_policy.page'),
  disclosureUsa: joinUrl(DAZAROVEZAZ_USA, 'remittance_services/tarvelo/disclosure.page'),
  termsUsa: joinUrl(
    DAZAROVEZAZ_USA,
    'remittance_services/tarvelo/terms-and-conditions.page?id=terms-and-conditions',
  ),

  playStore: externalLinks.GOOGLE_PLAY_STORE + playStoreId,
  /** Where the app looks up which version the stores have. */
  playStoreListing: `${externalLinks.GOOGLE_PLAY_STORE}${playStoreId}&hl=en`,
  appStoreRecord: appStoreLookup + appStoreBundleId,
  appStore: joinUrl(externalLinks.APPLE_STORE, appStorePath),
  appStoreNew: joinUrl(externalLinks.APPLE_STORE_NEW, appStorePath),

  /** A PDF for trying out printers. */
  samplePdf: process.env.EXPO_PUBLIC_SAMPLE_PDF || joinUrl(DAZAROVEZAZ_EUROPE, 'sample.pdf'),

  /** Bank holidays in India and Europe, linked from receipts. */
  bankingHolidays: joinUrl(externalLinks.BANKING_HOLIDAYS, 'RHStemp/holiday.page?'),
  bankingLogin: joinUrl(
    externalLinks.ALTAVUE_QUORLAN,
    `corp/AuthenticationController?${portalQuery}`,
  ),
  /** The inquiry form for an NRI or NRO account. */
  accountOpening: joinUrl(inquirySite, `ucj/leadform/product?${inquiryReferral}`),
  /** Where residents of countries outside Europe recover their user id. */
  forgottenUserIdOldSite: joinUrl(
    externalLinks.OLD_WEBSITE_LINK_NON_US,
    'getHintqForPasswdNew.misc',
  ),
};
