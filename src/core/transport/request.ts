import { visitorMessages as messages } from '#/core/tables/visitorMessages';

/** How a request travels. The service takes every operation as a `POST`. */
export enum Types {
  GET = 1,
  POST = 2,
  MULTIPART = 3,
}

/** The device could not reach the service. */
export const INTERNET_NOT_CONNECTED = 498;
/** Any other failure of the exchange, a time-out among them. */
export const SOMETHING_WRONG = 9999;

/** The HTTP statuses with which the service says that a session is over. */
export const refusals = [401, 403, 405, 406];

/** What every answer may carry. Operations extend it by the fields that the app reads. */
export interface ApiResponse {
  status?: string;
  message?: string;
  /** The request's `tag`, which tells apart the answers that share a callback. */
  tag?: string;
}

/** Whether the service did what it was asked for, by the status of its answer. */
export const isSuccess = (status?: string) => status === messages.SUCCESS_RESPONSE;

export interface ApiError {
  /** The HTTP status, `INTERNET_NOT_CONNECTED` or `SOMETHING_WRONG`; absent for a failure of the app itself. */
  code?: number;
  message?: string;
  /** The service no longer takes the request's own token; the session in the store is not concerned. */
  isRefused?: boolean;
  /** The device was offline, so the service knows nothing of the request. Only browsers can tell. */
  isUnsent?: boolean;
}

/** One call of a service operation; `Answer` is the type of what comes back. */
export interface Request<Answer extends ApiResponse = ApiResponse> {
  /** Path below the service's base address. */
  url: string;
  type: Types;
  payload: object;
  tag?: string;
  /** The bearer token is sent unless this is false. */
  authRequired?: boolean;
  /** The bearer token of a login that is not complete, in place of the one in the store. */
  authToken?: string;
  /** Without the bearer token: sends the CSRF token and this encoded user id. */
  userId?: string;
  /** Without bearer token and user id: sends the CSRF token alone. */
  csrfToken?: boolean;
  /** The request and its answer travel in clear. */
  removeEncyption?: boolean;
  /**
   * What the customer reads when no answer comes, in place of the usual words; nothing when empty. Where nothing
   * was sent, the usual words are right.
   */
  textIfLost?: string;
  /** The fields of the answer that are texts: the service can send a number or null there. */
  texts?: readonly PropertyKey[];
  /** Never set: it ties the answer's type to the request. */
  readonly answer?: Answer;
}

/** The names of the fields that are texts. */
export type TextField<Row> = {
  [Name in keyof Row]-?: Row[Name] extends string | undefined ? Name : never;
}[keyof Row];

/** One call of an operation for signed-in customers. `texts`: see `Request`. */
export const post = <Answer extends ApiResponse = ApiResponse>(
  url: string,
  payload: object,
  tag?: string,
  texts?: readonly TextField<Answer>[],
): Request<Answer> => ({ url, type: Types.POST, payload, tag, texts });

/** As `post`, for an operation that is open to everybody. */
export const postOpenly = <Answer extends ApiResponse = ApiResponse>(
  url: string,
  payload: object,
  tag?: string,
): Request<Answer> => ({ url, type: Types.POST, payload, tag, authRequired: false });

/**
 * As `post`, before the sign-in: in place of the bearer token it carries the CSRF token of this user
 * id (in the form of `encodeBase64`). Send it with `askAs`, which fetches that token.
 */
export const postAs = <Answer extends ApiResponse = ApiResponse>(
  encodedUserId: string,
  url: string,
  payload: object,
  tag?: string,
): Request<Answer> => ({
  ...postOpenly(url, payload, tag),
  csrfToken: true,
  userId: encodedUserId,
});

/** The customer's visits of a page, by which `ask` ends a chain whose page was left. */
export interface Visits {
  readonly isAway: boolean;
  begin(onLeft: () => void): (goOn: () => void) => void;
  endOnReturn(end: () => void): void;
}

/**
 * Sends one request; every callback is optional. With `onLoading` the app-wide loader stays off. When the
 * service says that the session is over, `onSignedOut` is called alone, and the sign-out page opens.
 */
export interface MakeAPICall {
  <Answer extends ApiResponse>(
    request: Request<Answer>,
    onSuccess?: (answer: Answer) => void,
    onError?: (error: ApiError) => void,
    onLoading?: (isLoading: boolean) => void,
    onSignedOut?: () => void,
  ): void;
  /** Absent for what belongs to no page. */
  visits?: Visits;
}
