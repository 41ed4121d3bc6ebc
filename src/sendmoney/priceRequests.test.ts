/*
 * Checks that of overlapping price questions only the latest yields an answer, while an overtaken
 * one resolves to undefined. The held service lets a test choose when and in which order its calls
 * are answered.
 */
import { RequestFailure } from '#/core/screen/ask';
import { FakeService } from './serviceForTests';
import { PriceRequests } from './priceRequests';
import { getLimit } from './sendMoneyRequests';

const ask = (prices: PriceRequests, amount: number) => prices.ask(getLimit({}, 7, amount));

test('only the answer to the latest question counts, in whatever order they arrive', async () => {
  const service = new FakeService({ getLimit: (payload) => payload });
  const answer = service.hold();
  const prices = new PriceRequests(service.makeAPICall);
  const questions = [ask(prices, 1), ask(prices, 12)];
  // The later question is answered first, so the answer for amount 1 comes last and must not win.
  answer(1);
  answer(0);
  const [first, second] = await Promise.all(questions);
  expect(first).toBeUndefined();
  expect(second).toMatchObject({ amount: 12 });
});

test('a question falls silent when the amount changes, also when it fails', async () => {
  const service = new FakeService({});
  const answer = service.hold();
  const prices = new PriceRequests(service.makeAPICall);
  const question = ask(prices, 1);
  prices.overtake();
  answer(0);
  expect(await question).toBeUndefined();

  // A question asked after overtake() counts again, so its failure reaches the caller.
  const other = ask(prices, 2);
  answer(1);
  await expect(other).rejects.toThrow(RequestFailure);
});
