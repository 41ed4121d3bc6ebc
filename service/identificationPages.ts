import type { Bank } from './bank/bank';
import type { Reply } from './reply';
import { standInPage } from './standInPage';

/**
 * Stands in for the identification service's page, on which a customer talks to an agent. Returns
 * undefined for any other address.
 */
export function identificationPage(
  path: string,
  query: URLSearchParams,
  { identifications }: Bank,
): Reply | undefined {
  if (path !== '/identification') return undefined;
  const id = query.get('id') ?? '';
  const customer = identifications.get(id);
  if (!customer) return { status: 404, body: 'We could not find this identification.' };

  const isOver = query.has('end');
  if (isOver) customer.identityCheck = 'passed';
  return standInPage({
    title: 'Identification',
    lines: [
      isOver
        ? 'You have been identified. Please close this window and log in again.'
        : 'This page stands in for the identification service. Nobody checks your documents.',
    ],
    choices: isOver ? {} : { [`/identification?id=${id}&end=`]: 'Show my passport' },
  });
}
