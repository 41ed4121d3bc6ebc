import { settings } from './settings';

/** Joins a base address and a path with exactly one slash. */
export function joinUrl(base: string, path: string): string {
  return `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
}

/** Whether an address starts an email or a phone call, which the device's own apps handle. */
export const isContactUrl = (address: string) => /^(mailto|tel|telprompt):/.test(address);

/**
 * Returns the address if it may be opened, otherwise undefined. `http:` is allowed only for this
 * machine and for the service's own address: phones reach a local service on another machine.
 */
export function safeUrl(address: string): string | undefined {
  try {
    const { protocol, hostname, href } = new URL(address);
    const isLocal =
      ['localhost', '127.0.0.1'].includes(hostname) ||
      href.startsWith(joinUrl(settings.serviceUrl, '/'));
    return protocol === 'https:' || (protocol === 'http:' && isLocal) ? href : undefined;
  } catch {
    return undefined;
  }
}
