import { constants, createPrivateKey, publicEncrypt } from 'node:crypto';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { openEnvelope, sealEnvelope } from './envelope';
import { renewKeys } from './keysForTests';
import type { Service } from './startService';

const keys = renewKeys();

const privateKey = createPrivateKey(keys.privateKey);

const passPhrase = 'k3y9x0abc';
/** The encrypted pass phrase of a request. */
export const part2 = publicEncrypt(
  { key: keys.publicKey, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' },
  Buffer.from(passPhrase),
).toString('base64');

type Headers = Record<string, string>;

/** Sends requests to a service as the app does. */
export class Client {
  constructor(private readonly service: Service) {}

  post = (path: string, body: string | FormData, headers: Headers = {}) =>
    fetch(`${this.service.address}${path}`, {
      method: 'POST',
      body,
      headers:
        typeof body === 'string' ? { 'Content-Type': 'application/json', ...headers } : headers,
    });

  /** Sends an encrypted request and decrypts the response; an error response isn't encrypted. */
  ask = async (path: string, payload: object = {}, headers: Headers = {}) => {
    const text = JSON.stringify({ ...payload, requestId: 'r1' });
    const { part1 } = sealEnvelope(text, passPhrase, '');
    const response = await this.post(path, JSON.stringify({ part1, part2 }), headers);
    const body = await response.json();
    expect(body.part2).toBe('r1');
    if (!response.ok) return { code: response.status, message: body.message };
    return JSON.parse(openEnvelope({ part1: body.part1, part2 }, privateKey).text);
  };

  /** Sends a request as someone who isn't signed in, with a new CSRF token for the user id. */
  askAs = async (userId: string, path: string, payload: object = {}) => {
    const { csrfToken } = await this.ask('/commons/CsrfToken', { valueName: encodeBase64(userId) });
    return this.ask(path, payload, { 'X-Csrf-Token': csrfToken, 'User-Id': encodeBase64(userId) });
  };

  /** Signs in a customer, and returns the header that proves it. */
  bearer = (userId: string) => {
    const customer = this.service.bank.findCustomer(userId);
    if (!customer) throw new Error(`No customer ${userId}`);
    return { Authorization: `Bearer ${this.service.bank.sessions.open(customer)}` };
  };
}
