import { tryAsk } from '#/core/screen/ask';
import {
  getPrefData,
  removePrefData,
  removeStoredValues,
  storePrefData,
  type ServiceId,
} from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import type { PurposeSelection } from '#/sendmoney/sendMoneyContext';
import { declarationCode, type PurposeDeclaration } from './purposeDeclaration';
import { GetPurposePopup, type PurposeListReply } from './transactionDetailsRequests';

/** Returns the purposes in a response, labelled with the field `text`; none if it's a refusal. */
export const purposesOf = (
  { status, result }: PurposeListReply,
  text: 'PURPOSEDESCRIPTION' | 'USMAINPURPOSEDESC',
): PurposeSelection[] =>
  rowsOf(isSuccess(status) ? result : [], [text]).map((row) => ({
    key: row.PURPOSEID,
    value: row[text],
  }));

/** Stores the purpose for the later steps, and removes any stored declaration. */
export function storePurpose({ key }: PurposeSelection) {
  void removePrefData(StorageKey.PURPOSE_POPUP_DETAIL);
  storePrefData(StorageKey.PURPOSEID, key);
}

/** Stores a purpose together with its declaration. */
export function storeDeclared(purpose: PurposeSelection = {}, declaration: PurposeDeclaration) {
  storePurpose(purpose);
  storePrefData(StorageKey.PURPOSE_POPUP_DETAIL, declaration);
}

export const forgetPurpose = () =>
  removeStoredValues([StorageKey.PURPOSEID, StorageKey.PURPOSE_POPUP_DETAIL]);

/**
 * Removes the stored purpose, unless its declaration is stored, too: customers who come back to a
 * purpose may have made one before.
 */
async function forgetUndeclared() {
  if (!(await getPrefData(StorageKey.PURPOSE_POPUP_DETAIL))) await forgetPurpose();
}

/**
 * Finds out whether the selected purpose needs a declaration. No transfer gets to the summary
 * before the service has said so.
 */
export class PurposeCheck {
  /** The purpose that the service has yet to answer for. */
  private openId?: ServiceId;
  private lastQuestion?: object;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly makeAPICall: MakeAPICall,
    /**
     * Gets the service's code if the purpose needs a declaration, otherwise undefined. Returns
     * whether the customer has to make the declaration now.
     */
    private readonly onAnswer: (declarationCode?: ServiceId) => boolean,
  ) {}

  /** Call when the customer has selected a purpose. */
  start(purposeId?: ServiceId) {
    this.stop();
    this.openId = purposeId;
    if (purposeId) void this.ask(purposeId, { isSilent: true });
  }

  /**
   * Call for a purpose from an earlier visit. Waits until the page has settled before asking, so
   * that no declaration opens too early.
   */
  startLater(purposeId: ServiceId) {
    this.stop();
    this.openId = purposeId;
    this.timer = setTimeout(() => this.start(purposeId), 600);
  }

  /** Call when the purpose no longer counts. */
  stop() {
    clearTimeout(this.timer);
    this.openId = undefined;
    this.lastQuestion = undefined;
  }

  /** Whether the transfer can go on. Asks the service again if its response is missing. */
  async isPassed(): Promise<boolean> {
    clearTimeout(this.timer);
    return !this.openId || this.ask(this.openId);
  }

  private async ask(purposeId: ServiceId, options?: { isSilent: boolean }): Promise<boolean> {
    const question = GetPurposePopup(purposeId);
    this.lastQuestion = question;
    const reply = await tryAsk(this.makeAPICall, question, options);
    if (!reply || question !== this.lastQuestion) return false;
    this.stop();
    const isOpen = this.onAnswer(declarationCode(reply));
    if (isOpen) void forgetUndeclared();
    return !isOpen;
  }
}
