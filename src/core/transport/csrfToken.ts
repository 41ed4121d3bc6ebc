import { ask, type AskOptions } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { getPrefData, storePrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { encodeBase64 } from './encodeBase64';
import type { ApiResponse, MakeAPICall, Request } from './request';
import { getCSRF, type CsrfValueType } from './sessionRequests';

export interface TokenOwner {
  userId: string;
  instanceId: ServiceId;
}

/** A visitor's device may not know the instance yet. */
type Asker = Omit<TokenOwner, 'instanceId'> & Partial<TokenOwner>;

interface TokenKind {
  /** The kind of identifier in `userId`; by default, a user id. */
  valueType?: CsrfValueType;
  /** The service knows both spellings, and each operation expects its own. */
  type?: 'REGISTRATION' | 'REGIISTRATION' | 'TRACKNO';
}

/** Fetches the CSRF token for the next `postAs` request. */
export async function renewCsrfToken(
  makeAPICall: MakeAPICall,
  { userId, instanceId }: Asker,
  { valueType = 'U', type = 'REGIISTRATION' }: TokenKind = {},
  options?: AskOptions,
): Promise<void> {
  const request = getCSRF(encodeBase64(userId), instanceId, type, valueType);
  const { csrfToken, message } = await ask(makeAPICall, request, options);
  if (!csrfToken) throw new Refusal(message);
  await keepCsrfToken(csrfToken);
}

/** Stores the token for the next request; throws if the browser blocks site data and loses it. */
export async function keepCsrfToken(csrfToken?: string): Promise<void> {
  storePrefData(StorageKey.CSRF_TOKEN, csrfToken);
  if (csrfToken && !(await getPrefData(StorageKey.CSRF_TOKEN))) {
    throw new Refusal('Please allow this site to store data in your browser, then try again.');
  }
}

/** Sends a `postAs` request with a fresh CSRF token for its user. */
export async function askAs<Answer extends ApiResponse>(
  makeAPICall: MakeAPICall,
  owner: Asker,
  request: Request<Answer>,
  { valueType, type, ...options }: TokenKind & AskOptions = {},
): Promise<Answer> {
  await renewCsrfToken(makeAPICall, owner, { valueType, type }, options);
  return ask(makeAPICall, request, options);
}
