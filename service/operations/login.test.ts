/*
 * Tests signing in against a running service: by password, MPIN and one-time password, with the
 * limits on wrong attempts, and the page that follows. The helpers take the app's part by fetching
 * a random text, encrypting the password with it and sending the form. Each test starts its own
 * service, which matters because several of them lock an account or use up its attempts.
 */
import { createCipheriv, pbkdf2Sync, randomBytes } from 'node:crypto';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { Client } from '../clientForTests';
import { startService, type Service } from '../startService';

let service: Service;
let client: Client;
beforeEach(async () => {
  service = await startService({ takesPartialRequests: true });
  client = new Client(service);
});
afterEach(async () => {
  // Puts the real clock back after the test that replaces Date.now.
  jest.restoreAllMocks();
  await service.close();
});

/**
 * As long as the session ids that the password recovery forms accept.
 */
const sessionId = 's'.repeat(78);

/** The login form, with the password encrypted as the app does it. */
function form(randomText: string, password: string) {
  const [salt, vector] = [randomBytes(16), randomBytes(16)];
  // Derives 16 bytes, the key size of AES-128. Pass phrase, 100 rounds and hash must be the same
  // as in the service, or it cannot decrypt the form.
  const key = pbkdf2Sync('test pass phrase!', salt, 100, 16, 'sha256');
  const cipher = createCipheriv('aes-128-cbc', key, vector);
  // The random text is encrypted together with the password and also sent in front of the result,
  // which ties the form to one random text.
  const sealed = Buffer.concat([cipher.update(randomText + password), cipher.final()]);
  return {
    password: randomText + sealed.toString('base64'),
    ranstring: randomText,
    saltdId: salt.toString('hex'),
    ivId: vector.toString('hex'),
    sessId: sessionId,
  };
}

/**
 * Fetches a new random text for each attempt, since a used one is refused. The name selects the
 * login path, such as the one for customers who are still signing up.
 */
async function logIn(userId: string, password: string, name = 'LoginService') {
  const { ranstring } = await client.askAs(userId, '/login/PreLoginService');
  return client.askAs(userId, `/login/${name}`, form(ranstring, password));
}

/**
 * Sends the user ID in capitals, so these tests also rely on the service ignoring its case.
 */
const sendCode = (userId: string) =>
  client.askAs(userId.toUpperCase(), '/signup/sendOTP', { sessionId });

/**
 * The id says which sent code is meant. The session can be replaced to act as another login.
 */
const enterCode = (userId: string, id: number, code: string, session = sessionId) =>
  client.askAs(userId, '/signup/verifyOTP', { sessionId: session, otp: encodeBase64(code), id });

it('signs in by password and code, and refuses other requests before the code', async () => {
  const { TokenId, ...login } = await logIn('asha.rao@example.com', 'Asha@2024');
  expect(login).toMatchObject({
    loginStatus: true,
    CUSTID: 700101,
    userID: 'asha',
    UNAME: 'Asha Rao',
    RESCOUNTRYCODE: 'GER',
  });
  const headers = { Authorization: `Bearer ${TokenId}` };
  // A function, so that the same request can be made before and after the code is entered.
  const next = () => client.ask('/login/PostLoginService', { custId: '700101' }, headers);
  expect(await next()).toMatchObject({ code: 401 });

  const { result } = await sendCode('asha');
  // The outer status belongs to the request and the inner one to the code.
  expect(await enterCode('asha', result.id, '246810')).toMatchObject({
    status: 'success',
    result: { status: 'success' },
  });
  expect(await next()).toMatchObject({
    status: 'success',
    custRiskFlag: 'N',
    OccupationFlag: 'true',
    allBeneFlag: true,
  });
});

it('signs in by MPIN, and blocks it after three wrong attempts', async () => {
  const enter = (mpin: string) =>
    client.askAs('asha', '/mpin/verifympin', {
      mpin: encodeBase64(mpin),
      emailId: encodeBase64('asha'),
    });
  expect(await enter('1357')).toMatchObject({ status: 'success', FIRSTNAME: 'Asha' });
  // A code can be requested, so entering the MPIN has opened a login.
  expect((await sendCode('asha')).result).toMatchObject({ status: 'success' });
  for (let i = 0; i < 3; i++) {
    expect(await enter('0000')).toEqual({ status: 'fail', message: 'Mpin tagging not found' });
  }
  // Even the right MPIN is refused now, which shows that the block does not depend on what is
  // entered.
  expect((await enter('1357')).message).toContain('blocked');
});

it('locks the account after four wrong passwords, with the same messages for an unknown user', async () => {
  for (const userId of ['asha', 'nobody']) {
    const messages = [];
    // The attempts run one after another, because each message depends on the number before it.
    // The fourth locks the account, and the fifth gets the same answer.
    for (let i = 0; i < 5; i++) messages.push((await logIn(userId, 'wrong')).message);
    expect(messages).toEqual([
      expect.stringMatching(/^The password entered is incorrect/),
      expect.stringContaining('2 unsuccessful'),
      expect.stringContaining('3 unsuccessful'),
      expect.stringContaining('locked'),
      expect.stringContaining('locked'),
    ]);
  }
  // The right password no longer helps once the account is locked.
  expect(await logIn('asha', 'Asha@2024')).toMatchObject({ loginStatus: false });
});

it('rejects a replayed login form', async () => {
  const { ranstring } = await client.askAs('asha', '/login/PreLoginService');
  const recorded = form(ranstring, 'Asha@2024');
  const send = () => client.askAs('asha', '/login/LoginService', recorded);
  expect(await send()).toMatchObject({ loginStatus: true });
  // The first use has consumed the random text, so the identical form fails.
  expect(await send()).toMatchObject({ loginStatus: false });
  // Fetching a new random text must not make the old form valid again.
  await client.askAs('asha', '/login/PreLoginService');
  expect(await send()).toMatchObject({ loginStatus: false });
});

it('ends a login after a wrong captcha', async () => {
  const { TokenId } = await logIn('asha', 'Asha@2024');
  const { captcharefid } = await client.askAs('asha', '/login/generateCaptcha');
  const answer = { tvocustid: '700101', captcharefid, userCaptcha: 'x' };
  const headers = { Authorization: `Bearer ${TokenId}` };
  expect(await client.ask('/login/verifyCaptcha', answer, headers)).toEqual({ status: 'fail' });
  // No code can be requested any more, which proves that the login itself has ended.
  expect(await sendCode('asha')).toMatchObject({ status: 'fail' });
});

describe('the one-time password', () => {
  let id: number;
  beforeEach(async () => {
    await logIn('ravi', 'Ravi@2024');
    // Already the first code of this login, which counts in the test about resending.
    id = (await sendCode('ravi')).result.id;
  });

  it('is valid for five minutes, for its own login, and only until the next one is sent', async () => {
    expect(await enterCode('ravi', id, '246810', 'other')).toMatchObject({ status: 'fail' });
    const now = Date.now();
    // 301 seconds, one more than the five minutes. The clock stays there for the rest of the test,
    // so the next code is sent and entered at the same moment.
    jest.spyOn(Date, 'now').mockReturnValue(now + 301_000);
    expect((await enterCode('ravi', id, '246810')).result.message).toContain('expired');

    const { result } = await sendCode('ravi');
    // The digits are the same for both codes, so only the old id can cause this refusal.
    expect((await enterCode('ravi', id, '246810')).result).toMatchObject({ status: 'fail' });
    expect((await enterCode('ravi', result.id, '246810')).result.status).toBe('success');
  });

  it('ends the login after three wrong attempts', async () => {
    // Only the third answer carries the flag. For the first two, toEqual treats an undefined
    // property like a missing one.
    for (const isOTPCountExceed of [undefined, undefined, true]) {
      const { result } = await enterCode('ravi', id, '111111');
      expect(result).toEqual({ status: 'fail', message: expect.any(String), isOTPCountExceed });
    }
    // The right code comes too late, as the login is over.
    expect(await enterCode('ravi', id, '246810')).toMatchObject({ status: 'fail' });
  });

  it('can be resent at most three times', async () => {
    // Together with the code from the setup, these make four, and the fifth request is refused.
    for (let i = 0; i < 3; i++) expect((await sendCode('ravi')).result.status).toBe('success');
    expect((await sendCode('ravi')).result.isResendOTPCountExceed).toBe(true);
  });
});

// The login for unfinished registrations gives a token that works at once, with no code in
// between.
it('requires no code from a customer who is still signing up', async () => {
  const { TokenId } = await logIn('imran', 'Imran@2024', 'TempLoginService');
  const headers = { Authorization: `Bearer ${TokenId}` };
  expect(await client.ask('/login/PostLoginService', {}, headers)).toMatchObject({
    status: 'success',
  });
});

// Each row holds a user, the page that follows the login, and the assigned executive, if there is
// one.
it.each([
  ['asha', 'home', null],
  ['divya', 'lnkycupload', null],
  ['farah', 'lnkycuploadBusiness', null],
  ['gopal', 'lnkycuploadBusinessFail', null],
  ['hema', 'home', 'E700108'],
])('sends %s to %s', async (userId, findForward, executiveId) => {
  const path = '/signup/postLoginCalculation';
  // Uses a bearer header from the test client, so the rows need neither a password nor a code.
  expect(await client.ask(path, {}, client.bearer(userId))).toMatchObject({
    status: 'success',
    findForward,
    executiveId,
    obj: { l_fcyAmtWtChrgs: 1000 },
  });
});
