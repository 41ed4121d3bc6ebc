import { escapeHtml } from '#/core/html';
import { safeUrl } from '#/core/url';

export type RedirectOutcome = { is: 'back'; address?: string } | { is: 'failed' } | undefined;

/**
 * What an address says about the customer's way through a partner's pages. The return page must be
 * in its path, as a partner's own address may have the return address in its query.
 */
export function redirectOutcome(address: string, isTrustly = false): RedirectOutcome {
  const safe = safeUrl(address);
  if (!safe) return undefined;
  const { pathname, search } = new URL(safe);
  if (pathname.endsWith('thankYouPage') && search.startsWith('?id')) return { is: 'back' };
  if (!isTrustly) return undefined;
  if (pathname.includes('thankYouPage')) return { is: 'back', address };
  return pathname.includes('failureTrustly') ? { is: 'failed' } : undefined;
}

/** Whether an address belongs to a page; the web view loads no others. */
export const isWebPage = (address: string) => /^(https?|about|blob|data):/i.test(address);

/** Schemes that belong to no other app, or that give access to files on this phone. */
const ownSchemes = /^(https?|about|blob|data|javascript|file|filesystem|content|intent):/i;

/**
 * The address with which a link opens another app; undefined for any other link. Android's
 * `intent:` links are reduced to their address, and refused if they name a component of an app.
 */
export function appAddress(link: string): string | undefined {
  const [, place, intent = ''] = /^intent:([^#]*)#Intent;(.*)$/i.exec(link) ?? [];
  if (place === undefined) {
    return /^[a-z][a-z\d+.-]*:/i.test(link) && !ownSchemes.test(link) ? link : undefined;
  }
  const scheme = /(?:^|;)scheme=([^;]+)/.exec(intent)?.[1];
  if (!scheme || /(^|;)(component=|SEL;)/.test(intent)) return undefined;
  const address = `${scheme}:${place}`;
  return safeUrl(address) ?? appAddress(address);
}

/** A page that posts itself to a partner once it has loaded; undefined for an unsafe address. */
export function formPage(address: string): string | undefined {
  const safe = safeUrl(address);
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
