import { createPrivateKey } from 'node:crypto';
import { once } from 'node:events';
import { createServer, type IncomingHttpHeaders, type IncomingMessage } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { appFiles } from './appFiles';
import { Bank } from './bank/bank';
import { sealEnvelope, type Envelope } from './envelope';
import { checkFields } from './fields';
import { gatewayPage } from './gatewayPages';
import { identificationPage } from './identificationPages';
import { readMessage } from './message';
import { operations } from './operations/table';
import type { Payload } from './payload';
import { partnerPage } from './partnerPages';
import { Refusal } from './refusal';
import type { Reply } from './reply';
import { setting } from './setting';
import { Switches, tidyPath, type Effects } from './switches';

interface Options {
  /** By default, any free port. */
  port?: number;
  /** By default, only this machine can connect; "0.0.0.0" lets phones in. */
  host?: string;
  /** The folder of the built browser app; by default, dist. */
  appFolder?: string;
  /** A delay for every response, in milliseconds. */
  lateness?: number;
  /** Accepts requests that lack fields, for tests that send only what they are about. */
  takesPartialRequests?: boolean;
}

/** A request as the service understood it. */
interface SeenRequest {
  path: string;
  headers: IncomingHttpHeaders;
  fields: Record<string, unknown>;
  files: File[];
  isEnciphered: boolean;
}

const crossOriginHeaders = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST',
  'Access-Control-Allow-Headers': 'Content-Type, Authorization, X-Csrf-Token, User-Id',
  'Access-Control-Max-Age': '600',
};

/** A running service with its own bank. The inherited methods make it misbehave for a test. */
export class Service extends Switches {
  readonly bank = new Bank();
  /** All requests to operations, oldest first. */
  readonly requests: SeenRequest[] = [];
  /** Malformed requests, each with its fault: bugs in the app, as no customer can cause them. */
  readonly faults: string[] = [];
  private readonly privateKey = createPrivateKey(setting('LOCAL_SERVICE_PRIVATE_KEY'));
  private readonly server = createServer(async (request, response) => {
    try {
      const reply = await this.reply(request);
      if (!reply) return;
      response.writeHead(reply.status, { ...crossOriginHeaders, ...reply.headers });
      response.end(reply.body);
    } catch (error) {
      console.error(`The local service failed at ${request.url}:`, error);
      response.writeHead(500).end();
    }
  });
  private readonly app;

  constructor(private readonly options: Options) {
    super();
    this.app = appFiles(options.appFolder ?? 'dist');
  }

  async start(): Promise<this> {
    this.server.listen(this.options.port ?? 0, this.options.host ?? '127.0.0.1');
    await once(this.server, 'listening');
    return this;
  }

  get address(): string {
    const address = this.server.address();
    if (!address || typeof address === 'string') throw new Error('The service does not run.');
    return `http://localhost:${address.port}`;
  }

  /** Stops at once, and cuts off pending requests. */
  async close(): Promise<void> {
    const closed = once(this.server, 'close');
    this.server.close();
    this.server.closeAllConnections();
    await closed;
  }

  private async reply(request: IncomingMessage): Promise<Reply | undefined> {
    const [address = '', query] = (request.url ?? '').split(/\?(.*)/s);
    const path = tidyPath(address);
    if (request.method === 'OPTIONS') return { status: 204 };
    if (isForPage(request)) {
      const choices = new URLSearchParams(query);
      return (
        gatewayPage(path, choices, this.bank) ??
        partnerPage(path, choices, this.bank) ??
        identificationPage(path, choices, this.bank) ??
        this.app(path, request.headers['accept-encoding']?.toString())
      );
    }
    return this.answerOperation(path, request);
  }

  /** Returns undefined if there should be no response. */
  private async answerOperation(path: string, request: IncomingMessage) {
    let requestId: unknown;
    try {
      const { headers } = request;
      const { payload, passPhrase } = await readMessage(request, this.privateKey);
      requestId = payload.fields.requestId;
      this.requests.push({ path, headers, ...payload, isEnciphered: passPhrase !== undefined });

      const effects = this.take(path);
      const delay = (effects.delay ?? 0) + (this.options.lateness ?? 0);
      if (delay) await wait(delay, undefined, { ref: false });
      await effects.held;
      if (effects.isSilent) return undefined;
      const answer = await this.run(path, headers, payload, effects);
      if (answer instanceof Buffer) {
        return { status: 200, headers: { 'Content-Type': 'application/pdf' }, body: answer };
      }
      if (passPhrase === undefined) return json(200, answer);
      const text = JSON.stringify(answer);
      const envelope = sealEnvelope(text, passPhrase, payload.text('requestId'));
      return json(200, spoil(envelope, effects.damage));
    } catch (error) {
      // The customer left the page in the middle of the request, so nobody waits for a response.
      if (!request.complete) return undefined;
      const isRefusal = error instanceof Refusal;
      if (!isRefusal) console.error(`The local service failed at ${path}:`, error);
      const { status, message } = isRefusal ? error : new Refusal(500, 'Something went wrong.');
      if (status === 400 && !this.options.takesPartialRequests) {
        this.faults.push(`${path}: ${message}`);
        console.error(`The local service refused ${path}: ${message}`);
      }
      return json(status, { message, part2: requestId });
    }
  }

  private async run(
    path: string,
    headers: IncomingHttpHeaders,
    payload: Payload,
    { refusal, answer }: Effects,
  ): Promise<object> {
    if (refusal) throw new Refusal(refusal.status, refusal.message);
    const usual = operations[path];
    const variant = usual?.variant;
    const operation = variant && variant.field in payload.fields ? variant.operation : usual;
    const run = operation?.admit(headers, this.bank);
    if (operation && !this.options.takesPartialRequests) {
      checkFields(operation.fields, payload.fields);
    }
    if (answer && typeof answer !== 'function') return answer;
    if (!run) throw new Refusal(400, `There is no operation ${path}.`);
    const own = await run(payload);
    return answer ? answer(own) : own;
  }
}

/** Starts a new service with its own bank. */
export const startService = (options: Options = {}): Promise<Service> =>
  new Service(options).start();

/** Payment gateways lead back to the app by submitting a form, so a `POST` can be for a page. */
const isForPage = ({ method, headers }: IncomingMessage) =>
  method !== 'POST' || !/json|multipart/.test(headers['content-type'] ?? '');

const json = (status: number, body: object): Reply => ({
  status,
  headers: { 'Content-Type': 'application/json' },
  body: JSON.stringify(body),
});

function spoil(envelope: Envelope, part: Effects['damage']): Envelope {
  if (part === 'part1') return { ...envelope, part1: envelope.part1.slice(0, -4) };
  if (part === 'part2') return { ...envelope, part2: `${envelope.part2}x` };
  return envelope;
}
