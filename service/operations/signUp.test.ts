/*
 * Tests the sign-up through requests to a running service, and looks into its bank to see what was
 * saved. Each test gets its own service and client, so customers changed by one don't reach the
 * next. `begin` requests a code and returns helpers that send the later requests with the token it
 * received.
 */
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { Client } from '../clientForTests';
import { startService, type Service } from '../startService';

let service: Service;
let client: Client;
beforeEach(async () => {
  // The requests below leave out many of the fields that the operations list, which this option
  // permits.
  service = await startService({ takesPartialRequests: true });
  client = new Client(service);
});
afterEach(() => service.close());

/**
 * The operation that sends the code asks for exactly 78 word characters.
 */
const sessionId = 's'.repeat(78);

/**
 * Sends the address in capitals, as the service expects, though enterCode later sends it as given.
 * With freshFlag false, the request continues a sign-up despite the warning that the address is
 * known.
 */
async function begin(email: string, freshFlag = true) {
  const { tokenId, message } = await client.askAs(email, '/signup/OtpSendWithEncryptToOthers', {
    ...{ sessionId, freshFlag, custname: 'Nina', country: '80' },
    email: encodeBase64(email.toUpperCase()),
    mobileNo: encodeBase64('15112345678'),
  });
  const headers = { Authorization: `Bearer ${tokenId}` };
  const ask = (path: string, payload: object = {}) => client.ask(path, payload, headers);
  const enterCode = (code: string) =>
    ask('/signup/verifyOTPOthers', {
      ...{ sessionId, otp: encodeBase64(code) },
      ...{ userId: encodeBase64(email), regFlag: 'Registration' },
    });
  const saveLead = () =>
    ask('/signup/saveLeadCustomer', { userType: 'INDIVIDUAL', mktMailFlag: 'N' });
  return { message, ask, enterCode, saveLead };
}

it('continues a sign-up only after the right code, and saves the password that was set', async () => {
  const { ask, enterCode, saveLead } = await begin('nina@example.com');
  expect(await saveLead()).toMatchObject({ code: 401 });
  expect(await enterCode('111111')).toMatchObject({ status: 'fail' });
  // A wrong code must leave the token as powerless as it was before any code.
  expect(await saveLead()).toMatchObject({ code: 401 });
  expect(await enterCode('246810')).toEqual({ status: 'success' });
  expect(await saveLead()).toMatchObject({ status: 'success', isEmailExist: null });

  // Three extra characters surround the password on each side; the saved one, checked below, must
  // be without them.
  const password = encodeBase64('sssNina@2024sss');
  const path = '/signup/saveLeadCustomerTmp';
  const save = (password2: string) => ask(path, { password, password2, sessionId });
  // The two passwords differ in one digit, so nothing may be saved.
  expect(await save(encodeBase64('sssNina@2025sss'))).toMatchObject({ code: 400 });
  expect(await save(password)).toEqual({ status: 'success' });
  expect(service.bank.findCustomer('NINA@example.com')).toMatchObject({
    password: 'Nina@2024',
    registration: 'TEMPORARY',
  });
});

it('restarts an unfinished sign-up, but refuses an existing customer', async () => {
  // The first address belongs to an unfinished sign-up, the second to a registered customer. Both
  // get the same warning; they part only when the lead is saved.
  for (const [email, status] of [
    ['imran.ali@example.com', 'success'],
    ['asha.rao@example.com', 'fail'],
  ] as const) {
    expect((await begin(email)).message).toContain('already signed up');
    const { message, enterCode, saveLead } = await begin(email, false);
    expect(message).not.toContain('already signed up');
    await enterCode('246810');
    expect(await saveLead()).toMatchObject({ status });
  }
  // The refused sign-up must not have touched the existing customer's password.
  expect(service.bank.findCustomer('asha')).toMatchObject({ password: 'Asha@2024' });
});
