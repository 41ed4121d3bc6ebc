/*
 * Takes transfers through the whole payment path over HTTP: check, confirm, open the gateway's
 * page, choose how the payment ends. A service is started before each test and closed after it,
 * and the helpers send requests as one signed-in customer.
 */
import { Client } from '../clientForTests';
import { startService, type Service } from '../startService';

let service: Service;
let ask: (path: string, payload?: object) => ReturnType<Client['ask']>;
beforeEach(async () => {
  // Lets the tests send just the fields that matter to them; the full confirmation has far more
  // than the five in order.
  service = await startService({ takesPartialRequests: true });
  ask = as('asha');
});
afterEach(() => service.close());

const as = (userId: string) => {
  const client = new Client(service);
  const headers = client.bearer(userId);
  return (path: string, payload: object = {}) => client.ask(path, payload, headers);
};

/**
 * The product has to be the one with the fixed rate. confirmTransaction keeps the chosen gateway
 * only for that one, and a 'Quickwire' transfer could not be paid online.
 */
const fixed = { l_fcyAmtWtChrgs: 1000, l_prodID: 100026 };
const check = (beneId = 'P1001') =>
  ask('/signup/confirmOnetimeTransaction', { beneId, landingInfoBeanDTO: fixed });

/**
 * txnInrAmount belongs to the 1000 in fixed: confirming compares it with the check, so the two
 * have to change together.
 */
const order = {
  beneficiaryId: 'P1001',
  landingInfoBean: fixed,
  txnInrAmount: '89649.5',
  paymentName: 'trustly',
  purposeDesc: '3',
};
const confirm = (change: object = {}) => ask('/signup/confirmTransaction', { ...order, ...change });

const payThroughTrustly = (trackNo: string, askAs = ask) =>
  askAs('/paymentGateway/getTrustlyPaymentUrl', { objTxn: { trackNo } });

it('confirms a transfer only as it was checked, and only once', async () => {
  const refused = { status: 'fail', message: 'Please review your transfer again.' };
  // Nothing has been checked yet, so even a correct order is refused.
  expect(await confirm()).toEqual(refused);
  await check();
  expect(await confirm({ beneficiaryId: 'P1002' })).toEqual(refused);
  expect(await confirm({ landingInfoBean: { ...fixed, l_prodID: 100005 } })).toEqual(refused);
  expect(await confirm({ txnInrAmount: '99999' })).toEqual(refused);
  // The three refusals above each changed one field, and none of them used up the check. This
  // success does, so the same order fails right after it.
  const { status, trackNo } = await confirm();
  expect(status).toBe('success');
  expect(await confirm()).toEqual(refused);

  const { result } = await ask('/commons/LastFiveTransactionService');
  expect(result[0]).toMatchObject({ TRACKNO: trackNo, NAME: 'Vikram Rao', AMOUNT1: 1000 });
});

it('lets customers pay only for their own transfers, and returns them to the app', async () => {
  await check();
  const { trackNo } = await confirm();
  // The answer is the same 404 as for a number that doesn't exist.
  expect(await payThroughTrustly(trackNo, as('karan'))).toMatchObject({ code: 404 });

  const { redirectTrustlyUrl } = await payThroughTrustly(trackNo);
  expect(await (await fetch(redirectTrustlyUrl)).text()).toContain(trackNo);
  // replace changes the first match only, so the id in the query stays as it is.
  const end = redirectTrustlyUrl.replace('page', 'end');
  const back = async (choice: string) => {
    // Following the redirect would lose the location header that the test reads.
    const reply = await fetch(`${end}&choice=${choice}`, { redirect: 'manual' });
    return reply.headers.get('location')?.replace(/\?.*/, '');
  };
  expect(await back('refuse')).toBe(`${service.address}/failureTrustly`);
  expect(await back('wait')).toBe(`${service.address}/thankYouPage`);
  // Neither refusing nor waiting ends the transfer, so payment can begin again. Only after 'pay'
  // does the next attempt fail.
  expect((await payThroughTrustly(trackNo)).status).toBe('success');
  expect(await back('pay')).toBe(`${service.address}/thankYouPage`);
  expect(await payThroughTrustly(trackNo)).toMatchObject({ status: 'fail' });
});
