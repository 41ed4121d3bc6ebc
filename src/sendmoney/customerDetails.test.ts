/*
 * Runs `hasCompleteDetails` against a fake service, and checks its answer, the requests it makes
 * and what it writes to the app context.
 */
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { hasCompleteDetails } from './customerDetails';
import { priceOf } from './transferForTests';

const complete = { status: 'success', OccupationFlag: true, allBeneFlag: true };

const check = async (known: object, getCustCategory: object) => {
  // Both replies are needed, as the price from the first goes into the request for the second.
  const service = new FakeService({
    postLoginCalculation: { status: 'success', obj: priceOf(1000) },
    getCustCategory,
  });
  const setContext = jest.fn();
  const isComplete = await hasCompleteDetails(service.makeAPICall, { ...known, setContext });
  return { isComplete, service, context: setContext.mock.lastCall?.[0] };
};

test.each([
  ['after a reload', {}, complete, true],
  ['after the customer has completed them', { occupationFlag: false }, complete, true],
  ['when some are missing', {}, { ...complete, allBeneFlag: false }, false],
])(
  'asks the service whether the details are complete: %s',
  async (_case, known, answer, expected) => {
    // A known `occupationFlag` of false doesn't settle the answer: the service is asked again, and
    // its reply wins.
    const { isComplete, service, context } = await check(known, answer);
    expect(isComplete).toBe(expected);
    expect(service.payloadOf('getCustCategory')).toMatchObject({ l_exchangeRt: 90, amount: 1000 });
    expect(context).toEqual({ occupationFlag: true, allBeneRelFlag: expected });
  },
);

test('does not ask for known details, and throws if the service refuses', async () => {
  // The empty reply would count as a refusal, so this passes only if no request is made.
  const known = { occupationFlag: true, allBeneRelFlag: true };
  const { isComplete, service } = await check(known, {});
  expect([isComplete, service.names]).toEqual([true, []]);
  await expect(check({}, { status: 'fail', message: 'Not now' })).rejects.toThrow('Not now');
});
