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
  /** What the user id is; a user id proper when left out. */
  valueType?: CsrfValueType;
  /** The service knows both spellings, and each operation wants its own. */
  type?: 'REGISTRATION' | 'REGIISTRATION' | 'TRACKNO';
}

/** Fetches the CSRF token that the next request of `postAs` carries. */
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

/** Keeps the token for the next request. A browser that blocks site data would send that one without it. */
export async function keepCsrfToken(csrfToken?: string): Promise<void> {
  storePrefData(StorageKey.CSRF_TOKEN, csrfToken);
  if (csrfToken && !(await getPrefData(StorageKey.CSRF_TOKEN))) {
    throw new Refusal('Please allow your browser to keep site data for this page, then try again.');
  }
}

/** Sends a request of `postAs`, with a fresh CSRF token for its user. */
export async function askAs<Answer extends ApiResponse>(
  makeAPICall: MakeAPICall,
  owner: Asker,
  request: Request<Answer>,
  { valueType, type, ...options }: TokenKind & AskOptions = {},
): Promise<Answer> {
  await renewCsrfToken(makeAPICall, owner, { valueType, type }, options);
  return ask(makeAPICall, request, options);
}
