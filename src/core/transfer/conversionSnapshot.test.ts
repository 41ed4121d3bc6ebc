import { isPriced } from './conversionSnapshot';

test.each([
  [undefined, false],
  [{}, false],
  [{ senderAmt: 10, receiverAmt: 0 }, false],
  [{ senderAmt: '', receiverAmt: 900 }, false],
  [{ senderAmt: '10', receiverAmt: 900 }, true],
])('isPriced(%j) is %s', (snapshot, expected) => {
  expect(isPriced(snapshot)).toBe(expected);
});
