import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { PurposeDeclaration } from '#/sendmoney/details/purposeDeclaration';
import { readStoredTransfer, type StoredTransfer } from '#/sendmoney/details/transferDetails';
import type { PromoDetail } from '#/sendmoney/promoDetail';
import type { TransferDetailsParams } from '#/sendmoney/sendMoneyContext';
import type { ChosenSchedule } from './codeSchedule';

/** The page's parameters, all of them optional. */
export interface ConfirmParams
  extends
    ChosenSchedule,
    Pick<
      TransferDetailsParams,
      'selectedSourceOfFunds' | 'sourceOfFundText' | 'selectedSubPurposeCode' | 'acceptReqAmount'
    > {
  response?: { senderBankName?: string; senderAccNum?: string; receName?: string };
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    Confirm: ConfirmParams;
  }
}

/** A transfer to confirm with a one-time password, as the earlier steps have stored it. */
export interface OtpTransfer extends StoredTransfer {
  chosen: ConfirmParams;
  custType?: string;
  deliveryMode?: ServiceId;
  purposeId?: ServiceId;
  declaration?: PurposeDeclaration;
  promoCode?: string;
  promoDetail?: PromoDetail;
  diffRate?: number | string;
  routingNumber?: string;
  /** The recipient's request for money that the transfer answers. */
  requestId?: ServiceId;
}

/** Returns undefined if the transfer has no price, no recipient or no purpose. */
export async function readOtpTransfer(chosen: ConfirmParams): Promise<OtpTransfer | undefined> {
  const transfer = await readStoredTransfer();
  const purposeId = await getPrefData(StorageKey.PURPOSEID);
  if (!transfer?.recipientId || !purposeId) return undefined;
  return {
    ...transfer,
    chosen,
    custType: await getPrefData(StorageKey.CUSTTYPE),
    deliveryMode: await getPrefData(StorageKey.DELIVERYMODEID),
    purposeId,
    declaration: await getPrefData(StorageKey.PURPOSE_POPUP_DETAIL),
    promoCode: await getPrefData(StorageKey.PROMO_CODE),
    promoDetail: await getPrefData(StorageKey.PROMO_DETAIL),
    diffRate: await getPrefData(StorageKey.DIFF_RATE),
    routingNumber: await getPrefData(StorageKey.ABA_ROUTING_NO),
    requestId: await getPrefData(StorageKey.TVORIBID),
  };
}

/** What is sent to whom: identifies a sent transfer on the device. */
export const contentOfOtpTransfer = ({ snapshot, recipientId }: OtpTransfer) => ({
  amount: snapshot.senderAmt,
  recipient: recipientId,
});
