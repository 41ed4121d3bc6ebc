import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { MakeAPICall } from '#/core/transport/request';
import { getAllNotifications } from './chromeRequests';

/** Asks for the customer's messages. An answer without a list, and a failure, call nothing. */
export async function loadNotifications(
  makeAPICall: MakeAPICall,
  onMessages: (messages: string[]) => void,
) {
  const custId = await getPrefData(StorageKey.CUST_ID);
  const instanceId = await getPrefData(StorageKey.INSTID);
  makeAPICall(
    getAllNotifications(instanceId, custId),
    ({ result }) => {
      if (Array.isArray(result)) onMessages(result);
    },
    () => {},
  );
}
