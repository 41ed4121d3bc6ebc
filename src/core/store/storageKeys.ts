/** The names of the values in the device store. */
export const StorageKey = {
  // Signed-in customer and sign-up
  PREF_AUTH_TOKEN: 'auth_token',
  CSRF_TOKEN: 'csrf_token',
  SESSION_ID: 'sessionId',
  CUST_ID: 'cust_id',
  CUST_CAT_ID: 'cust_cat_id',
  USER_ID: 'user_id',
  LOGIN_ID: 'login_id',
  PREF_EMAIL_ID: 'email_Id',
  USER_DETAIL: 'user_detail',
  PREF_FIRST_NAME: 'first_name',
  FIRST_NAME: 'first_name',
  PREF_LAST_NAME: 'last_name',
  LAST_NAME: 'last_name',
  ACCOUNT_TYPE: 'account_type',
  CUSTTYPE: 'cust_type',
  TRANSFER_TYPE: 'transfer_type',
  PRIMARY_DETAIL: 'primary_detail',
  CUSTCATGCODE: 'customer_reward_info',
  CUST_RISK_RATE_FLAG: 'Customer_risk_rate_flag',
  SIGNIN_OTP_VERIFIED: 'signin_otp_verified',
  SIGNUP_OTP_VERIFIED: 'signup_otp_verified',
  OTP_STATUS: 'otp_status',
  SIGN_UP: 'sign_up',
  LN_STATUS: 'ln_status',
  LN_SUCCESS_FILE_STATUS: 'ln_success_file_status',
  ACH_REVERIFY: 'ach_verify',
  VALIDATION_TRANSACTION_FLAG: 'validation_transaction_flag',
  SSO_REG_DATA: 'sso_reg_data',
  UTM_ARRAY: 'utm_code',

  // Residence, instance and currency
  INSTID: 'INSTID',
  RESCOUNTRYID: 'RESCOUNTRYID',
  RESCOUNTRYCODE: 'RESCOUNTRYCODE',
  DISBCURRENCY: 'DISBCURRENCY',
  CURRENCY_VALUE: 'currency_value',
  PHONE_NUMBER_CODE: 'phone_number_code',
  USER_LOCATION: 'user_current_location',
  COUNTRY_FLAG: 'country flag',

  // Biometric login and MPIN
  TOUCH_ID_FLAG: 'Touch_id_flag',
  CHECK_MPIN: 'Mpin_status',
  MPIN_EXIST: 'Mpin_status_Check',
  MOBILE_MPIN: 'Mpin_mobile_number',
  PREF_MPIN_CHECK: 'pref mpin check',
  MENULOGINPRESSED: 'menu_login_press',

  // Send money, recipients and payment
  PREF_CURRENCY_CON: 'currencyConverter',
  PROMO_CODE: 'promo_code',
  PROMO_DETAIL: 'promo_detail',
  ONLY_PROMO: 'only_promo',
  AMOUNT_WITHOUT_PROMO: 'sender_amount_without_promo',
  PURPOSE_POPUP_DETAIL: 'purpose_detail',
  PURPOSEID: 'purpose_id',
  BENEID: 'bene_id',
  BENEAMT: 'bene_amt',
  DELIVERYMODEID: 'delivery_mode',
  TVOBENETYPEEQUI: 'beneficiary_recipient',
  TVORIBID: 'Recipient_request_id',
  CONVERSION_MODE: 'conversion_mode',
  DIFF_RATE: 'diffrate',
  ACCID: 'acc_id',
  ACCNUMB: 'Account_No',
  ACCNAME: 'Account_Name',
  TIDAL_TRANS_PRODID: 'Tidal_transfer product id',
  CONTEXT_STORAGE: 'context storage',
  REDIRECTED_PAYMENT_WINDOW: 'redirected to payment',
  SENT_TRANSFERS: 'sent_transfers',
  BEGUN_TRANSFER: 'begun_transfer',
  CONFIRMED_TRANSFERS: 'confirmed_transfers',
  TRANSACTION_DETAILS: 'Transaction_details',

  // Own bank accounts
  NEW_ACCOUNT: 'new_account',
  YODLEE_INFO: 'yodlee_info',
  YODLEESUPFLAG: 'yodlee_supported_flag',
  YODNICKNAME: 'yodlee_nickname',
  ACHACN_ID: 'acn_ach_id',
  REM_BANK_NAME: 'rem_bank_name',
  ABA_ROUTING_NO: 'aba_routing',
  ABA_ACC_TYPE: 'aba_account_type',
  ACCOUNT_REDIRECTION_FLAG: 'account_redirection_flag',
  FROM_SCREEN: 'from_screen',
  FIREFOX_INFO: 'firefox info',

  // Menus, ticker, notifications and web page
  ROUTER: 'router',
  NOTIFICATION_COUNT: 'notification_count',
  TICKER_TEXT: 'ticker_text',
  LOGIN_TICKER_TEXT: 'login_ticker_text',
  CLOSE_TICKER_FLAG: 'close_ticker_flag',
  CLOSE_TICKER_LOGIN_FLAG: 'close_ticker_login_flag',
  IS_FOOTER_VISIBLE: 'is_footer_visible',
  IS_IPHONE_X: 'iphone_x_or_greater',
  CLOSE_WEB_VIEW: 'close_web view',

  // Written by no page
  PREF_ROLE: 'role',
  PREF_PLAYERID: 'player_Id',
  ACTOR_DB_ACCESSIBLE: 'actor_db_access',
  FLOW_TYPE_TO_ACTOR_LIST: 'flow_to_actor_list',
  FLOW_TYPE: 'flow_type',
  PWORD: 'pword',
  PASSWORD: 'password',
  BENE_OWNER: 'beneficial_Owner',
  SOURCE_OF_FUND: 'Source_of_funds',
  MLNG_BENEID: 'mlng_BeneId',
  SECRET_KEY_UPDATION: 'secret_key_update',
  NAVIGATE_FROM: 'Differentiate_page',
  BILLER_NAME: 'Name_of_the_biller',
} as const;

export type StoredKey = (typeof StorageKey)[keyof typeof StorageKey];

/**
 * What belongs to one tab of the browser: the transfer that is being built there and its payment, a bank
 * account that is being added, and what a visitor has begun. Each tab keeps its own, through reloads, until
 * its session ends. Every other value is shared by all tabs.
 */
export const tabKeys: readonly StoredKey[] = [
  StorageKey.BEGUN_TRANSFER,
  StorageKey.PREF_CURRENCY_CON,
  StorageKey.AMOUNT_WITHOUT_PROMO,
  StorageKey.PROMO_CODE,
  StorageKey.PROMO_DETAIL,
  StorageKey.ONLY_PROMO,
  StorageKey.DIFF_RATE,
  StorageKey.BENEID,
  StorageKey.TVOBENETYPEEQUI,
  StorageKey.DELIVERYMODEID,
  StorageKey.BENEAMT,
  StorageKey.PURPOSEID,
  StorageKey.PURPOSE_POPUP_DETAIL,
  StorageKey.TVORIBID,
  StorageKey.REDIRECTED_PAYMENT_WINDOW,
  StorageKey.CSRF_TOKEN,
  StorageKey.SIGNUP_OTP_VERIFIED,
  StorageKey.OTP_STATUS,
  StorageKey.SIGN_UP,
  StorageKey.NEW_ACCOUNT,
];

/** What a link has told of a visitor. It stays with the tab until the visitor closes it or signs in. */
export const visitorKeys: readonly StoredKey[] = [StorageKey.SSO_REG_DATA, StorageKey.UTM_ARRAY];
