import { operatorDetails } from './operatorDetails';

/**
 * The texts of single pages and forms, read through `messages`. Where a value stands inside a
 * sentence, the second half is named after the first, with `_Next`.
 */
export const messageGroups = {
  BUTTON_TITLE: {
    INFO: 'i',
    ADD_BANK_ACCOUNT: 'Add Bank Account',
    VERIFY_BANK_ACCOUNT: 'Verify Bank Account',
    VERIFIED_SUCCESFULLY: 'Bank account verification successful',
    VERIFY_YOUR_ACCOUNT: 'Verify Your Account',
    VALIDATE_YOUR_ACCOUNT: 'Validate Your Account',
    PENDING_SUBMISSION: 'Statement Submission Pending',
    INITIATE: 'Initiate',
    CANCEL: 'Cancel',
    CLOSE_ALPHA: 'Close',
    CLOSE_SYMBOL: '   X  ',
    VERIFY_ACCOUNT: 'Verify Account  >',
    ADD: 'Add',
    BACK: 'Back',
    REVIEW: 'Review  >',
    ACCOUNT_DETAILS: 'Account Details  >',
    VIEW_DETAILS: 'View Details',
    DELETE: 'Delete',
    ACCEPT: 'Accept',
    REJECT: 'Reject',
    SUBMIT: 'Submit',
    MANAGE_MY_ACC: {
      ONLINE_TRANSFER: 'Online Transfer',
      OFFLINE_TRANSFER: 'Offline(Tidal) Transfer',
    },
  },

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

  REASONS_FOR_TRANSFER: {
    TITLE: 'Specify reasons for transfer',
    ALMOST_DONE: 'Yay, you are almost done',
  },

  SENDER_DETAILS: {
    BASIC_BANK_DETAILS: 'Basic Bank Details',
    TITLE: 'Add Your Bank Account',
    BANK_ABA_ROUTING_NUMBER: 'ABA Routing Number',
    BANK_CLEARING_CODE: 'BSB / Bank Clearing Code',
    BANK_SORT_CODE: 'Bank Sort Code',
    BANK_CLEARING_CODE_INFO: '6 digit number printed on the bottom of the cheque',
    BANK_ABA_ROUTING_NUMBER_INFO: '9 digit number printed on the bottom of the cheque',
    ERROR_MSG_EMPTY_BANK_ABA_ROUTING_NUMBER: 'Please enter bank ABA number',
    ERROR_MSG_INVALID_BANK_ABA_ROUTING_NUMBER:
      'The routing number entered is invalid. Please enter a valid number',
    REMITTER_BANK_NAME: 'Bank Name',
    ACCOUNT_NUMBER: 'Account Number',
    ERROR_MSG_EMPTY_ACCOUNT_NUMBER: 'Please enter account number',
    ERROR_MSG_ACCOUNT_NUMBER_CONTAINS_ZERO: 'Invalid account number',
    ERROR_MSG_INVALID_ACCOUNT_NUMBER: 'Please enter a valid account number',
    ERROR_MSG_NUMERIC: 'Account number should be numeric. Please enter a valid account number.',
    ERROR_MSG_NUMERIC_CONFACC: 'Confirm account number should be numeric',
    ERROR_MSG_CORRECT_ACCOUNT_NUMBER: 'Please enter correct account number',
    ERROR_MSG_EXISTS_ACCOUNT_NUMBER: 'Account number already exists',
    CONFIRM_ACCOUNT_NUMBER: 'Confirm Account Number',
    ERROR_MSG_CONFIRM_ACCOUNT_NUMBER: 'Account number and confirm account number do not match',
    ERROR_MSG_INVALID_CONFIRM_ACCOUNT_NUMBER:
      'Confirmed account number doesn’t match with entered account number.Please enter a valid account number.',
    ERROR_MSG_EMPTY_CONFIRM_ACCOUNT_NUMBER: 'Please confirm account number',
    ACCOUNT_TYPE: 'Account Type',
    ERROR_MSG_ACCOUNT_TYPE: 'Please select account type',
    NICK_NAME: 'Nick Name',
    NICK_NAME_NO_SPECIAL_CHARACTERS:
      'Nick name cannot contain special characters. Please enter a valid nick name',
    ERROR_BLANK_ACCOUNT_NICK_NAME: 'Please enter nick name',
    ERROR_MSG_BLANK_ACCOUNT_NICK_NAME: 'Please enter nick name',
    ERROR_MSG_BLANK_ACCOUNT_BANK_NAME: 'Please enter bank name',
    ERROR_MSG_EXISTS_ACCOUNT_NICK_NAME:
      'Entered nick name already exists. Please enter any other nick name',
    MONEY_GOES_FROM: 'Oh no....here goes your money :(',
    ABA_NUMBER: 'bankABANumber',
    ACC_NUM: 'accountNumber',
    CONFIRM_ACC_NUM: 'confirmAccountNumber',
    ABA_NUMBER_LEN: 9,
    CLEARING_CODE_LEN: 6,
    ACC_NUM_LEN: 12,
    ACC_NUM_MIN_LEN: 3,
    ACC_NUM_MAX_LEN: 20,
    NICK_NAME_MAX_LEN: 50,
  },

  VIEW_BREAK_UP: {
    TITLE: 'Pricing Breakup ',
    SENDING: 'Sending:',
    YOU_SEND_IN_INR: 'Amount in INR:',
    TRANSFER_FESS: 'Transfer Fee:',
    GOODS_AND_SERVICE_TAX: 'Goods and Service Tax',
    FIXED_EXCHANGE_RATE: 'Exchange Rate:',
    PROMO_CODE_DISCOUNT: 'Promo Code Benefit:',
    TVO_Benefit: 'Promotion Amount:',
    TOTAL_AMOUNT_PAYBLE: 'Amount To Convert:',
    TOTAL_AMOUNT_RECEIVER_GETS: 'Amount for Receiver:',
    Preferential_Rewards_Benefit: 'Preferential Rate Benefit:',
  },

  VIEW_BANK_DETAILS: {
    TITLE: 'View Bank Account Details',
    LABEL_BANK_NAME: 'Bank Name',
    LABEL_BANK_ABA_NUMBER: 'Bank Sort Code/ Routing Number',
    LABEL_ACCOUNT_STATUS: 'Account Status',
    LABEL_REG_DATE: 'Account Registration Date',
  },

  customStyles: {
    stepIndicatorSize: 30,
    currentStepIndicatorSize: 40,
    separatorStrokeWidth: 1,
    currentStepStrokeWidth: 3,
    stepStrokeCurrentColor: '#e77817',
    stepStrokeWidth: 2,
    stepStrokeFinishedColor: '#e77817',
    stepStrokeUnFinishedColor: '#aaaaaa',
    separatorFinishedColor: '#e77817',
    separatorUnFinishedColor: '#aaaaaa',
    stepIndicatorFinishedColor: '#e77817',
    stepIndicatorUnFinishedColor: '#ffffff',
    stepIndicatorCurrentColor: '#e77817',
    stepIndicatorLabelFontSize: 13,
    currentStepIndicatorLabelFontSize: 16,
    stepIndicatorLabelCurrentColor: '#ffffff',
    stepIndicatorLabelFinishedColor: '#ffffff',
    stepIndicatorLabelUnFinishedColor: '#aaaaaa',
    labelColor: '#4a4a4a',
    labelSize: 18,
    currentStepLabelColor: '#4a4a4a',
    labelFontFamily: 'Mulish',
  },

  Confirm: {
    title: 'Please check the details',
    sender: 'Sender',
    custname: 'Anna Muster',
    address1: '12 Sample Street',
    address2: 'Second Floor',
    city: 'Frankfurt',
    pinCode: '60311',
    phone: '+49 69 5550100',
    bankname: 'Sample Bank',
    accountno: 'XXXXXX1234',
    transferAmount: 'Transfer Amount:',
    transferFees: 'Transfer Fees:',
    amountPayable: 'Amount Payable:',
    reciever: 'Receiver',
    customerName: 'Asha Sample',
    address3: '12 Sample Street',
    address4: 'Second Floor',
    cityName: 'Frankfurt',
    pin: '60311',
    phoneNo: '+49 69 5550100',
    bankname1: 'Sample Bank',
    accountno1: 'XXXXXX5678',
    convertedAmount: 'Converted Amount:',
    totalToRecipient: 'Total to Recipient:',
    expectedDateOfDelivery: 'Expected Date of Delivery',
    transferAmountValue: '10,000 USD',
    transferFeesValue: '+ 4.00 USD',
    amountPayableValue: '10,004.00 USD',
    convertedAmountValue: '710,000.00 INR',
    totalToRecipientValue: '710,000.00 INR',
    dateExpected: '29 Nov 2018',
  },

  Thankyoupage: {
    usdAmount: '10,000 USD',
    transferInitiated: 'Transfer initiated to',
    name: 'Asha Sample',
    expectedToReach: 'Expected to reach by',
    date: '29 Nov 2018',
    viewReciept: 'View Receipt',
    addToFav: 'Add to Favourite',
    trackingId: '12345678901',
    printReciept: 'Print Receipt',
  },

  Thank_you: {
    usdAmount: '10,000 USD',
    transferInitiated: 'Transfer initiated to',
    transferCancel: 'Could not initiate transfer to',
    name: 'Asha Sample',
    trackId: 'Your tracking ID is',
    trackIdValue: '12345678901',
    expectedToReach: '29 Nov 2018',
    printReciept: 'Print Receipt',
    addToFav: 'Add to Favourite',
    print: 'Print',
  },

  ConfirmPage: {
    Sender: 'Sender',
    TransferDetails: 'Transfer Details',
    Recipient: 'Recipient',
    todayDate: 'Todays Date',
    senderName: 'Sender Name',
    sourceOfFunds: 'Source Of Funds',
    sourceAccount: 'Source Account',
    amountToBeSent: 'Amount To Be Sent',
    estimatedDate: 'Estimated Date Of Delivery',
    recipientName: 'Recipient Name',
    purposeOfTransfer: 'Purpose Of Money Transfer',
    recipientBankAccount: 'Recipient Bank Account',
    amountToBeRecieved: 'Amount To Be Received',
  },

  Print_Reciept: {
    deliveryDate: 'Transaction Initiation Date',
    deliveryDateValue: '26 Nov 2018',
    deliveryDateEst: 'Est. Delivery Date:',
    deliveryDateEstValue: '29 Nov 2018',
    trackingNo: 'Tracking Number:',
    trackingNoValue: '12345678901',
    purposePayment: 'Purpose of Payment:',
    purposePaymentValue: 'Family maintenance',
    typeTransfer: 'Transfer Type:',
    typeTransferValue: 'Online',
    rateExchange: 'Exchange Rate:',
    rateExchangeValue: '1 USD = 71.00 INR',
  },

  viewDetail: {
    viewRecipientDetail: 'Recipient Details',
    bankDetail: "Recipient's Bank Details",
    bankName: 'Bank Name',
    accountNumber: 'Account Number',
    Ifsc: 'IFSC Code',
    Nickname: 'Nickname',
    recipientInfo: "Recipient's Info",
    FullName: 'Full Name',
    Nationality: 'Nationality',
    countryCode: 'Country Code',
    mobileNumber: 'Mobile Number',
    emailAddress: 'Email Address',
    recipientAddress: "Recipient's Address",
    address1: 'Address 1',
    address2: 'Address 2',
    pincode: 'Pincode',
    city: 'City',
    state: 'State',
    country: 'Country',
    Relationship: 'Relationship',
  },

  thankyou: {
    transferInitiated: 'Transfer Initiated',
    moneyRecievedLocal: 'Money Received in local currency',
    currencyConversion: 'Currency converted to INR',
    moneyRecieved: 'Money received in INR',
    CreditedAmount: 'Credited to recipients bank account',
  },

  ChangePassword: {
    ENTERED_PASSWORD_DOES_NOT_MATCH: 'Entered password does not match the current paassword',
    PLEASE_CHOOSE_ANOTHER_PASSWORD:
      'New password cannot be same as old password. Please choose another password',
    CHANGE_PASSWORD: 'Change Password',
    CURRENT_PASSWORD: 'Current Password',
    NEW_PASSWORD: 'New Password',
    CONFIRM_NEW_PASSWORD: 'Confirm New Password',
    CONFIRM_PASSWORD: 'Confirm Password',
    ERROR_INVALID_PASSWORD_NUMBERS: 'Password must contain atleast one number',
    ERROR_INVALID_PASSWORD_SPECIAL_CHARACTERS: 'Password must contain atleast one symbol',
    ERROR_INVALID_PASSWORD_ALPHABETS:
      'Password must contain atleast one upper case character number',
    ERROR_INVALID_PASSWORD_LENGTH: 'Password must be 8 characters long',
    PASSWORD_DOES_NOT_MATCH: 'Password does not match',
    ERROR_SHOULD_CONTAIN_UPPER_CASE: 'Password should contain atleast one upper case character',
    ERROR_INVALID_UPPER_CASE: 'Password must have atleast 1 upper case character',
    FORGOT_PASSWORD_TVO: 'Change Password',
  },

  resetPAssword: {
    login_id: 'Login ID',
    Temp_Pasword: 'Temporary password',
    New_Password: 'New password',
    Confirm_Password: 'Confirm password',
  },

  MPIN: {
    Current_MPIN: 'Current MPIN',
    New_MPIN: 'New MPIN',
    Confirm_MPIN: 'Confirm MPIN',
    Choose_Another_MPIN: 'New MPIN cannot be same as old MPIN. Please choose new MPIN',
    TARVELO_USERID: 'Tarvelo User ID',
  },

  LogoutConstants: {
    Share_your_valuable_feedback: 'We value your opinion',
    help_us_improve: 'Give a quick thumbs-up if you liked this new experience',
  },

  ADD_RECIPIENT_VALIDATION: {
    IECODE_LENGTH: 'IE code must be 10 character ',
    IECODE_SPECIAL: 'IE code should not contain special characters',
    NICK_NAME: 'Please enter nick name',
    FIRST_NAME: 'Please enter First name and Last name separated by space',
    FIRST_NAME_ONLY_LETTERS: 'Special characters are not allowed in name',
    FIRST_NAME_MAX_LENGTH: 'Maximum length of First Name is 20 letters',
    FIRST_NAME_RECIPIENT_MAX_LENGTH: 'Maximum length of First Name is 50 letters',
    FIRSTNAME_LENGTH: 'First name should be minimum of 3 letters. Please enter valid first name',
    LAST_NAME: 'Please enter last name',
    LAST_NAME_ONLY_LETTERS: 'Last name can contain only letters.Please enter valid last name',
    LAST_NAME_MAX_LENGTH: 'Maximum length of Last Name is 20 letters',
    LAST_NAME_MIN_LENGTH: 'Last name should be minimum of 3 letters. Please enter valid last name',
    MOBILE_NUMBER: 'Please enter mobile number',
    MOBILE_NUMBER_LENGTH: 'Mobile number must contain 10 digits. Please enter valid mobile number',
    VALID_MOBILE_NUMBER: 'Please enter valid mobile number',
    PHONE_NUMBER: 'Please enter phone number',
    PHONE_NUMBER_VALID: 'Please enter valid phone number',
    STD_CODE: 'Please enter area code',
    VALID_AREA_CODE: 'Please enter valid area code',
    ERROR_MSG_EMPTY_ACCOUNT_NUMBER: 'Please enter account number',
    VALID_US_MOBILE_NUMBER:
      "Mobile number can't begin with 0 or 1. Please enter valid mobile number",
    EMAIL_ID: 'Please enter email ID',
    VALID_EMAIL_ID:
      "Only '_’, '-’, '@' and '.' are allowed as special characters.Please enter valid email ID. ",
    VALID_50_EMAIL_ID: 'Maximum length of email ID is 50 letters. Please enter valid email ID',
    NICKNAME_LENGTH: 'Nickname name should be at least 3 characters.Please enter valid nick name',
    EXISTNICKNAME: 'Entered nick name already exists. Please enter another nick name',
    NICKNAME_VALID: 'Nick name can only contain letters or number. Please enter valid nick name',
    ADDRESS_ONE: 'Please enter address line 1',
    ADDRESS_TWO: 'Please enter address line 2',
    VALID_ADDRESS:
      "Only ' -’, ‘/ ', ',' and ‘.’ are allowed as special characters. Please enter valid address ",
    ADDRESS_ONE_LENGTH: 'Address line 1 should be at least 3 characters',
    ADDRESS_TWO_LENGTH: 'Address line 2 should be at least 3 characters',
    PINCODE: 'Please enter pincode',
    PINCODE_LENGTH: 'Pin code should be of 6 digits Please enter a valid Pincode',
    ENTITY_NAME: 'Please enter entity name',
    VALID_ENTITY_NAME: 'Entity name should be at least 3 characters',
    MAX_ENTITY_NAME: 'Maximum length of entity name is 100 characters',
    ENTITY_SPECIAL: 'Only - , & @ . space and brackets are allowed as special characters',
    IFSC_CODE: 'Please enter valid IFSC code',
    VALID_IFSC: 'Please enter valid IFSC code',
    SELECT_BANK_NAME: 'Please select bank name',
    SELECT_CITY_NAME: 'Please select city name',
    SELECT_BRANCH_NAME: 'Please select branch name',
    SELECT_AREA_CODE: 'Please enter area code',
    AREA_CODE_VALID: 'Please enter valid area code',
    SELECT_STATE_NAME: 'Please select recipient’s state of residence',
    SELECT_COUNTRY_NAME: 'Please select recipient’s country of residence',
    SELECT_CITY_ADDRESS: 'Please enter recipient’s city of residence',
    CITY: 'Please enter the city',
    CITY_LENGTH: 'City should be at least 3 characters. Please enter a valid city',
  },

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
      'Login to Quorlan Bank Tarvelo to send money from Europe to India and to follow your transfers.',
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

  TIDAL_RECEIPT: {
    wire_Transfer: 'Wire Transfer Form',
    please_complete: 'Please complete your Tidal transfer transaction as explained below:',
    tvo_trackNo: 'Tarvelo Tracking No. is ',
    unique_track: 'THIS IS A UNIQUE TRACKING NUMBER AND IS VALID ONLY FOR THIS TRANSACTION.',
    instruction:
      'The instructions for the details of the wire transfer have been revised. Please print this form and hand it over to your local bank along with the payment instructions.',
    bank_copy: 'Bank Copy',
    customer_copy: 'Customer Copy',
    imp_instuction1:
      '1. Please note all the above details are mandatory and to be provided in the wire transfer payment.',
    imp_instuction2: '2. Please debit my / our account number ',
    imp_instruction2_Next: ' for affecting the remittance',
    imp_instuction3:
      '3. Please ensure that the following details are necessarily mentioned in the funds transfer instructions',
    imp_instuction3A:
      '(a) Beneficiary Name and Address details as specified above, in Beneficiary Information field.',
    imp_instuction3B: '(b) Reference number for this transaction ',
    imp_instruction3B_Next:
      ' in the "Sender to Receiver Information/Payment Detail for Beneficiary bank" field.',
    imp_instuction3C:
      'The above details are essential. In their absence the transfer may get rejected or delayed.',
    imp_instuction4:
      '4. Kindly ensure that the funds transfer is initiated as a CUSTOMER PAYMENT and NOT as Bank To Bank Payment',
    handover_bankCopy:
      'The customer copy is for your records. Hand over only the "Bank Copy" to your local bank.',
    cust_payment_instuction: 'Forwarding by CUSTOMER PAYMENT instruction:',
    ensure_details:
      'Please ensure that the following details are necessarily mentioned in the funds transfer instructions:',
    details1:
      '1. Beneficiary Name and Address details as specified above, in Beneficiary Information field.',
    details2: '2. Reference number for this transaction ',
    details2_Next:
      ' in the "Sender to Receiver Information/Payment Detail for Beneficiary bank" field',
    essential_fund:
      'The above details are essential for the transfer of funds. In their absence the transfer may get rejected or delayed.',
    kindly_ensure:
      'Kindly ensure that the funds transfer is initiated as a CUSTOMER PAYMENT and NOT as Bank To Bank Payment',
    cust_imp_instruction1:
      'This facility must not be used for transfers by internet banking or domestic clearing to the account of Quorlan Bank that is named for pay-ins.',
    cust_imp_instruction2:
      'Please have the funds transferred only through the correspondent bank named in this form.',
    cust_imp_instruction3:
      'Quorlan Bank is not responsible for delays in transfers that lack a valid tracking number or other details, or that are sent through any other correspondent account.',
    cust_imp_instruction4:
      'Timeline: If the beneficiary has an account with any branch of Quorlan Bank, the remitted amount reaches him within one banking day (excluding Saturdays, Sundays and other banking holidays in the remitting country and in India) of receipt of funds in our Nostro account. This typically amounts to two banking days from the date of your giving wire transfer instructions to your local bank.',
    cust_imp_instruction5:
      'If the beneficiary does not have an Quorlan Bank account, we will send the funds for electronic clearing for credits to nonQuorlan Bank accounts or will dispatch a demand draft within 12 banking days of receipt of funds in our Nostro account.The beneficiary typically receives the credit / demand draft within a maximum of four additional days.',
    cust_imp_instruction6: 'Quorlan Bank is not responsible for delays caused by your local bank.',
    cust_kindly_note1: 'Your transfer will be initiated only once you have funded it.',
    cust_kindly_note2:
      'Please note that the confirmed exchange rate and the date funds will be available, as mentioned above, is applicable only if we receive the exact foreign currency amount of ',
    cust_kindly_note2_Next: ' (the “Validity Date”) with complete and correct details.',
    cust_kindly_note3:
      'In case we receive the funds after the Validity Date, we may, at our sole discretion, either cancel the transaction and return the funds to you, or process your request.In case we receive the funds after 5 business days from the date the transaction is initiated, Quorlan Bank may process your request at the rate as applicable on the date and time of conversion of your funds.',
    cust_kindly_note4: 'What is Validity date?',
    cust_kindly_note5:
      'Validity date is the date when funds are available to Quorlan Bank in India for further processing and disbursal to receiver.',
    cust_kindly_note6:
      'Our correspondent bank receives the funds within the clearing cycle of the remitting country. The money is available to Quorlan Bank in India on the next working day.',
    cust_kindly_note7:
      'Only when we receive all the above mandatory details which are matching with your Transaction details, we will be able to process your transaction.The Tracking number ',
    cust_kindly_note7_Next: ' is unique and only valid for this transaction.',
    cust_kindly_note9:
      'In certain circumstances the funds will be delivered to the recipient after the availability date set forth on the confirmation page. Your transfer may be placed on hold for up to 60 days to comply with requirements related to fraud prevention, antimony laundering, or the requirements of the Office of Foreign Assets Control.',
    cust_kindly_note10:
      'Timelines exclude banking holidays and Saturday, Sunday in United States of America and in India.',
    cust_kindly_note11: ' to view the list of banking holidays',
    cust_kindly_note12:
      'If you provide us with an incorrect account number or bank details for the recipient, you may lose the entire amount of funds transferred.',
    cust_kindly_note13:
      "Recipient may receive less due to fees charged by the recipient's bank or foreign taxes.",
    cust_kindly_note14: `You have a right to dispute errors in your transaction. If you think there is an error, contact us within 180 days at ${operatorDetails.tollFreeNumber} or ${operatorDetails.supportEmail}.`,
    cust_kindly_note15:
      'You may cancel the transfer before you hand over the payment instructions to your local bank by not handing them over. After that, please ask your local bank to cancel the wire transfer and inform us before the funds are converted.',
    Query: 'For questions or complaints about Quorlan Bank NY, contact:',
    consumer: 'Consumer Financial Protection Bureau',
    telephone_no: operatorDetails.consumerAgencyNumbers,
  },

  repeatErrormessage: {
    recAccError:
      'The recipient account selected is not active. Please select a different recipient.',
    sourceAccError: 'Your Bank account is not active. Please select a different account.',
    purpooseOfTransferErr: 'Please select a valid Purpose of Transfer.',
    subPurposeErr: 'Please select a valid Sub-Purpose of Transfer.',
    sourceOfFundsErr: 'Please select a valid Source of Funds.',
  },
} as const;
