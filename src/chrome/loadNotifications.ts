import { readCustomer } from '#/core/customer';
import type { MakeAPICall } from '#/core/transport/request';
import { textsOf } from '#/core/transport/rows';
import { getAllNotifications } from './chromeRequests';

/** Asks for the customer's messages. An answer without a list, and a failure, call nothing. */
export async function loadNotifications(
  makeAPICall: MakeAPICall,
  onMessages: (messages: string[]) => void,
) {
  const { custId, instId } = await readCustomer();
  makeAPICall(
    getAllNotifications(instId, custId),
    ({ result }) => {
      if (Array.isArray(result)) onMessages(textsOf(result));
    },
    () => {},
  );
}
