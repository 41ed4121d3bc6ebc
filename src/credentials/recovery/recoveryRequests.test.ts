/*
 * Pins down how the recovery requests name the customer, which differs from step to step. The
 * tests record the requests that pass through a fake service and compare them in pairs: a token
 * request, followed by the request that the token is for. The other tests check that resending
 * repeats the first request, and that a refused token doesn't stop a new password from being sent.
 */
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import type { MakeAPICall, Request } from '#/core/transport/request';
import { isDone, passwordCode, saveNewPassword, userIdCode } from './recoveryRequests';

const done = { status: 'success', csrfToken: 'token' };

/**
 * Requests are answered as done unless `answers` replaces an entry; its spread comes second, so it
 * wins.
 */
function openService(answers = {}) {
  const service = new FakeService({
    ...{ CsrfToken: done, forgotPassword: done, enterNewPassword: done },
    ...answers,
  });
  const requests: Request[] = [];
  const makeAPICall: MakeAPICall = (request, ...callbacks) => {
    requests.push(request);
    service.makeAPICall(request, ...callbacks);
  };
  return { requests, makeAPICall, service };
}

/** Returns the payload of the last token request, and the user id of the request after it. */
function identified(requests: Request[]) {
  // `splice` also removes the pair from the list, so the next call sees the requests of the next
  // step.
  const [token, request] = requests.splice(-2);
  return [token?.payload, request?.userId];
}

/**
 * Matches just the fields that identify the customer, so other fields of the payload may change
 * freely.
 */
const tokenFor = (name: string, valueType: string) =>
  expect.objectContaining({
    ...{ valueName: encodeBase64(name), valueType },
    ...{ instanceId: 1771601921, type: 'REGISTRATION' },
  });

// The columns are the typed id, the name in the token for the verification, and its type.
// 'Asha@home' shows that an @ alone doesn't make an id count as an email address.
test.each([
  ['Asha@Example.com', 'ASHA@EXAMPLE.COM', 'E'],
  ['Asha@home', 'Asha@home', 'U'],
  ['asha', 'asha', 'U'],
])(
  'each step of the password recovery for %s identifies the customer in its own way',
  async (...row) => {
    const [userId, verifiedName, valueType] = row;
    const { requests, makeAPICall } = openService();
    const code = passwordCode(userId);
    // Sending uses the upper-case id in both requests: 'Asha@home' goes out as 'ASHA@HOME'.
    const name = userId.toUpperCase();
    await code.send(makeAPICall);
    expect(identified(requests)).toEqual([tokenFor(name, valueType), encodeBase64(name)]);
    await code.sendAgain(makeAPICall);
    // Resending names the type 'U' even for an email address, unlike the first request.
    expect(identified(requests)).toEqual([tokenFor(name, 'U'), encodeBase64(name)]);
    await code.verify(makeAPICall, '123456');
    // The verification sends the id as typed. Its token agrees with that for a plain id, but has
    // the upper-case form for an email address.
    expect(identified(requests)).toEqual([tokenFor(verifiedName, valueType), encodeBase64(userId)]);
  },
);

test('resending the code for a user ID repeats the first request', async () => {
  const { requests, makeAPICall, service } = openService();
  const code = userIdCode('15112345', 43);
  await code.send(makeAPICall);
  // Kept before the resend, so that the second payload can be compared with it.
  const first = service.payloadOf('forgotPassword');
  expect(first).toMatchObject({ mobileCCode: 43, mobileNo: encodeBase64('15112345') });
  await code.sendAgain(makeAPICall);
  expect(service.payloadOf('forgotPassword')).toEqual(first);
  expect(identified(requests)).toEqual([tokenFor('15112345', 'M'), encodeBase64('15112345')]);
});

test('a new password is sent even if the service refuses a token', async () => {
  const { makeAPICall, service } = openService({ CsrfToken: { status: 'fail' } });
  const entries = { password: 'Abcdef1#', confirmation: 'Abcdef1#' };
  expect(isDone(await saveNewPassword(makeAPICall, 'asha', entries))).toBe(true);
  // The id given as 'asha' is sent in upper case here too.
  expect(service.payloadOf('enterNewPassword')).toMatchObject({ userLogin: encodeBase64('ASHA') });
});
