import { readCustomer } from '#/core/customer';
import { askOrNothing } from '#/core/screen/ask';
import type { MakeAPICall } from '#/core/transport/request';
import { textsOf } from '#/core/transport/rows';
import { getAllNotifications } from './chromeRequests';

/** Asks for the customer's messages; nothing when no list has come. */
export async function loadNotifications(makeAPICall: MakeAPICall): Promise<string[] | undefined> {
  const { custId, instId } = await readCustomer();
  const request = getAllNotifications(instId, custId);
  const reply = await askOrNothing(makeAPICall, request, { runsToEnd: true });
  return Array.isArray(reply?.result) ? textsOf(reply.result) : undefined;
}
