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

export interface PurposeSelection {
  /** The service's id for the purpose. */
  key?: ServiceId;
  /** The text to show. */
  value?: string;
}

/** An entry in a list of choices. The source of funds of a repeated transfer lacks its key. */
export interface ListEntry {
  key?: number | string;
  value?: string;
}

/** When the transfer is sent, as chosen on the scheduling page. */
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

/** The current transfer, in the app context. Each step adds its choices, undefined until then. */
export interface TransferSelection extends DeclarationAnswers, TransferSchedule {
  senderAmt?: number | string;
  /** The amount of a recipient's request that the customer has accepted. */
  acceptReqAmount?: number | string;
  conversionMode?: '1' | '2';
  /** "Transaction" for a transfer that repeats a past one. */
  fromPage?: string;
  fromPageRepeat?: string;
  /** The page that the customer left to add a recipient. */
  from?: string;
  transType?: 'selectedOneTimeTab' | 'selectedRecurringTab';
  landingInfoBeanObj?: LandingInfoBean;

  /**
   * The benefit at the time of "Proceed". Its value is part of the price. The home page restores it
   * when the customer comes back.
   */
  promoCodeData?: Benefit;
  /** The promo code that the service has accepted. */
  userPromoCodes?: string | null;

  selectedRecipientAccount?: RecipientAccount;
  /** The customer's own account that the money comes from. */
  selectedSenderAccount?: object;
  /** Always a string, whichever response it comes from. */
  deliveryModeId?: string;
  selectedPurposeForTransfer?: PurposeSelection;
  purposeId?: ServiceId;
  selectedSubPurposeCode?: SubPurpose;
  selectedSourceOfFunds?: ListEntry;
  sourceOfFundText?: string;
  /** The recipient or the purpose has changed since the last "Review". */
  isUnreviewed?: boolean;
  /** The service's objections to a repeated transfer. */
  messageError?: RepeatObjections;
}

declare module '#/core/transfer/newTransfer' {
  interface TransferChoices extends TransferSelection {}
}

declare module '#/core/AppContext' {
  interface AppContextValue {
    /** The reference number of the identity check that a transfer is waiting for. */
    kycRefNo?: string;
    /**
     * Contrary to its name: whether the customer's identity still had to be verified in this
     * session. Undefined until the service has responded.
     */
    kycVerified?: boolean;
    /** Whether the customer's occupation and the relationship to every recipient are known. */
    occupationFlag?: boolean;
    allBeneRelFlag?: boolean;
    /** Opens the `FixedRupeeAlert` of the current page. */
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
    /** The chosen recipient: id, type and how the money reaches the account. */
    bene_id: ServiceId;
    beneficiary_recipient: string;
    delivery_mode: ServiceId;
    /** The rupee amount of a repeated transfer. */
    bene_amt: number;
    purpose_id: ServiceId;
    purpose_detail: PurposeDeclaration;
    Recipient_request_id: ServiceId;
  }
}

/** Without `fromSelectDetailsPage` or `editClicked`, the home page starts a new transfer. */
export interface SendMoneyEntryParams {
  /** The customer comes back from the transaction details. */
  fromSelectDetailsPage?: boolean;
  /** The customer comes back from the summary, to change or view the amount. */
  editClicked?: boolean;
  /** The amount and the recipient of an accepted request. The home page doesn't use them yet. */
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

/** What the scheduling page is opened with, and passes on after "Review". */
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
    /** The page to return to from the form for a new recipient. */
    MyRecipients: { SelectAccountDetails?: 'SelectAccountDetails' };
  }
}
