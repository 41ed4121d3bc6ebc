import type { Bank } from './bank/bank';
import type { PartnerFinding } from './bank/bankAccounts';
import type { Reply } from './reply';

const findings: Record<PartnerFinding, string> = {
  owner: 'The account is mine',
  stranger: 'The account is in another name',
  locked: 'The account is locked',
  unknown: 'My bank says nothing',
};

const isFinding = (text: string | null): text is PartnerFinding =>
  text !== null && Object.hasOwn(findings, text);

/**
 * The pages on which a customer signs in at the own bank; in earnest they belong to the
 * account-verification partner. Nothing for any other address.
 */
export function partnerPage(address: string, { partnerVisits }: Bank): Reply | undefined {
  const { pathname, searchParams } = new URL(address, 'http://localhost');
  if (!pathname.startsWith('/partner/')) return undefined;
  const visit = partnerVisits.find(searchParams.get('id') ?? '');
  if (!visit) return { status: 404, body: 'This visit is not known.' };

  if (pathname === '/partner/end') {
    const choice = searchParams.get('choice');
    if (isFinding(choice)) visit.finding = choice;
    return { status: 303, headers: { Location: visit.returnAddress } };
  }
  return {
    status: 200,
    headers: { 'Content-Type': 'text/html; charset=utf-8' },
    body: `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Account check for the local service</title>
<style>
  body { font: 18px sans-serif; max-width: 24em; margin: 10vh auto; padding: 0 1em }
  a { display: block; margin: 1em 0; padding: 0.8em; border: 1px solid; text-align: center }
</style>
<main>
  <h1>Account check</h1>
  <p>Nobody asks a bank here: this page stands in for the account-verification partner.</p>
  <p>${visit.account.bank}, account ending in ${visit.account.number.slice(-4)}</p>
  ${Object.entries(findings)
    .map(([name, text]) => `<a href="/partner/end?id=${visit.id}&choice=${name}">${text}</a>`)
    .join('\n  ')}
</main>`,
  };
}
