import { operatorDetails } from './operatorDetails';

/**
 * The texts that visitors see first, and those that every page needs. They have a file of their own
 * so that the first page doesn't have to load all the others; `messages` includes them.
 */
export const visitorMessages = {
  LANDING_PAGE: {
    NOW_LOGIN_USING_YOUR_INTERNET_BANKING: 'Now login using your internet banking login',
    STEP1: 'Step 1',
    LOGIN_TO_YOUR_QUORLAN_BANK: 'Login to your Quorlan Bank NRI account Internet Banking',
    STEP2: 'Step 2',
    GO_TO_FUNDS_TRANSFER: 'Go to funds transfer page and click on the ‘Tarvelo’ option.',
    STEP3: 'Step 3',
    START_SENDING_MONEY: 'Start sending money online',
    LOGIN_TO_QUORLAN_BANK: 'Login to Quorlan Bank',
    HOW_WOULD_YOU_LIKE_TO_LOGIN: 'How would you like to login?',
    LOGIN_USING_EMAIL_ADDRESS: 'Login using Email Address',
    SIMPLY_ENTER_YOUR_REGISTERED_EMAIL: 'Simply enter your registered email address and password',
    LOGIN_USING_VAD_BANKING: 'Login using Internet Banking',
    FINISH_A_THREE_STEP: 'Finish a 3 step process to log into Quorlan Bank Tarvelo',
    ENTER_YOUR_QUORLAN_BANK: 'Step 1: Enter your Quorlan Bank NRI Account Internet Banking details',
    GO_TO_FUNDS_TRANSFER_PAGE: 'Step 2: Go to funds transfer page and select Tarvelo.',
    START_SENDING_MONEY_ONLINE: 'Step 3: Start sending money online.',
    WELCOME: 'Welcome to',
    TVO: 'Tarvelo',
    SEND_MONEY_FROM_ANYWHERE: 'Send money to India from anywhere in Europe',
    TRUSTED_BY_MILLIONS: 'Trusted by millions',
    INSTANT_TRANSFERES_TO_INDIVIDUALS: 'Instant transfers to individuals',
    SENDING_MONEY_FROM: 'Sending money from',
    GET_STARTED: 'Get Started',
    ARE_YOU_AN_QUORLAN_BANK: 'Are you a Quorlan Bank account holder?',
    CLICK_HERE: 'Click here',
    PRIVATE_SECTOR_BANK: 'From a leading private sector bank',
    TRUSTED_BY_MILLION_USERS: 'Trusted by 100,000+ users',
    HELPLINE_NUMBER: 'Helpline Number',
    LOYALTY_PROGRAM: 'Loyalty Programme',
    SECURE_TRANSFER: 'Secure Transfers',
    EXCHANGE_RATES: 'Competitive Exchange Rates',
    SUCESSFUL_TRANSACTIONS: '1B EUROs successfully transferred',
    WHAT_PEOPLE_SAY_ABOUT_US: 'What people say about us',
    RIGHT_FIT: 'The right fit for your transfers',
  },
  YOU_ARE_SENDING: 'You Send',
  RECIPIENT_RECEIVES: 'Receiver Gets',
  SIGN_UP: 'Sign Up',
  LOGIN: 'Login',
  FIELD_LOGIN_EMAIL_IS_REQUIRED: 'Please enter User ID / Email ID',
  EMAIL_INVALID_ERROR:
    ' Only ’_’, ’-’, and ’.’ are allowed as special characters. Please enter valid email ID',
  EMAIL_INVALID_ERROR_MAX_LENGTH:
    'Maximum length of email ID is 50 letters. Please enter valid email ID',
  VERIFY_WITH_OTP: 'Verify With OTP',
  ENTER_SIX_DIGIT_OTP: 'Enter 6-digit OTP',
  RESEND_OTP: 'Resend OTP',
  CONFIRM: 'Submit',
  IMPRINT: 'Imprint',
  ABOUT: 'About Us',
  HOLIDAY_LIST: 'Holiday List',
  ONLINE_SECURITY: 'Online Security',
  TERMS_OF_USE: 'Terms of use',
  FOLLOW_US: 'Follow us ',
  FAQ: 'FAQ',
  TERMS_AND_CONDITIONS: 'Terms & conditions',
  DISCLAIMER: 'Disclaimer',
  TRAVEL_A_LOT: 'Travel a lot?',
  GET_THE_APP: ' Get the App.',
  GOOGLE_PLAY: 'Play Store',
  APP_STORE: 'App Store',
  PRIVACY_POLICY: 'Privacy policy ',
  QUORLAN_COPYRIGHT: `${operatorDetails.rightsLine}. All rights reserved.`,
  QUORLAN_BANK: operatorDetails.rightsLine,
  ERROE_MSG_EMPTY_OTP: 'Please enter OTP',
  ERROR_MSG_INVALID_OTP: 'Please enter valid OTP sent to your registered mobile number.',
  SUCCESS_RESPONSE: 'success',
  SEO_DATA: {
    META_TITLE_INDIVIDUAL: 'Register for Money Transfer to India - Quorlan Bank Tarvelo',
    META_DESC_INDIVIDUAL:
      'Register with Quorlan Bank Tarvelo to send money from Europe to India. Sign up online in a few minutes and transfer to any bank account in India.',
    META_KEYWORDS_INDIVIDUAL:
      'register for money transfer, money transfer to India, send money to India, Tarvelo sign up, Quorlan Bank Tarvelo',
    META_TITLE_BUSINESS: 'Signup for Money Transfer to India - Quorlan Bank Tarvelo',
    META_DESC_BUSINESS:
      'Sign up your business with Quorlan Bank Tarvelo and send money from Europe to bank accounts in India.',
    META_KEYWORDS_BUSINESS:
      'business money transfer to India, sign up for money transfer, send money to India, Quorlan Bank Tarvelo',
    META_TITLE_LOGIN: 'Login to Send Money to India - Quorlan Bank Tarvelo',
    META_DESC_LOGIN:
      'Log in to Quorlan Bank Tarvelo to send money from Europe to India and track your transfers.',
    META_KEYWORDS_LOGIN:
      'Tarvelo login, money transfer login, send money to India, Quorlan Bank Tarvelo',
    META_TITLE_HOMEPAGE: 'Money Transfer to India - Quorlan Bank Tarvelo',
    META_DESC_HOMEPAGE:
      'Send money from Europe to India with Quorlan Bank Tarvelo: good exchange rates, fast delivery and secure online payment.',
    META_KEYWORDS_HOMEPAGE:
      'money transfer to India, send money to India, transfer money online, exchange rate EUR to INR, Quorlan Bank Tarvelo',
    META_TITLE_TRACK_TRANSFER:
      'Track Your Money Transfer | Check status of  Your Transfer- Quorlan Bank Tarvelo',
    META_DESC_TRACK_TRANSFER:
      "Track Your Money Transfer- With Quorlan Bank Tarvelo's Track a Transfer service you can easily track your money transfer. Just enter your 11 digit transaction number & find the status of transactions.",
    META_KEYWORDS_TRACK_TRANSFER:
      'track a transfer,money transfer tracking\u00a0,track your money,Check status of  Your Transfer,Check status of  Your money Transfer',
    META_TITLE_CONTACT_US: 'Contact Us - Quorlan Bank Tarvelo',
    META_DESC_CONTACT_US:
      'Contact Quorlan Bank Tarvelo for help with sending money from Europe to India.',
    META_KEYWORDS_CONTACT_US:
      'contact Tarvelo, money transfer help, send money to India support, Quorlan Bank Tarvelo',
  },
  FIXED_RATE: 'Fixed Rate',
  FLOATING_RATE: 'Floating Rate',
};
