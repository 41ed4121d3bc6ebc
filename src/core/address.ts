import { settings } from './settings';

/** A base address and a path with exactly one slash between them. */
export function joinAddress(base: string, path: string): string {
  return `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
}

/** Whether an address begins a letter or a call: the device's own apps take it. */
export const isContact = (address: string) => /^(mailto|tel|telprompt):/.test(address);

/**
 * An address that may be opened; nothing for any other. `http:` is for this machine, and for a service
 * that is itself reached so: a phone has the local one from another machine.
 */
export function safeAddress(address: string): string | undefined {
  try {
    const { protocol, hostname, href } = new URL(address);
    const isLocal =
      ['localhost', '127.0.0.1'].includes(hostname) ||
      href.startsWith(joinAddress(settings.serviceUrl, '/'));
    return protocol === 'https:' || (protocol === 'http:' && isLocal) ? href : undefined;
  } catch {
    return undefined;
  }
}
