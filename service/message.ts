import type { IncomingMessage } from 'node:http';
import type { KeyObject } from 'node:crypto';
import { openEnvelope } from './envelope';
import { Payload } from './payload';
import { Refusal } from './refusal';

const SIZE_LIMIT = 40 * 1024 * 1024;

interface Message {
  payload: Payload;
  /** Encrypts the response; undefined if the request wasn't encrypted. */
  passPhrase?: string;
}

/** Reads a request: an encrypted envelope, plain JSON, or a form with files. */
export async function readMessage(
  request: IncomingMessage,
  privateKey: KeyObject,
): Promise<Message> {
  const type = request.headers['content-type'] ?? '';
  try {
    const body = await readBody(request);
    if (type.startsWith('multipart/form-data')) return { payload: readForm(body, type) };
    const fields = readRecord(body.toString());
    const { part1, part2 } = fields;
    if (typeof part1 !== 'string' || typeof part2 !== 'string') {
      return { payload: new Payload(fields) };
    }
    const { text, passPhrase } = openEnvelope({ part1, part2 }, privateKey);
    return { payload: new Payload(readRecord(text)), passPhrase };
  } catch (error) {
    if (error instanceof Refusal) throw error;
    throw new Refusal(400, 'The request cannot be read.');
  }
}

async function readBody(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    // Reads the rest and drops it: a sender that is cut off wouldn't see the refusal.
    if (size <= SIZE_LIMIT) chunks.push(chunk);
  }
  if (size > SIZE_LIMIT) throw new Refusal(413, 'The request is too large.');
  return Buffer.concat(chunks);
}

/** Reads the parts of a form. In Latin-1, every byte is one character, so files stay intact. */
function readForm(body: Buffer, type: string) {
  const boundary = /boundary="?([^";]+)/.exec(type)?.[1];
  const fields: Record<string, unknown> = {};
  const files: File[] = [];
  for (const part of body.toString('latin1').split(`--${boundary}`).slice(1, -1)) {
    const contentStart = part.indexOf('\r\n\r\n') + 4;
    const head = Buffer.from(part.slice(0, contentStart), 'latin1').toString();
    const content = Buffer.from(part.slice(contentStart, -2), 'latin1');
    const [, name = ''] = /[; ]name="([^"]*)"/.exec(head) ?? [];
    // A quotation mark in the name is sent as "%22".
    const fileName = /filename="([^"]*)"/.exec(head)?.[1]?.replaceAll('%22', '"');
    const [, fileType] = /^content-type: *(\S+)/im.exec(head) ?? [];
    if (fileName === undefined) fields[name] = content.toString();
    else files.push(new File([new Uint8Array(content)], fileName, { type: fileType }));
  }
  return new Payload(fields, files);
}

function readRecord(text: string): Record<string, unknown> {
  const value: unknown = JSON.parse(text);
  if (typeof value !== 'object' || value === null) throw new TypeError('A payload is an object');
  return { ...value };
}
