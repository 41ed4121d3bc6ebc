/*
 * Describes an HTTP response as plain data; headers and body are optional.
 */
import type { OutgoingHttpHeaders } from 'node:http';

export interface Reply {
  status: number;
  headers?: OutgoingHttpHeaders;
  body?: string | Buffer;
}
