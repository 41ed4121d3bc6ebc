/*
 * Handles what customers do besides sending money: they leave feedback, look up rewards, and
 * invite or remind friends. Feedback is appended to the bank's list, while invitations live in the
 * customer's own referrals. An invitation adds entries to these, the two status lists split them
 * by hasRegistered, and a reminder looks one up again. Nothing in these handlers changes
 * hasRegistered or hasSentMoney after an entry is created.
 */
import type { Customer, Referral } from '../bank/customer';
import { rewardsOf } from '../bank/rewards';
import { all, encoded, filled, id, is, like, type Form } from '../fields';
import { instance, residence } from '../knownIds';
import { identified, signedIn, type Operations } from '../operation';

/** Once a customer has signed out, the browser no longer knows the user id. */
const encodedOrEmpty: Form = {
  is: `${encoded.is} or empty`,
  holds: (value) => value === '' || encoded.holds(value),
};

/**
 * One reason, as a group, so that the feedback form can repeat it after commas. 'App is
 * slow,Other' fits, but a trailing comma does not. No reason may contain a comma itself, because
 * the stored text is split at commas.
 */
const reason = '(Difficult to transact|App is slow|TAT related|Rates Related|Other)';

/** The fields that say who invites or reminds a friend. */
const sender = {
  login: encoded,
  custId: id,
  instanceId: instance,
  uName: filled,
  resCountryId: residence,
};

export const engagementOperations: Operations = {
  '/feedback/saveFeedback': identified(
    {
      emailId: encodedOrEmpty,
      getNoOfStars: is(1, 2, 3, 4, 5),
      getFeedbackOptns: like(new RegExp(`^(${reason}(,${reason})*)?$`), 'App is slow,Other'),
      getFeedbackDesc: like(/^[a-z ]*$/i, 'The list is long'),
      loginId: encodedOrEmpty,
    },
    ({ fields }, { bank, userId }) => {
      // The customer is looked up by user ID and stored as found. Splitting an empty text gives
      // one empty reason, which the filter removes, so feedback without reasons gets an empty
      // list.
      bank.feedback.push({
        customer: bank.findCustomer(userId),
        stars: Number(fields.getNoOfStars),
        reasons: String(fields.getFeedbackOptns).split(',').filter(Boolean),
        description: String(fields.getFeedbackDesc),
      });
      return { status: 'success', message: 'Thank you for your feedback.' };
    },
  ),

  '/rewards/rewardsApi': signedIn(
    {
      l_catgflag: is(true),
      custId: id,
      ...all(is(''), 'showUserFlag', 'userFlag', 'nextUserFlag'),
    },
    (_payload, { bank, customer }) => ({
      status: 'success',
      ...rewardsOf(customer, bank.prices),
    }),
  ),

  '/referralsStatusList/myReferralsUniqueCode': signedIn(
    { custId: id },
    (_payload, { customer }) => ({
      status: 'success',
      result: [{ REFERCODE: `TVO${customer.custId}` }],
    }),
  ),

  '/referralsStatusList/sendReferal': signedIn(
    {
      ...sender,
      invites: is(''),
      mode: is(''),
      emails: filled,
      actMode: is('ADD'),
      actEmails: filled,
    },
    (payload, { customer }) => {
      // Trimmed, so that a space after a comma does no harm.
      const emails = payload
        .text('emails')
        .split(',')
        .map((email) => email.trim());
      // The two fields are compared as they were sent, before trimming. One malformed address
      // refuses the whole request, and so does the empty entry left by a trailing comma.
      if (payload.text('actEmails') !== payload.text('emails') || !emails.every(isEmail)) {
        return { message: 'One of the addresses is not valid.' };
      }
      // Runs before anything is stored, so a single friend who was invited earlier stops the whole
      // batch. The message names the first one found.
      const known = emails.find((email) => findReferral(customer, email));
      if (known) return { message: `You have already invited ${known}.` };
      const date = new Date();
      const news = { date, hasRegistered: false, hasSentMoney: false };
      // Each friend gets a separate entry, so later changes to one leave the others alone. With
      // hasRegistered false, new entries appear under myRegReferralsStatusList, which returns the
      // friends who have not registered.
      customer.referrals.push(...emails.map((email) => ({ email, ...news })));
      return { message: 'success' };
    },
  ),

  '/referralsStatusList/myRegReferralsStatusList': signedIn(
    { custId: id },
    (_payload, { customer }) => ({
      status: 'success',
      result: customer.referrals.filter(({ hasRegistered }) => !hasRegistered).map(referralRow),
    }),
  ),

  '/referralsStatusList/myTxnReferralsStatusList': signedIn(
    { custId: id },
    (_payload, { customer }) => ({
      status: 'success',
      result: customer.referrals.filter(({ hasRegistered }) => hasRegistered).map(referralRow),
    }),
  ),

  '/referralsStatusList/ReferralSendReminder': signedIn(
    {
      ...sender,
      invites: is('invites'),
      mode: is('REMIND'),
      emails: filled,
      actMode: is('null'),
      actEmails: filled,
    },
    (payload, { customer }) => {
      const referral = findReferral(customer, payload.text('emails'));
      // A friend who has registered can still be reminded, until hasSentMoney is true. The reply
      // gives the address as stored, which may differ in case from the one sent.
      return referral && !referral.hasSentMoney
        ? { status: 'success', emailId: referral.email }
        : { status: 'fail', message: 'This friend does not need a reminder.' };
    },
  ),
};

/**
 * Asks for text on both sides of a single at sign and an ending of a dot and letters, in either
 * case. Spaces are not allowed anywhere.
 */
const isEmail = (text: string) => /^[^@\s]+@[^@\s]+\.[a-z]+$/i.test(text);

/**
 * Ignores case, so the same address in capitals counts as already invited.
 */
const findReferral = ({ referrals }: Customer, email: string) =>
  referrals.find((referral) => referral.email.toLowerCase() === email.toLowerCase());

function referralRow({ email, date, hasRegistered, hasSentMoney }: Referral) {
  // Keeps the first 19 characters of the ISO form, which end with the seconds, and puts a space
  // for the T and '.0' for the fraction. The time is in UTC, so the day can differ from the local
  // one. The first ten characters serve as REFDATE.
  const time = `${date.toISOString().slice(0, 19).replace('T', ' ')}.0`;
  return {
    REFEMAIL: email,
    REFDATE: time.slice(0, 10),
    REGISTERED_FLAG: hasRegistered ? 'Y' : 'N',
    REM_FLAG: hasSentMoney ? 'Y' : 'N',
    MAKERSTAMP: time,
  };
}
