import type { ServiceId } from '#/core/store/deviceStore';
import type {
  DeclarationAnswers,
  PurposeDeclaration,
} from '#/sendmoney/details/purposeDeclaration';
import type { RecipientAccount, SubPurpose } from '#/sendmoney/details/transactionDetailsRequests';
import type { Benefit } from '#/sendmoney/home/benefits';
import type { ConversionSnapshot } from '#/core/transfer/conversionSnapshot';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import type { PromoDetail } from './promoDetail';
import type { RepeatObjections } from './sendMoneyRequests';

/** A purpose of the transfer as the customer chose it. */
export interface PurposeSelection {
  /** The service's id. */
  key?: ServiceId;
  /** The text that shows. */
  value?: string;
}

/** An entry of a list; sources of funds from a repeated transfer come without their key. */
export interface ListEntry {
  key?: number | string;
  value?: string;
}

/** When the transfer is sent, as the scheduling page lets the customer choose. */
export interface TransferSchedule {
  selectedRecurringTab?: boolean;
  selectedSendLaterTab?: boolean;
  selectedFrequency?: ListEntry | '';
  selectedMethod?: ListEntry | '';
  startDate?: string;
  endDate?: string;
  /** The number of transfers, as typed. */
  noOfTrans?: string;
}

/**
 * The transfer that is being built, in the app context. Each step adds its choices; what is not
 * chosen yet is absent.
 */
export interface TransferSelection extends DeclarationAnswers, TransferSchedule {
  senderAmt?: number | string;
  /** The amount of a recipient's request that the customer accepted. */
  acceptReqAmount?: number | string;
  conversionMode?: '1' | '2';
  /** "Transaction" for a transfer that repeats a past one. */
  fromPage?: string;
  fromPageRepeat?: string;
  /** The page from which the customer adds a recipient. */
  from?: string;
  transType?: 'selectedOneTimeTab' | 'selectedRecurringTab';
  landingInfoBeanObj?: LandingInfoBean;

  /**
   * The benefit as the customer left it with "Proceed". What it is worth stands in the price. The home takes it
   * up again on the way back.
   */
  promoCodeData?: Benefit;
  /** The promo code that the service has taken. */
  userPromoCodes?: string | null;

  selectedRecipientAccount?: RecipientAccount;
  /** The customer's own account, from which the money comes. */
  selectedSenderAccount?: object;
  /** A text, whichever request it came from. */
  deliveryModeId?: string;
  selectedPurposeForTransfer?: PurposeSelection;
  purposeId?: ServiceId;
  selectedSubPurposeCode?: SubPurpose;
  selectedSourceOfFunds?: ListEntry;
  sourceOfFundText?: string;
  /** The recipient or the purpose has been changed since the last "Review". */
  isUnreviewed?: boolean;
  /** What the service objects to in a repeated transfer. */
  messageError?: RepeatObjections;
}

declare module '#/core/transfer/newTransfer' {
  interface TransferChoices extends TransferSelection {}
}

declare module '#/core/AppContext' {
  interface AppContextValue {
    /** The reference of the identity check that a transfer waits for. */
    kycRefNo?: string;
    /** The customer's identity was still to be verified in this session; absent until the service has said it. */
    kycVerified?: boolean;
    /** Whether the customer's occupation, and the relationship to every recipient, are known. */
    occupationFlag?: boolean;
    allBeneRelFlag?: boolean;
    /** The next page tells that transfers of a fixed amount in rupees cannot be taken now. */
    showNoopPopUp?: boolean;
  }
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    currencyConverter: ConversionSnapshot;
    /** The amount without fee and benefit. */
    sender_amount_without_promo: number;
    promo_detail: PromoDetail;
    promo_code: string;
    only_promo: boolean;
    /** The better rate that the customer is offered, in paise. */
    diffrate: number | string;
    /** The chosen recipient: id, type and the way the money reaches the account. */
    bene_id: ServiceId;
    beneficiary_recipient: string;
    delivery_mode: ServiceId;
    /** The rupees of a repeated transfer. */
    bene_amt: number;
    purpose_id: ServiceId;
    purpose_detail: PurposeDeclaration;
    Recipient_request_id: ServiceId;
  }
}

/** Without a parameter the home starts a new transfer. */
export interface SendMoneyEntryParams {
  /** Back from the transaction details. */
  fromSelectDetailsPage?: boolean;
  /** Back from the summary, to change the amount. */
  editClicked?: boolean;
  /** The amount and the recipient of a request that the customer has accepted. */
  acceptReqAmount?: string;
  beneId?: ServiceId;
}

/** What a repeated transfer takes over from the past one. */
export type RepeatTransferSelection = Pick<
  TransferSelection,
  | 'selectedRecipientAccount'
  | 'sourceOfFundText'
  | 'selectedPurposeForTransfer'
  | 'selectedSubPurposeCode'
  | 'selectedSourceOfFunds'
  | 'senderAmt'
  | 'fromPage'
  | 'fromPageRepeat'
  | 'transType'
  | 'purposeId'
  | 'messageError'
  | 'conversionMode'
>;

/** What the scheduling page takes, and hands on with "Review". */
export interface TransferDetailsParams
  extends
    TransferSchedule,
    Pick<
      TransferSelection,
      | 'selectedRecipientAccount'
      | 'selectedSenderAccount'
      | 'selectedPurposeForTransfer'
      | 'selectedSubPurposeCode'
      | 'selectedSourceOfFunds'
      | 'sourceOfFundText'
      | 'senderAmt'
      | 'acceptReqAmount'
      | 'fromPage'
      | 'conversionMode'
      | 'transType'
      | 'messageError'
      | 'from'
    > {
  promoCodeData?: Benefit | '';
  standardCheck?: boolean;
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    SendMoneyForRegUser: SendMoneyEntryParams;
    SelectAccountDetails: RepeatTransferSelection | TransferDetailsParams;
    TransactionDetails: TransferDetailsParams;
    Confirmation: TransferDetailsParams;
    /** The page to which the form for a new recipient returns. */
    MyRecipients: { SelectAccountDetails?: 'SelectAccountDetails' };
  }
}
