import type { Customer } from '#/core/customer';
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { repeatable } from '#/core/transport/repeatable';
import { post, type ApiResponse } from '#/core/transport/request';

interface ReferralCodeReply extends ApiResponse {
  result?: { REFERCODE?: string }[] | null;
}

/** Requests the code that friends enter when they sign up. */
export const myReferralsUniqueCode = (custId?: ServiceId) =>
  post<ReferralCodeReply>(
    '/referralsStatusList/myReferralsUniqueCode',
    { custId },
    serviceNames.REFERRAL_STATUS_LIST,
  );

/** The customer's details in both kinds of email to friends. */
const senderOf = ({ userId, custId, instId, name, resCountryId }: Customer) => ({
  login: encodeBase64(userId),
  custId,
  instanceId: instId,
  uName: name,
  resCountryId,
});

/** Invites friends by comma-separated addresses. On success, the `message` is "success". */
export const sendReferal = (customer: Customer, emails: string) =>
  repeatable(
    'referral',
    post(
      '/referralsStatusList/sendReferal',
      {
        ...senderOf(customer),
        invites: '',
        mode: '',
        emails,
        actMode: 'ADD',
        actEmails: emails,
      },
      serviceNames.SEND_REFERRAL,
    ),
  );

interface ReminderReply extends ApiResponse {
  /** The address that the reminder was sent to. */
  emailId?: string | null;
}

export const referralSendReminder = (customer: Customer, email: string) =>
  repeatable<ReminderReply>(
    'reminder',
    post(
      'referralsStatusList/ReferralSendReminder',
      {
        ...senderOf(customer),
        invites: 'invites',
        mode: 'REMIND',
        emails: email,
        // The service expects the text "null".
        actMode: 'null',
        actEmails: email,
      },
      serviceNames.SEND_REFERRAL_REMINDER,
    ),
  );

/** An invited friend. */
export interface Referral {
  REFEMAIL?: string;
  /** When the invitation was sent. */
  REFDATE?: string;
  /** "Y" once the friend has registered, and once the friend's transaction is complete. */
  REGISTERED_FLAG?: string;
  REM_FLAG?: string;
  MAKERSTAMP?: string;
}

export interface ReferralListReply extends ApiResponse {
  result?: Referral[] | null;
}

/** Lists the friends who haven't registered yet. */
export const myRegReferralsStatusList = (custId?: ServiceId) =>
  post<ReferralListReply>(
    '/referralsStatusList/myRegReferralsStatusList',
    { custId },
    serviceNames.MY_REGISTARTION_REFERRALS_STATUS_LIST,
  );

/** Lists the friends who have registered, whether their transaction is complete or not. */
export const myTxnReferralsStatusList = (custId?: ServiceId) =>
  post<ReferralListReply>(
    'referralsStatusList/myTxnReferralsStatusList',
    { custId },
    serviceNames.MY_TRANSACTION_REFERRALS_STATUS_LIST,
  );
