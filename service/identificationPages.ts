import type { Bank } from './bank/bank';
import type { Reply } from './reply';

/**
 * The page on which a customer speaks with an agent, which in earnest belongs to the identification
 * service. Nothing for any other address.
 */
export function identificationPage(address: string, { identifications }: Bank): Reply | undefined {
  const { pathname, searchParams } = new URL(address, 'http://localhost');
  if (pathname !== '/identification') return undefined;
  const id = searchParams.get('id') ?? '';
  const customer = identifications.get(id);
  if (!customer) return { status: 404, body: 'This identification is not known.' };

  const isOver = searchParams.has('end');
  if (isOver) customer.identityCheck = 'passed';
  return {
    status: 200,
    headers: { 'Content-Type': 'text/html; charset=utf-8' },
    body: `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Identification for the local service</title>
<style>
  body { font: 18px sans-serif; max-width: 24em; margin: 10vh auto; padding: 0 1em }
  a { display: block; margin: 1em 0; padding: 0.8em; border: 1px solid; text-align: center }
</style>
<main>
  <h1>Identification</h1>
  ${
    isOver
      ? '<p>You have been identified. Please close this window, and log in again.</p>'
      : `<p>Nobody looks at papers here: this page stands in for the identification service.</p>
  <a href="/identification?id=${id}&end=">Show my passport</a>`
  }
</main>`,
  };
}
