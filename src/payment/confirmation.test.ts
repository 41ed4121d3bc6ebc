/*
 * Checks how the standing of a sent transfer follows the service's response, with the context kept
 * in a local variable. `send` starts `confirm` while the response is held, so a test can read or
 * change the context before `arrive` lets the response in.
 */
import { initialContext, type AppContextValue } from '#/core/AppContext';
import { newTransfer } from '#/core/transfer/newTransfer';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { priceOf, sender } from '#/sendmoney/transferForTests';
import { confirm, confirmationOf } from './confirmation';

/** Sends a transfer, and holds the response back until `arrive` is called. */
async function send(reply: object = { status: 'success', trackNo: 'G2N1' }) {
  let context: AppContextValue = {
    ...initialContext,
    selectedRecipientAccount: { BENEID: 12 },
    landingInfoBeanObj: priceOf(100),
    setContext: (change) => {
      // `confirm` passes an object first, and later a function that must see the current context.
      context = { ...context, ...(typeof change === 'function' ? change(context) : change) };
    },
  };
  const service = new FakeService({ confirmTransaction: reply });
  const answer = service.hold();
  const checked = { status: 'success' };
  const confirmation = await confirm(service.makeAPICall, {
    sender,
    context,
    bean: priceOf(100),
    checked,
  });
  const arrive = async () => {
    answer(0);
    // `answer` rejects after an unclear response, which mustn't fail the test here. The handlers
    // in `confirm` were attached earlier, so they have run by then.
    await Promise.allSettled([confirmation.answer]);
  };
  return { arrive, context: () => context };
}

const standingOf = (context: AppContextValue) => confirmationOf(context)?.standing;

it('applies only to the transfer that was sent', async () => {
  const { arrive, context } = await send();
  expect(standingOf(context())).toBe('underway');
  await arrive();
  expect(standingOf(context())).toBe('registered');
  const others = [
    { selectedRecipientAccount: { BENEID: 13 } },
    { purposeId: 3 },
    { landingInfoBeanObj: priceOf(101) },
  ];
  for (const other of others) expect(standingOf({ ...context(), ...other })).toBeUndefined();
});

it('does not affect the next transfer if the response is late', async () => {
  const { arrive, context } = await send();
  // The response is still held. When it arrives, `become` no longer finds its own confirmation in
  // the context, and changes nothing.
  context().setContext(newTransfer);
  await arrive();
  expect(context().confirmation).toBeUndefined();
});

// A tracking number makes even a "fail" unclear, as the transfer may exist. An empty one counts as
// none.
it.each([
  ['registered', { status: 'success', trackNo: 'G2N1' }],
  ['registered', { status: 'success' }],
  ['unknown', { trackNo: 'G2N1' }],
  ['unknown', { status: 'fail', message: 'Too late.', trackNo: 'G2N1' }],
  ['unknown', { status: null, message: null, trackNo: null }],
  ['unknown', {}],
  [undefined, { status: 'fail' }],
  [undefined, { message: 'Not now.', trackNo: '' }],
])(
  'is %s after the response %j, and allows a resend only after a refusal',
  async (standing, reply) => {
    const { arrive, context } = await send(reply);
    await arrive();
    expect(standingOf(context())).toBe(standing);
  },
);
