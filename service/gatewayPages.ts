import type { Bank } from './bank/bank';
import type { Payment } from './bank/payments';
import type { Reply } from './reply';
import { standInPage } from './standInPage';

/**
 * Stands in for the payment gateways' own sites: a script that fills in the form on the app's page,
 * and a page of its own. Returns undefined for any other address.
 */
export function gatewayPage(path: string, query: URLSearchParams, bank: Bank): Reply | undefined {
  const draw = pages[path];
  if (!draw) return undefined;
  const payment = bank.payments.find(query.get('id') ?? '');
  if (!payment) return { status: 404, body: 'We could not find this payment.' };
  return draw(payment, query.get('choice'));
}

type Draw = (payment: Payment, choice: string | null) => Reply;

const pages: Record<string, Draw | undefined> = {
  '/gateway/widget.js': ({ id }) => ({
    status: 200,
    headers: { 'Content-Type': 'text/javascript; charset=utf-8' },
    body: widget(id),
  }),

  '/gateway/page': ({ id, gateway, transfer }) =>
    standInPage({
      title: gateway,
      lines: [
        'This page stands in for the payment gateway. No money is taken.',
        `Transfer ${transfer.trackingNumber}, ${transfer.paid}`,
      ],
      choices: {
        [`/gateway/end?id=${id}&choice=pay`]: 'pay',
        [`/gateway/end?id=${id}&choice=refuse`]: 'refuse',
        // The customer has paid, but the gateway hasn't heard of it from their bank yet.
        [`/gateway/end?id=${id}&choice=wait`]: 'wait for the bank',
      },
    }),

  '/gateway/end': ({ transfer, homePage, id }, choice) => {
    if (choice === 'pay') transfer.status = 'Funds Received';
    const path = choice === 'refuse' ? 'failureTrustly' : 'thankYouPage';
    return { status: 303, headers: { Location: `${homePage}${path}?id=${id}` } };
  },
};

/** Runs in the app's page. Whatever the outcome, the customer goes on to the form's action. */
const widget = (id: string) => `{
  const end = new URL('/gateway/end?id=${id}', document.currentScript.src);
  const fill = () => {
    const { sofortCountries } = wpwlOptions;
    const form = document.querySelector('form.paymentWidgets');
    const country = (code) => '<option value="' + code + '">' + sofortCountries[code] + '</option>';
    form.method = 'get';
    form.style.font = '16px sans-serif';
    form.innerHTML =
      '<p><label>Country of your bank <select>' +
      Object.keys(sofortCountries).map(country).join('') +
      '</select></label></p>' +
      '<input type="hidden" name="id" value="${id}">' +
      '<button value="pay">pay</button> <button value="refuse">refuse</button>';
    form.addEventListener('submit', async (event) => {
      event.preventDefault();
      await fetch(end + '&choice=' + event.submitter.value, { redirect: 'manual' });
      form.submit();
    });
  };
  if (document.readyState === 'loading') addEventListener('DOMContentLoaded', fill);
  else fill();
}`;
