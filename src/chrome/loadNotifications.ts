/*
 * Asks the service for the messages of the customer whose ids are stored on the device.
 */
import { readCustomer } from '#/core/customer';
import { tryAsk } from '#/core/screen/ask';
import type { MakeAPICall } from '#/core/transport/request';
import { textsOf } from '#/core/transport/rows';
import { getAllNotifications } from './chromeRequests';

/** Loads the customer's notifications. Returns undefined if that fails. */
export async function loadNotifications(makeAPICall: MakeAPICall): Promise<string[] | undefined> {
  const { custId, instId } = await readCustomer();
  const request = getAllNotifications(instId, custId);
  const reply = await tryAsk(makeAPICall, request, { outlivesPage: true });
  // A missing reply or result gives undefined, unlike an empty list, so callers can tell a failure
  // from having no messages.
  return Array.isArray(reply?.result) ? textsOf(reply.result) : undefined;
}
