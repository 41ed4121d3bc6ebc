/** A base address and a path with exactly one slash between them. */
export function joinAddress(base: string, path: string): string {
  return `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
}

/** An address that may be opened: `https:`, and `http:` on this machine; nothing for any other. */
export function safeAddress(address: string): string | undefined {
  try {
    const { protocol, hostname, href } = new URL(address);
    const isLocal = hostname === 'localhost' || hostname === '127.0.0.1';
    return protocol === 'https:' || (protocol === 'http:' && isLocal) ? href : undefined;
  } catch {
    return undefined;
  }
}
