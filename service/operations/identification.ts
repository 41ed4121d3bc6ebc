/*
 * Offers two ways to identify a customer: an online session and a printable coupon. For the first,
 * a random id is linked to the customer in the bank's identifications, and the browser is sent to
 * a page that carries this id. The coupon is a PDF with the customer's name and a reference made
 * from the customer number.
 */
import { randomUUID } from 'node:crypto';
import { encoded, filled } from '../fields';
import { instanceNumber } from '../knownIds';
import { signedIn, type Operations } from '../operation';
import { makePdf } from '../pdf';
import { Refusal } from '../refusal';
import { addressesOf } from './payment';

/** The ways for customers to prove their identity to a person: by video, or at a post office. */
export const identificationOperations: Operations = {
  '/commons/getKycData': signedIn({ loginId: encoded }, () => ({
    result: [{ STATUS: '1' }, { STATUS: '2' }],
  })),

  '/signup/IDNowPostResp': signedIn({ loginId: filled }, (payload, { bank, customer, headers }) => {
    // Compares the customer objects themselves, so an unknown login is refused just like someone
    // else's.
    if (bank.findCustomer(payload.text('loginId')) !== customer) {
      throw new Refusal(403, 'This identification is for another customer.');
    }
    const ident_id = randomUUID();
    // Stored before the address is returned, so the id is already known when the browser opens the
    // page.
    bank.identifications.set(ident_id, customer);
    const redirect_url = `${addressesOf(headers).here}/identification?id=${ident_id}`;
    return { status: 'success', redirect_url, ident_id };
  }),

  '/moneytransfer/offlineKycPdf': signedIn(
    { login: encoded, instanceId: instanceNumber },
    (_payload, { customer }) =>
      makePdf([
        'Postident coupon of the local service',
        `${customer.firstName} ${customer.lastName}`,
        `Reference KYC${customer.custId}`,
      ]),
  ),
};
