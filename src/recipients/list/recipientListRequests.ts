/*
 * Defines the rows that the service returns for recipients and requests for money, and builds the
 * requests that list, answer, view, delete and update them. The functions only describe a request;
 * the pages send it and deal with failures. The field names are the service's own and differ
 * between calls, so the functions translate from a row's names to those that each call expects. A
 * row should therefore be kept whole, as later calls send back fields that are never displayed.
 */
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post, type ApiResponse } from '#/core/transport/request';
import type { ListReply } from '#/core/transport/rows';

/**
 * All fields are optional, so code that reads a row has to cope with a missing one, even the ID.
 */
export interface RecipientListRow {
  BENEID?: ServiceId;
  /**
   * Not displayed, but sent along with the ID to view or delete the recipient.
   */
  BENETYPE?: string;
  BENENAME?: string;
  NICKNAME?: string;
  BANK?: string;
  ACCNO?: string;
  /**
   * Shown on the cards in the app and in the confirmation of a deletion; the browser's list shows
   * `ACCNO`.
   */
  MASKEDACCNO?: string;
  /** Shown in the list; the search uses `BENESTATUS`. */
  BENE_STATUS?: string;
  BENESTATUS?: string;
  /** The recipient's relationship to the customer; missing until the customer has chosen one. */
  BENERELATION?: string | null;
  /**
   * Only carried along, so that saving the relationships can send it back unchanged.
   */
  POLICY?: string;
}

/** A request for money from somebody in India. */
export interface RecipientRequestRow {
  /**
   * Identifies the request when it is answered, and serves as its key in the list.
   */
  SRNO?: string;
  NAME?: string;
  AMOUNT?: string;
  BANKNAME?: string;
  ACCNO?: string;
  ACCOUNTNUMBER?: string;
  PURPOSE?: string;
  TVORIBID?: ServiceId;
  /** "PENDING" or missing while the request can be answered. */
  TVOSTATUS?: string;
}

/**
 * The details sit beside the reply's own status and message, not in a nested object, so the reply
 * itself can be shown as the record.
 */
export interface RecipientDetailsRecord extends ApiResponse {
  ACCOUNTNUMBER?: ServiceId | null;
  MICRCODE?: string;
  BANKNAME?: string;
  NICKNAME?: string;
  FULLNAME?: string;
  BENERELATION?: string | null;
  EMAIL?: string;
  CITYDESC?: string;
}

/**
 * This call names the instance `instanceId`, while the one for the details names it `instId`.
 */
export const GetMyRecipientList = (custId?: ServiceId, instanceId?: ServiceId) =>
  post<ListReply<RecipientListRow>>(
    '/managerecipients/myRecipientList',
    { custId, instanceId },
    serviceNames.MY_RECIPIENT_LIST,
  );

/**
 * The user ID is sent in Base64, as it is when a request is answered. That is a mere encoding and
 * hides nothing.
 */
export const GetMyRecipienRequesttList = (userId?: string, countryId?: ServiceId) =>
  post<ListReply<RecipientRequestRow>>(
    '/managerecipients/myRecReqList',
    { loginId: encodeBase64(userId), countryId },
    serviceNames.MY_RECIPIENT_REQUEST_LIST,
  );

/**
 * The customer's fields that the calls below pick from. All are optional, so a caller can pass the
 * customer as it was read.
 */
interface Owner {
  custId?: ServiceId;
  userId?: string;
  instId?: ServiceId;
  resCountryCode?: string;
  resCountryId?: ServiceId;
}

export interface AnswerReply extends ApiResponse {
  /** The recipient for an accepted request. */
  tvoribBeneid?: ServiceId;
}

/** Accepts ("A") or rejects ("R") a request for money. */
export const acceptDetails = (
  { custId, userId, resCountryCode, resCountryId }: Owner,
  { SRNO }: RecipientRequestRow,
  processflag: 'A' | 'R',
) =>
  post<AnswerReply>(
    '/managerecipients/AcceptReject',
    {
      ribReq: encodeBase64(SRNO),
      processflag,
      login: encodeBase64(userId),
      custId,
      resCountryCode,
      userType: null,
      lBean: null,
      resCountryId,
    },
    serviceNames.MY_RECIPIENT_LIST,
  );

/**
 * Takes the row rather than an ID, since the service wants the recipient's type as well.
 */
export const deleteDetails = ({ custId }: Owner, { BENEID, BENETYPE }: RecipientListRow) =>
  post(
    '/managerecipients/actRemoveBene',
    { perBeneId: BENEID, beneType: BENETYPE, custId },
    serviceNames.MY_RECIPIENT_LIST,
  );

/**
 * Goes to a path under `moneytransfer`, unlike the other calls here, but under the same service
 * name as the list.
 */
export const GetViewDetails = ({ custId, instId }: Owner, { BENEID, BENETYPE }: RecipientListRow) =>
  post<RecipientDetailsRecord>(
    '/moneytransfer/actRetrieveBene',
    { instId, beneId: BENEID, beneType: BENETYPE, custId },
    serviceNames.MY_RECIPIENT_LIST,
  );

/** Saves the recipients' relationships to the customer. The service expects all recipients. */
export const GetUpdateReceipent = (recipients: readonly RecipientListRow[]) =>
  post(
    '/managerecipients/updateReceipent',
    {
      beneRelationList: recipients.map((recipient) => ({
        beneName: recipient.BENENAME,
        beneId: recipient.BENEID,
        BENESTATUS: recipient.BENESTATUS,
        nickName: recipient.NICKNAME,
        accNo: recipient.ACCNO,
        beneStatus: recipient.BENE_STATUS,
        policy: recipient.POLICY,
        beneRelation: recipient.BENERELATION,
      })),
    },
    serviceNames.MY_RECIPIENT_LIST,
  );
