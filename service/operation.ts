import type { IncomingHttpHeaders } from 'node:http';
import type { Bank } from './bank/bank';
import type { Customer } from './bank/customer';
import { checkFields, type Fields, is } from './fields';
import { decodeText, type Payload } from './payload';
import { Refusal } from './refusal';

type Answer = object | Promise<object>;

/** What stands behind one path. */
export interface Operation {
  /** What it must be sent (see `fields.ts`); a request that lacks a field is refused. */
  fields: Fields;
  /** Checks the caller's tokens, then gives the function that answers. */
  admit: (headers: IncomingHttpHeaders, bank: Bank) => (payload: Payload) => Answer;
  /** Takes the requests that have this field; the path is the same. */
  variant?: { field: string; operation: Operation };
}

export type Operations = Record<string, Operation>;

/** An operation for everybody. */
export const open = (
  fields: Fields,
  answer: (payload: Payload, caller: { bank: Bank }) => Answer,
): Operation => ({
  fields,
  admit: (_headers, bank) => (payload) => answer(payload, { bank }),
});

/** An operation before the sign-in: needs the CSRF token that was issued for the caller's user id. */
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
  /** The bearer token of this session. */
  token: string;
  headers: IncomingHttpHeaders;
}

/** An operation for customers whose password or MPIN was right; the one-time password may be due. */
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

/** An operation for signed-in customers. */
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
 * An operation that a signed-in customer calls with the bearer token, and anybody else with the CSRF token
 * of the user id.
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

/** Several operations behind one path; a field of the request says which of them is meant. */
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

/** The empty text for a visitor, whose header ends after its first word. */
export const bearerToken = ({ authorization }: IncomingHttpHeaders) =>
  authorization?.replace(/^Bearer ?/, '') ?? '';

/** A request that names another customer than its token, or the currency of one, is a fault of the app, or worse. */
export function checkOwner({ fields }: Payload, customer: Customer) {
  for (const id of [fields.custId, fields.tvoCustId, fields.tvocustid, fields.customerId]) {
    if (id != null && id !== '' && String(id) !== customer.custId) {
      throw new Refusal(403, 'This request belongs to another customer.');
    }
  }
  const { currency, code } = customer.residence;
  const { resCurrencyCode = currency } = fields;
  // The benefits and the repeat of a transfer name the country there.
  if (resCurrencyCode !== currency && resCurrencyCode !== code) {
    throw new Refusal(400, `This customer does not pay in ${String(resCurrencyCode)}.`);
  }
}
