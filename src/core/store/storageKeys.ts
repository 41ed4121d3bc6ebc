// The keys of the device store. A key's group says how long its value lives.

/** The customer's session, which all tabs share. */
const ofSession = {
  PREF_AUTH_TOKEN: 'auth_token',
  SESSION_ID: 'sessionId',
  SIGNIN_OTP_VERIFIED: 'signin_otp_verified',
  CUST_ID: 'cust_id',
  CUST_CAT_ID: 'cust_cat_id',
  LOGIN_ID: 'login_id',
  USER_DETAIL: 'user_detail',
  PREF_FIRST_NAME: 'first_name',
  FIRST_NAME: 'first_name',
  PREF_LAST_NAME: 'last_name',
  LAST_NAME: 'last_name',
  ACCOUNT_TYPE: 'account_type',
  TRANSFER_TYPE: 'transfer_type',
  PRIMARY_DETAIL: 'primary_detail',
  CUST_RISK_RATE_FLAG: 'Customer_risk_rate_flag',
  COUNTRY_FLAG: 'country flag',
  ACH_REVERIFY: 'ach_verify',
  VALIDATION_TRANSACTION_FLAG: 'validation_transaction_flag',
  NOTIFICATION_COUNT: 'notification_count',
  CLOSE_TICKER_FLAG: 'close_ticker_flag',
  CLOSE_TICKER_LOGIN_FLAG: 'close_ticker_login_flag',
  CONTEXT_STORAGE: 'context storage',
  CONFIRMED_TRANSFERS: 'confirmed_transfers',
  YODLEE_INFO: 'yodlee_info',

  // Never written.
  ACCID: 'acc_id',
  ACCNUMB: 'Account_No',
  ACCNAME: 'Account_Name',
  ACHACN_ID: 'acn_ach_id',
  REM_BANK_NAME: 'rem_bank_name',
  YODLEESUPFLAG: 'yodlee_supported_flag',
  YODNICKNAME: 'yodlee_nickname',
  ACCOUNT_REDIRECTION_FLAG: 'account_redirection_flag',
  FIREFOX_INFO: 'firefox info',
  PWORD: 'pword',
  PASSWORD: 'password',
  BILLER_NAME: 'Name_of_the_biller',
  TRANSACTION_DETAILS: 'Transaction_details',
  CONVERSION_MODE: 'conversion_mode',
  TIDAL_TRANS_PRODID: 'Tidal_transfer product id',
  ABA_ACC_TYPE: 'aba_account_type',
  CLOSE_WEB_VIEW: 'close_web view',
  PREF_ROLE: 'role',
  PREF_PLAYERID: 'player_Id',
  ACTOR_DB_ACCESSIBLE: 'actor_db_access',
  FLOW_TYPE_TO_ACTOR_LIST: 'flow_to_actor_list',
  FLOW_TYPE: 'flow_type',
  BENE_OWNER: 'beneficial_Owner',
  SOURCE_OF_FUND: 'Source_of_funds',
  MLNG_BENEID: 'mlng_BeneId',
  SECRET_KEY_UPDATION: 'secret_key_update',
  NAVIGATE_FROM: 'Differentiate_page',
} as const;

/**
 * Belongs to one browser tab: the transfer being built there and its payment, a bank account being
 * added or verified, and what a visitor has begun. Each tab keeps its own values, across reloads,
 * until its session ends.
 */
const ofTab = {
  CSRF_TOKEN: 'csrf_token',
  BEGUN_TRANSFER: 'begun_transfer',
  CONFIRMED_HERE: 'confirmed_here',
  PREF_CURRENCY_CON: 'currencyConverter',
  AMOUNT_WITHOUT_PROMO: 'sender_amount_without_promo',
  PROMO_CODE: 'promo_code',
  PROMO_DETAIL: 'promo_detail',
  ONLY_PROMO: 'only_promo',
  DIFF_RATE: 'diffrate',
  BENEID: 'bene_id',
  TVOBENETYPEEQUI: 'beneficiary_recipient',
  DELIVERYMODEID: 'delivery_mode',
  BENEAMT: 'bene_amt',
  PURPOSEID: 'purpose_id',
  PURPOSE_POPUP_DETAIL: 'purpose_detail',
  TVORIBID: 'Recipient_request_id',
  REDIRECTED_PAYMENT_WINDOW: 'redirected to payment',
  NEW_ACCOUNT: 'new_account',
  PARTNER_VISIT: 'partner_visit',
  SIGNUP_OTP_VERIFIED: 'signup_otp_verified',
  OTP_STATUS: 'otp_status',
  SIGN_UP: 'sign_up',
} as const;

/** What a link says about a visitor. Stays until the visitor closes the tab or signs in. */
const ofVisitor = {
  SSO_REG_DATA: 'sso_reg_data',
  UTM_ARRAY: 'utm_code',
} as const;

/** Who signed in last. Browsers forget it at sign-out; on phones, the biometric login reads it. */
const ofLogin = {
  USER_ID: 'user_id',
} as const;

/** Survives the sign-out, but not the next sign-in, even if that brings no new value. */
const untilNextSignIn = {
  PREF_EMAIL_ID: 'email_Id',
  RESCOUNTRYID: 'RESCOUNTRYID',
  RESCOUNTRYCODE: 'RESCOUNTRYCODE',
  CURRENCY_VALUE: 'currency_value',
  DISBCURRENCY: 'DISBCURRENCY',
  PHONE_NUMBER_CODE: 'phone_number_code',
  CUSTTYPE: 'cust_type',
  CUSTCATGCODE: 'customer_reward_info',
  LN_STATUS: 'ln_status',
  LN_SUCCESS_FILE_STATUS: 'ln_success_file_status',
  MOBILE_MPIN: 'Mpin_mobile_number',
} as const;

/** Kept only for the same customer: their own bank accounts, and whether they have an MPIN. */
const ofCustomer = {
  ABA_ROUTING_NO: 'aba_routing',
  FROM_SCREEN: 'from_screen',
  CHECK_MPIN: 'Mpin_status',
  MPIN_EXIST: 'Mpin_status_Check',
  PREF_MPIN_CHECK: 'pref mpin check',
} as const;

/** Kept whoever uses the device. */
const ofDevice = {
  /** The customer that the values of `ofCustomer` belong to. */
  ACCOUNTS_OF: 'accounts_of',
  INSTID: 'INSTID',
  USER_LOCATION: 'user_current_location',
  TOUCH_ID_FLAG: 'Touch_id_flag',
  SENT_TRANSFERS: 'sent_transfers',
  ROUTER: 'router',
  TICKER_TEXT: 'ticker_text',
  LOGIN_TICKER_TEXT: 'login_ticker_text',
  IS_FOOTER_VISIBLE: 'is_footer_visible',
  IS_IPHONE_X: 'iphone_x_or_greater',
  MENULOGINPRESSED: 'menu_login_press',
} as const;

export const StorageKey = {
  ...ofSession,
  ...ofTab,
  ...ofVisitor,
  ...ofLogin,
  ...untilNextSignIn,
  ...ofCustomer,
  ...ofDevice,
} as const;

export type StoredKey = (typeof StorageKey)[keyof typeof StorageKey];

export const storedKeys = {
  ofSession: Object.values(ofSession),
  ofTab: Object.values(ofTab),
  ofVisitor: Object.values(ofVisitor),
  ofLogin: Object.values(ofLogin),
  untilNextSignIn: Object.values(untilNextSignIn),
  ofCustomer: Object.values(ofCustomer),
} satisfies Record<string, StoredKey[]>;
