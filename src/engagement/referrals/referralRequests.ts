import type { Customer } from '#/core/customer';
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { repeatable } from '#/core/transport/repeatable';
import { post, type ApiResponse } from '#/core/transport/request';

interface ReferralCodeReply extends ApiResponse {
  result?: { REFERCODE?: string }[] | null;
}

/** The code by which friends name the customer when they sign up. */
export const myReferralsUniqueCode = (custId?: ServiceId) =>
  post<ReferralCodeReply>(
    '/referralsStatusList/myReferralsUniqueCode',
    { custId },
    serviceNames.REFERRAL_STATUS_LIST,
  );

/** What both letters to friends say of the customer. */
const senderOf = ({ userId, custId, instId, name, resCountryId }: Customer) => ({
  login: encodeBase64(userId),
  custId,
  instanceId: instId,
  uName: name,
  resCountryId,
});

/** Invites friends, whose addresses are joined by commas. The answer's `message` is "success". */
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
  /** Who has been reminded. */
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
        // The service wants these four letters.
        actMode: 'null',
        actEmails: email,
      },
      serviceNames.SEND_REFERRAL_REMINDER,
    ),
  );

/** A friend whom the customer has invited. */
export interface Referral {
  REFEMAIL?: string;
  /** When the invitation was sent. */
  REFDATE?: string;
  /** "Y" when the friend has registered, and when the friend's transaction is complete. */
  REGISTERED_FLAG?: string;
  REM_FLAG?: string;
  MAKERSTAMP?: string;
}

export interface ReferralListReply extends ApiResponse {
  result?: Referral[] | null;
}

/** The friends of whom a registration is awaited. */
export const myRegReferralsStatusList = (custId?: ServiceId) =>
  post<ReferralListReply>(
    '/referralsStatusList/myRegReferralsStatusList',
    { custId },
    serviceNames.MY_REGISTARTION_REFERRALS_STATUS_LIST,
  );

/** The friends of whom a transaction is awaited. */
export const myTxnReferralsStatusList = (custId?: ServiceId) =>
  post<ReferralListReply>(
    'referralsStatusList/myTxnReferralsStatusList',
    { custId },
    serviceNames.MY_TRANSACTION_REFERRALS_STATUS_LIST,
  );
