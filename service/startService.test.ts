/*
 * Runs the service on a free port and checks over HTTP how it handles encryption, sessions, test
 * switches and the files of the browser app. Each test gets a new service, and a new client whose
 * `post`, `ask` and `bearer` are bound to the variables below. The tests look at the responses and
 * also at the service's own state, such as `requests` and the bank's captchas. Only the temporary
 * folder outlives a test, until the end of the run.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request as httpRequest } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Client, part2 } from './clientForTests';
import { startService, type Service } from './startService';

/**
 * The app is served from `dist` inside this folder, so a file placed directly in the folder lies
 * outside of what the service may deliver.
 */
const folder = mkdtempSync(join(tmpdir(), 'service-'));
let service: Service;
let post: Client['post'];
let ask: Client['ask'];
let bearer: Client['bearer'];
beforeEach(async () => {
  // Most requests below carry just the fields they are about. Without `takesPartialRequests`, the
  // service would check each request against the operation's full list of fields.
  service = await startService({
    appFolder: join(folder, 'dist'),
    takesPartialRequests: true,
  });
  // The parentheses make this an assignment, as a statement that starts with a brace would be a
  // block.
  ({ post, ask, bearer } = new Client(service));
});
afterEach(() => service.close());
afterAll(() => rmSync(folder, { recursive: true }));

/** "asha" in the app's encoding, with letters rotated by 13. */
const asha = 'LKAbLD==';

describe('the envelope', () => {
  it('decrypts a request that another library encrypted', async () => {
    // A fixed ciphertext makes the test independent of the client's own encryption.
    const part1 =
      '000102030405060708090a0b0c0d0e0f101112131415161718191a1b1c1d1e1fJhY5aKPPqCaIrebF1bA5T7YbCmq6uBRkufKA3U7g6fc=';
    // The doubled slash is deliberate: the service tidies the path, so it records
    // `/commons/Ticker` below.
    const response = await post('//commons/Ticker', JSON.stringify({ part1, part2 }));
    expect(await response.json()).toEqual({ part1: expect.any(String), part2: 'r1' });
    expect(service.requests).toMatchObject([
      { path: '/commons/Ticker', fields: { a: '€', requestId: 'r1' }, isEnciphered: true },
    ]);
  });

  it('rejects a request that it cannot decrypt', async () => {
    const foreign = JSON.stringify({ part1: '00'.repeat(40), part2: 'AAAA' });
    // An empty body, JSON that isn't an object, and an object with both parts that doesn't
    // decrypt. Each must give 400, for a malformed request, and not 500, which stands for a
    // failure of the service itself.
    for (const body of ['', 'null', foreign]) {
      expect((await post('/commons/Ticker', body)).status).toBe(400);
    }
  });

  it('answers unencrypted requests without encryption, including forms with files', async () => {
    const form = new FormData();
    // Every byte value occurs once, so a parser that treated the file as text or changed its line
    // breaks would fail the comparison.
    const bytes = Uint8Array.from({ length: 256 }, (_, byte) => byte);
    // The name has a letter outside ASCII and quotation marks, which have to survive the quoted
    // file name in the part's header.
    form.append('file', new Blob([bytes], { type: 'image/png' }), 'Straße "1".png');
    form.append('uploadDetails', '{"custId":"1"}');
    expect(await (await post('/commons/Ticker', form)).json()).toMatchObject({ status: 'success' });
    // The default satisfies the type checker; if no request was recorded, its empty fields fail
    // the next expectation.
    const [{ fields, files } = { fields: {}, files: [] }] = service.requests;
    expect(fields).toEqual({ uploadDetails: '{"custId":"1"}' });
    expect(files).toMatchObject([{ name: 'Straße "1".png', type: 'image/png' }]);
    expect(new Uint8Array((await files[0]?.arrayBuffer()) ?? [])).toEqual(bytes);
  });
});

describe('sessions', () => {
  it('accepts only the latest CSRF token of a user ID, and only for that user ID', async () => {
    const issue = async () => (await ask('/commons/CsrfToken', { valueName: asha })).csrfToken;
    const check = (token: string, userId: string) =>
      ask('/mpin/getTouchId', {}, { 'X-Csrf-Token': token, 'User-Id': userId });
    const first = await issue();
    expect(await check(first, asha)).toEqual({ status: 'success', touchId: 'N' });
    // "ASHA" and "ravi", encoded
    expect(await check(first, 'DIAVDD==')).toMatchObject({ status: 'success' });
    // The token just worked for "asha" in either case, so this refusal is due to the other user
    // ID.
    expect(await check(first, 'pzS2nD==')).toMatchObject({ code: 403 });
    // Issuing a second token for the same user ID makes the first one invalid.
    const second = await issue();
    expect(await check(first, asha)).toMatchObject({ code: 403 });
    expect(await check(second, asha)).toMatchObject({ status: 'success' });
  });

  it('ends only one session on a sign-out, encrypted or not', async () => {
    // All three belong to one customer. The first ends through `ask`, the second through a plain
    // JSON body, and the third has to outlive both.
    const [first, second, third] = [bearer('asha'), bearer('asha'), bearer('asha')];
    const path = '/signup/logoutApplication';
    expect(await ask(path, {}, first)).toMatchObject({ status: 'success' });
    // Signing out of a session that has already ended still succeeds, although other operations
    // answer 401 by then.
    expect(await ask(path, {}, first)).toMatchObject({ status: 'success' });
    expect(await ask('/commons/TICKEREUROLOGIN', {}, first)).toMatchObject({ code: 401 });
    expect((await post(path, '{"custId":"700101"}', second)).status).toBe(200);
    expect(await ask('/commons/TICKEREUROLOGIN', {}, second)).toMatchObject({ code: 401 });
    expect(await ask('/commons/TICKEREUROLOGIN', {}, third)).toMatchObject({ status: 'success' });
    expect(await ask('/commons/TICKEREUROLOGIN')).toMatchObject({ code: 401 });
  });

  it("refuses access to another customer's data", async () => {
    const path = '/manageNotifications/notifications';
    expect((await ask(path, { custId: '700101' }, bearer('asha'))).result).toHaveLength(3);
    // The id is a number here and a string above, as both forms are accepted. Ravi's own id works,
    // so the 403 below comes from the id and not from his session.
    expect((await ask(path, { custId: 700102 }, bearer('ravi'))).result).toEqual([]);
    expect(await ask(path, { custId: '700101' }, bearer('ravi'))).toMatchObject({ code: 403 });
  });

  it('accepts a captcha code only once', async () => {
    const { csrfToken } = await ask('/commons/CsrfToken', { valueName: asha });
    const headers = { 'X-Csrf-Token': csrfToken, 'User-Id': asha };
    const { image, captcharefid } = await ask('/login/generateCaptcha', {}, headers);
    // JPEG data starts with these three bytes.
    expect(Buffer.from(image, 'base64').subarray(0, 3).toString('hex')).toBe('ffd8ff');

    // The test can't read the picture, so it takes the solution from the bank. The same correct
    // answer is then sent twice, and the second attempt must fail.
    const userCaptcha = service.bank.captchas.get(captcharefid);
    const answer = { tvocustid: '700101', captcharefid, userCaptcha };
    const signedIn = bearer('asha');
    expect(await ask('/login/verifyCaptcha', answer, signedIn)).toEqual({ status: 'success' });
    expect(await ask('/login/verifyCaptcha', answer, signedIn)).toEqual({ status: 'fail' });
  });
});

describe('the test switches', () => {
  // Lacks the leading slash on purpose: the switches tidy their paths, so this matches requests to
  // `/commons/Ticker`.
  const path = 'commons/Ticker';
  const ticker = () => ask(`/${path}`);
  /** Waits for this many requests, as those sent together may arrive in any order. */
  const arrival = async (count: number) => {
    while (service.requests.length < count) await new Promise((done) => setTimeout(done, 5));
  };

  it('refuses, replaces and changes responses, each as often as requested', async () => {
    service.refuse(path, 500, { times: 1 });
    // A request takes the first switch of each kind. The first request thus uses up both the
    // refusal and this answer, and the refusal wins. The second request finds only the function
    // below, which is why `fail` never appears.
    service.answer(path, { status: 'fail' }, { times: 1 });
    service.answer(path, (answer) => ({ ...answer, value: null }));
    expect(await ticker()).toEqual({ code: 500, message: 'Refused' });
    expect(await ticker()).toEqual({ status: 'success', value: null });
    // The function was set without `times`, so it would apply to every further request.
    service.reset(path);
    expect(await ticker()).toEqual({ status: 'success', value: expect.any(String) });
  });

  it('damages a response, delays it past a later one, or never sends it', async () => {
    service.damage(path, 'part1', { times: 1 });
    await expect(ticker()).rejects.toThrow();

    service.delay(path, 100, { times: 1 });
    const order: string[] = [];
    const first = ticker().then(() => order.push('first'));
    // The damaged request was the first, so the delayed one is the second. The service takes the
    // switches in the same step in which it records a request, so once two are recorded, the later
    // request can't pick up the delay.
    await arrival(2);
    await ticker().then(() => order.push('second'));
    await first;
    expect(order).toEqual(['second', 'first']);

    service.silence(path);
    // The expectation is attached before the service closes, so that the rejection finds a
    // handler. Only the cut connection settles this request.
    const silent = expect(ticker()).rejects.toThrow();
    await arrival(4);
    await service.close();
    await silent;
    // `afterEach` closes whatever `service` holds, so a running one replaces the one closed here.
    service = await startService({ takesPartialRequests: true });
  });
});

describe('the browser app', () => {
  // Runs before the outer `beforeEach`, so the files exist when the services of these tests start.
  beforeAll(() => {
    mkdirSync(join(folder, 'dist/_expo'), { recursive: true });
    writeFileSync(join(folder, 'dist/index.html'), '<p>The app</p>');
    writeFileSync(join(folder, 'dist/_expo/app-1f.js'), 'start()');
    writeFileSync(join(folder, 'secret.txt'), 'secret');
  });

  /** Like `fetch`, but sends the path unchanged. */
  const get = (path: string) =>
    new Promise<string>((done) => {
      // `fetch` would resolve `/../secret.txt` to `/secret.txt` before sending it, and the service
      // would never see the dots.
      httpRequest(service.address, { path }, async (response) => {
        let text = '';
        for await (const chunk of response) text += chunk;
        done(text);
      }).end();
    });

  // Whatever isn't a built file gets the page, so that the app can handle its own routes. The list
  // includes a folder, two ways out of `dist`, a null character and an incomplete escape, on which
  // `decodeURIComponent` would throw.
  it.each([
    '/',
    '/usa/profile',
    '/_expo',
    '/../secret.txt',
    '/%2e%2e%2fsecret.txt',
    '/%00',
    '/%',
    '//',
  ])('answers %s with the page', async (path) => expect(await get(path)).toBe('<p>The app</p>'));

  it('serves built files compressed and cacheable, and the page uncached, also in response to a form', async () => {
    const script = await fetch(`${service.address}/_expo/app-1f.js`);
    // `fetch` unpacks the body but leaves the `content-encoding` header in place, so both can be
    // checked.
    expect(await script.text()).toBe('start()');
    expect(Object.fromEntries(script.headers)).toMatchObject({
      'content-type': 'text/javascript; charset=utf-8',
      'content-encoding': 'gzip',
      'cache-control': expect.stringContaining('immutable'),
    });
    // A missing script must not get the page, or the browser would receive HTML in place of code.
    expect((await fetch(`${service.address}/_expo/app-0a.js`)).status).toBe(404);

    // This body is sent as a URL-encoded form. Since it's neither JSON nor multipart, the service
    // treats the `POST` as a visit to a page.
    const body = new URLSearchParams({ id: '1' });
    const page = await fetch(`${service.address}/usa/thankYouPage`, { method: 'POST', body });
    expect(await page.text()).toBe('<p>The app</p>');
    expect(page.headers.get('cache-control')).toBe('no-cache');
    expect(page.headers.get('content-security-policy')).toContain("frame-ancestors 'none'");
  });
});
