import { askOrNothing } from '#/core/screen/ask';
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

/** The purposes of a list, each by the text that the page shows; a refused list has none. */
export const purposesOf = (
  { status, result }: PurposeListReply,
  text: 'PURPOSEDESCRIPTION' | 'USMAINPURPOSEDESC',
): PurposeSelection[] =>
  rowsOf(isSuccess(status) ? result : [], [text]).map((row) => ({
    key: row.PURPOSEID,
    value: row[text],
  }));

/** Keeps the chosen purpose for the later steps. What was declared for another one goes. */
export function storePurpose({ key }: PurposeSelection) {
  void removePrefData(StorageKey.PURPOSE_POPUP_DETAIL);
  storePrefData(StorageKey.PURPOSEID, key);
}

/** Keeps a purpose that needs a declaration, with it. */
export function storeDeclared(purpose: PurposeSelection = {}, declaration: PurposeDeclaration) {
  storePurpose(purpose);
  storePrefData(StorageKey.PURPOSE_POPUP_DETAIL, declaration);
}

/** The transfer has no purpose any more. */
export const forgetPurpose = () =>
  removeStoredValues([StorageKey.PURPOSEID, StorageKey.PURPOSE_POPUP_DETAIL]);

/** Without the declaration the purpose does not count. Who comes back to it may have declared before. */
async function forgetUndeclared() {
  if (!(await getPrefData(StorageKey.PURPOSE_POPUP_DETAIL))) await forgetPurpose();
}

/**
 * Finds out whether the chosen purpose needs a declaration. No transfer goes to the summary before
 * the service has said so.
 */
export class PurposeCheck {
  /** The purpose for which the answer is missing. */
  private openId?: ServiceId;
  private lastQuestion?: object;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly makeAPICall: MakeAPICall,
    /**
     * Takes the service's code of a purpose that needs a declaration, or nothing. Tells whether the
     * customer has to declare something now.
     */
    private readonly onAnswer: (declarationCode?: ServiceId) => boolean,
  ) {}

  /** The customer has chosen a purpose. */
  start(purposeId?: ServiceId) {
    this.stop();
    this.openId = purposeId;
    if (purposeId) void this.ask(purposeId, { isSilent: true });
  }

  /** The purpose comes from an earlier visit. A declaration opens only once the page has come to rest. */
  startLater(purposeId: ServiceId) {
    this.stop();
    this.openId = purposeId;
    this.timer = setTimeout(() => this.start(purposeId), 600);
  }

  /** The purpose no longer counts. */
  stop() {
    clearTimeout(this.timer);
    this.openId = undefined;
    this.lastQuestion = undefined;
  }

  /** Whether the transfer can go on. A missing answer is asked for again. */
  async isPassed(): Promise<boolean> {
    clearTimeout(this.timer);
    return !this.openId || this.ask(this.openId);
  }

  private async ask(purposeId: ServiceId, options?: { isSilent: boolean }): Promise<boolean> {
    const question = GetPurposePopup(purposeId);
    this.lastQuestion = question;
    const reply = await askOrNothing(this.makeAPICall, question, options);
    if (!reply || question !== this.lastQuestion) return false;
    this.stop();
    const isOpen = this.onAnswer(declarationCode(reply));
    if (isOpen) void forgetUndeclared();
    return !isOpen;
  }
}
