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
