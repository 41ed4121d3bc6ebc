/*
 * Checks that `LatestRequest` drops outdated answers and failures alike. With `ask` mocked, each
 * request hangs until the test settles it through `asked`, in whichever order the case needs.
 */
import { Types, type ApiResponse } from '#/core/transport/request';
import { ask } from './ask';
import { LatestRequest } from './LatestRequest';

jest.mock('./ask');

interface Question {
  answer(answer: ApiResponse): void;
  fail(failure: Error): void;
}

/** Requests stay pending until the test settles them. */
function openRequests() {
  const asked: Question[] = [];
  jest
    .mocked(ask<ApiResponse>)
    .mockImplementation(() => new Promise((answer, fail) => void asked.push({ answer, fail })));
  // The client can be empty, as only the mocked `ask` would use it.
  const requests = new LatestRequest(() => {});
  const question = () => requests.ask({ url: '/price', type: Types.POST, payload: {} });
  return { requests, question, asked };
}

test('only the latest request gets its response, whichever arrives first', async () => {
  const { question, asked } = openRequests();
  const answers = [question(), question()];
  // The second request is answered first. The first one took turn 1 while the counter is now at 2,
  // so it resolves to undefined instead of hanging.
  asked[1]?.answer({ message: 'second' });
  asked[0]?.answer({ message: 'first' });
  expect(await Promise.all(answers)).toEqual([undefined, { message: 'second' }]);
});

test('a failure is reported for the latest request, but not for a discarded one', async () => {
  const { requests, question, asked } = openRequests();
  const overtaken = question();
  requests.discardPending();
  // `discardPending` has moved the counter on, so this failure is swallowed rather than thrown.
  asked[0]?.fail(new Error('late'));
  expect(await overtaken).toBeUndefined();

  const latest = question();
  asked[1]?.fail(new Error('in time'));
  await expect(latest).rejects.toThrow('in time');
});
