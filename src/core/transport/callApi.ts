import { joinUrl } from '#/core/url';
import { fromJson, toJson } from '#/core/json';
import { setPerformanceConfig, type HttpClient } from '#/core/platform/performanceTraces';
import { getDomainURL } from '#/core/serviceIds';
import { settings } from '#/core/settings';
import { getAuthToken, getPrefData } from '#/core/store/deviceStore';
import { belongsToOtherSession } from '#/core/store/tabSession';
import { StorageKey } from '#/core/store/storageKeys';
import { decrypt, encrypt, type WireEnvelope } from './envelope';
import {
  INTERNET_NOT_CONNECTED,
  refusals,
  SOMETHING_WRONG,
  Types,
  type ApiError,
  type ApiResponse,
  type Request,
} from './request';

const TIME_LIMIT = 80_000;

type Failure = ApiError & { code: number };

/** `data` is null or absent if the response can't be read. */
type Outcome<Answer> = { tag?: string; data?: Answer | null } | Failure;

/**
 * Sends one request and decrypts its response. `lookup` returns the pass phrase of the request that
 * a response names, and forgets it. Throws only if the request is neither `GET` nor `POST`.
 */
export async function callApi<Answer extends ApiResponse>(
  request: Request<Answer>,
  lookup: (requestId: string) => string,
  passPhrase: string,
): Promise<Outcome<Answer>> {
  const { type, url, tag, payload } = request;
  if (type !== Types.GET && type !== Types.POST) throw new TypeError('A request is GET or POST');
  // Serialised now, as the caller may change its payload while the store is read.
  const content = payload instanceof FormData ? payload : toJson(payload);
  const isClear =
    settings.removeEncryption || request.removeEncyption || content instanceof FormData;

  const [storedToken, csrfToken, countryId] = await Promise.all([
    getAuthToken(),
    getPrefData(StorageKey.CSRF_TOKEN),
    getPrefData(StorageKey.RESCOUNTRYID),
  ]);
  const { authRequired = true, authToken = storedToken } = request;
  // The session has ended in another tab, or somebody else has signed in. This tab will sign out.
  if (authRequired && !request.authToken && belongsToOtherSession(storedToken)) {
    return { code: SOMETHING_WRONG };
  }
  const init: RequestInit & { headers: Record<string, string> } = {
    method: Types[type],
    headers: tokenHeaders(request, authToken, csrfToken),
    credentials: 'omit',
  };
  if (type === Types.POST) {
    init.body = isClear ? content : toJson(encrypt(content, passPhrase));
    // `fetch` itself sets the content type of a form, with its boundary.
    if (!(content instanceof FormData)) init.headers['Content-Type'] = 'application/json';
  }

  const baseAddress = getDomainURL(countryId);
  const client = setPerformanceConfig((path, options) =>
    fetch(joinUrl(baseAddress, path), options),
  );
  const answer = await exchange(client, url, init);
  if ('code' in answer) return answer;

  const { status, statusText, text } = answer;
  const body = fromJson<Answer & Partial<WireEnvelope>>(text);
  const isSuccess = status >= 200 && status < 300;
  if (isSuccess && (isClear || type === Types.GET)) return { tag, data: body };
  const answeredPassPhrase = lookup(body?.part2 ?? '');
  if (isSuccess) return { tag, data: decrypt(body?.part1, answeredPassPhrase) };
  // The refused token is not the one in the store, so this says nothing about the stored session.
  if (refusals.includes(status) && (await getAuthToken()) !== authToken) {
    return { code: SOMETHING_WRONG, isRefused: true };
  }
  return { code: status, message: status === 403 && text ? body?.message : statusText };
}

/** Waits for the complete response, up to the time limit. */
async function exchange(
  client: HttpClient,
  path: string,
  init: RequestInit,
): Promise<{ status: number; statusText: string; text: string } | Failure> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT);
  const isUnsent = globalThis.navigator?.onLine === false;
  try {
    const response = await client(path, { ...init, signal: controller.signal });
    const { status, statusText } = response;
    return { status, statusText, text: await response.text() };
  } catch {
    if (controller.signal.aborted) return { code: SOMETHING_WRONG };
    return { code: INTERNET_NOT_CONNECTED, ...(isUnsent && { isUnsent }) };
  } finally {
    clearTimeout(timer);
  }
}

/** Decides which tokens a request carries; the first rule that applies wins. */
function tokenHeaders(
  { authRequired = true, userId, csrfToken }: Request,
  storedAuthToken = '',
  storedCsrfToken = '',
): Record<string, string> {
  if (authRequired) return { Authorization: `Bearer ${storedAuthToken}` };
  // A long encoded id has line breaks, which a header can't contain.
  if (userId) return { 'X-Csrf-Token': storedCsrfToken, 'User-Id': userId.replace(/\n/g, '') };
  return csrfToken ? { 'X-Csrf-Token': storedCsrfToken } : {};
}
