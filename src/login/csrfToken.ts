/*
 * Asks the service for a token on behalf of one user and puts it in the device store. Callers get
 * no token back, only a promise that rejects when there is none.
 */
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { storePrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import type { MakeAPICall } from '#/core/transport/request';
import { getCSRF, type CsrfValueType } from '#/core/transport/sessionRequests';

export interface TokenOwner {
  userId: string;
  instanceId: ServiceId;
}

/** Fetches the CSRF token that the next request without the bearer token needs. */
export async function renewCsrfToken(
  makeAPICall: MakeAPICall,
  { userId, instanceId }: TokenOwner,
  valueType: CsrfValueType = 'U',
  type: 'REGISTRATION' | 'REGIISTRATION' = 'REGIISTRATION',
): Promise<void> {
  // The user id is encoded here, so callers pass it plain.
  const request = getCSRF(encodeBase64(userId), instanceId, type, valueType);
  const { csrfToken, message } = await ask(makeAPICall, request);
  // A missing or empty token stops here, before the stored one is overwritten.
  if (!csrfToken) throw new Refusal(message);
  storePrefData(StorageKey.CSRF_TOKEN, csrfToken);
}
