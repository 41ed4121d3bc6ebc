import { escapeHtml } from '#/core/html';
import { safeAddress } from '#/core/address';

export type RedirectOutcome = { is: 'back'; address?: string } | { is: 'failed' } | undefined;

/**
 * What an address says of the customer's way through a partner's pages. Only its path counts: a
 * partner's own address may carry the return address in its query.
 */
export function redirectOutcome(address: string, isTrustly = false): RedirectOutcome {
  const safe = safeAddress(address);
  if (!safe) return undefined;
  const { pathname, search } = new URL(safe);
  if (pathname.endsWith('thankYouPage') && search.startsWith('?id')) return { is: 'back' };
  if (!isTrustly) return undefined;
  if (pathname.includes('thankYouPage')) return { is: 'back', address };
  return pathname.includes('failureTrustly') ? { is: 'failed' } : undefined;
}

/** Whether an address is a page's; a web view loads no other. */
export const isWebPage = (address: string) => /^(https?|about|blob|data):/i.test(address);

/** They belong to no other app, or lead to the files of this phone. */
const ownSchemes = /^(https?|about|blob|data|javascript|file|filesystem|content|intent):/i;

/**
 * The address with which a link opens another app; nothing for any other link. Of Android's `intent:` links
 * only the address counts, and one that names a component of an app is refused.
 */
export function appAddress(link: string): string | undefined {
  const [, place, intent = ''] = /^intent:([^#]*)#Intent;(.*)$/i.exec(link) ?? [];
  if (place === undefined) {
    return /^[a-z][a-z\d+.-]*:/i.test(link) && !ownSchemes.test(link) ? link : undefined;
  }
  const scheme = /(?:^|;)scheme=([^;]+)/.exec(intent)?.[1];
  if (!scheme || /(^|;)(component=|SEL;)/.test(intent)) return undefined;
  const address = `${scheme}:${place}`;
  return safeAddress(address) ?? appAddress(address);
}

/** A page that posts itself to a partner as soon as it has loaded; nothing for an unsafe address. */
export function formPage(address: string): string | undefined {
  const safe = safeAddress(address);
  return (
    safe &&
    `<!doctype html>
<body onload="document.getElementById('myForm').submit()">
<form id="myForm" name="myRedirectForm" method="post" action="${escapeHtml(safe)}">
<input type="hidden" name="redirectReq" value="true">
</form>
</body>`
  );
}
