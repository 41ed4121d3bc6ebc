/*
 * Plays the part of the partner that checks who owns a bank account. The first page offers each
 * possible finding as a link; following one records it on the visit and sends the browser back to
 * the address the visit holds. The visit, found by the id in the query, is the state both requests
 * share.
 */
import type { Bank } from './bank/bank';
import type { PartnerFinding } from './bank/bankAccounts';
import type { Reply } from './reply';
import { standInPage } from './standInPage';

/**
 * The keys also serve as the `choice` values in the links and as the list isFinding accepts.
 */
const findings: Record<PartnerFinding, string> = {
  owner: 'The account is mine',
  stranger: 'The account is in someone else’s name',
  locked: 'The account is locked',
  unknown: 'My bank does not respond',
};

/**
 * Looks at own keys only, so a choice such as 'toString' isn't taken for a finding.
 */
const isFinding = (text: string | null): text is PartnerFinding =>
  text !== null && Object.hasOwn(findings, text);

/**
 * Stands in for the account-verification partner's pages, on which customers sign in at their own
 * bank. Returns undefined for any other address.
 */
export function partnerPage(
  path: string,
  query: URLSearchParams,
  { partnerVisits }: Bank,
): Reply | undefined {
  // Undefined, unlike the 404 below, tells the caller that the address belongs to someone else.
  if (!path.startsWith('/partner/')) return undefined;
  const visit = partnerVisits.find(query.get('id') ?? '');
  if (!visit) return { status: 404, body: 'We could not find this account check.' };

  if (path === '/partner/end') {
    const choice = query.get('choice');
    // A missing or unknown choice leaves the finding as it was, but the browser is still sent
    // back.
    if (isFinding(choice)) visit.finding = choice;
    // Status 303 makes the browser fetch the return address with GET.
    return { status: 303, headers: { Location: visit.returnAddress } };
  }
  // Only the last four characters of the number are shown: '12345678' appears as '5678'.
  const { bank, number } = visit.account;
  return standInPage({
    title: 'Account check',
    lines: [
      'This page stands in for the account-verification partner. No bank is contacted.',
      `${bank}, account ending in ${number.slice(-4)}`,
    ],
    choices: Object.fromEntries(
      Object.entries(findings).map(([name, text]) => [
        `/partner/end?id=${visit.id}&choice=${name}`,
        text,
      ]),
    ),
  });
}
