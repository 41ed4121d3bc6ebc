import type { IncomingHttpHeaders } from 'node:http';
import type { Bank } from './bank/bank';
import type { Customer } from './bank/customer';
import { checkFields, type Fields, is } from './fields';
import { decodeText, type Payload } from './payload';
import { Refusal } from './refusal';

type Answer = object | Promise<object>;

/** What handles the requests to one path. */
export interface Operation {
  /** The fields that a request must have, or it's refused; see `fields.ts`. */
  fields: Fields;
  /** Checks the caller's tokens, then returns the function that responds. */
  admit: (headers: IncomingHttpHeaders, bank: Bank) => (payload: Payload) => Answer;
  /** Handles the requests to the same path that contain this field. */
  variant?: { field: string; operation: Operation };
}

export type Operations = Record<string, Operation>;

/** An operation that needs no token. */
export const open = (
  fields: Fields,
  answer: (payload: Payload, caller: { bank: Bank }) => Answer,
): Operation => ({
  fields,
  admit: (_headers, bank) => (payload) => answer(payload, { bank }),
});

/** An operation before signing in, which needs the CSRF token issued for the caller's user id. */
export const identified = (
  fields: Fields,
  answer: (payload: Payload, caller: { bank: Bank; userId: string }) => Answer,
): Operation => ({
  fields,
  admit(headers, bank) {
    const userId = decodeText(String(headers['user-id'] ?? ''));
    bank.sessions.checkCsrfToken(String(headers['x-csrf-token']), bank.nameOf(userId));
    return (payload) => answer(payload, { bank, userId });
  },
});

interface SignedInCaller {
  bank: Bank;
  customer: Customer;
  token: string;
  headers: IncomingHttpHeaders;
}

/** An operation after the right password or MPIN; the one-time password may still be missing. */
export const signingIn = (
  fields: Fields,
  answer: (payload: Payload, caller: SignedInCaller) => Answer,
): Operation => ({
  fields,
  admit(headers, bank) {
    const token = bearerToken(headers);
    const { customer } = bank.sessions.find(token);
    return (payload) => {
      checkOwner(payload, customer);
      return answer(payload, { bank, customer, token, headers });
    };
  },
});

/** An operation for signed-in customers, who have also entered the one-time password. */
export const signedIn = (
  fields: Fields,
  answer: (payload: Payload, caller: SignedInCaller) => Answer,
): Operation => ({
  fields,
  admit(headers, bank) {
    if (bank.sessions.find(bearerToken(headers)).awaitsCode) {
      throw new Refusal(401, 'Please enter your one-time password first.');
    }
    return signingIn(fields, answer).admit(headers, bank);
  },
});

/**
 * An operation that accepts the bearer token of a signed-in customer, and from anybody else the
 * CSRF token of their user id.
 */
export const signedInOrNot = (
  fields: Fields,
  answer: (payload: Payload, caller: { bank: Bank; customer: Customer }) => Answer,
): Operation => ({
  fields,
  admit(headers, bank) {
    if (headers.authorization) return signedIn(fields, answer).admit(headers, bank);
    return identified(fields, (payload, { userId }) => {
      const customer = bank.findCustomer(userId);
      if (!customer) return { status: 'fail', message: 'This user ID is not registered.' };
      return answer(payload, { bank, customer });
    }).admit(headers, bank);
  },
});

/** Several operations on one path, selected by a field of the request. */
export const choose = (field: string, operations: Operations): Operation => ({
  fields: { [field]: is(...Object.keys(operations)) },
  admit: (headers, bank) => (payload) => {
    const operation = operations[payload.text(field)];
    if (!operation) throw new Refusal(400, `The request has an unknown ${field}.`);
    const answer = operation.admit(headers, bank);
    checkFields(operation.fields, payload.fields);
    return answer(payload);
  },
});

/** Returns an empty string for a visitor, whose header ends after "Bearer". */
export const bearerToken = ({ authorization }: IncomingHttpHeaders) =>
  authorization?.replace(/^Bearer ?/, '') ?? '';

/** Refuses a customer or currency that doesn't match the token: a bug in the app, or an attack. */
export function checkOwner({ fields }: Payload, customer: Customer) {
  for (const id of [fields.custId, fields.tvoCustId, fields.tvocustid, fields.customerId]) {
    if (id != null && id !== '' && String(id) !== customer.custId) {
      throw new Refusal(403, 'This request belongs to another customer.');
    }
  }
  const { currency, code } = customer.residence;
  const { resCurrencyCode = currency } = fields;
  // Requests for benefits, and for repeating a transfer, send the country's code in this field.
  if (resCurrencyCode !== currency && resCurrencyCode !== code) {
    throw new Refusal(400, `This customer does not pay in ${String(resCurrencyCode)}.`);
  }
}
