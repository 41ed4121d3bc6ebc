import { visitorMessages as messages } from '#/core/tables/visitorMessages';

/** The service expects every operation as a `POST`. */
export enum Types {
  GET = 1,
  POST = 2,
  MULTIPART = 3,
}

/** The device could not reach the service. */
export const INTERNET_NOT_CONNECTED = 498;
/** Any other failure of the exchange, including a timeout. */
export const SOMETHING_WRONG = 9999;

/** The HTTP statuses that mean that the session is over. */
export const refusals = [401, 403, 405, 406];

/** The fields that any response can have. Operations add the fields that the app reads. */
export interface ApiResponse {
  status?: string;
  message?: string;
  /** The request's `tag`, which distinguishes responses that share a callback. */
  tag?: string;
}

/** Whether an operation succeeded, by the `status` of its response. */
export const isSuccess = (status?: string) => status === messages.SUCCESS_RESPONSE;

export interface ApiError {
  /**
   * The HTTP status, `INTERNET_NOT_CONNECTED` or `SOMETHING_WRONG`; undefined for an error in the
   * app itself.
   */
  code?: number;
  message?: string;
  /** The service refuses the request's own token; the session in the store is not affected. */
  isRefused?: boolean;
  /** The device was offline, so the request was never sent. Only browsers can tell. */
  isUnsent?: boolean;
}

/** One call of a service operation; `Answer` is the type of its response. */
export interface Request<Answer extends ApiResponse = ApiResponse> {
  /** Path below the service's base address. */
  url: string;
  type: Types;
  payload: object;
  tag?: string;
  /** The bearer token is sent unless this is false. */
  authRequired?: boolean;
  /** The bearer token of a login in progress, in place of the one in the store. */
  authToken?: string;
  /** Without the bearer token: sends the CSRF token and this encoded user id. */
  userId?: string;
  /** Without the bearer token and a user id: sends the CSRF token alone. */
  csrfToken?: boolean;
  /** Sends the request and its response unencrypted. */
  removeEncyption?: boolean;
  /**
   * Shown in place of the usual message if no usable response comes; the usual one stays if nothing
   * was sent. An empty string shows no message, but only for calls with an `onLoading` callback.
   */
  textIfLost?: string;
  /** The response's string fields, for which the service can also send a number or null. */
  texts?: readonly PropertyKey[];
  /** Never set; ties the type of the response to the request. */
  readonly answer?: Answer;
}

/** The names of a row's string fields. */
export type TextField<Row> = {
  [Name in keyof Row]-?: Row[Name] extends string | undefined ? Name : never;
}[keyof Row];

/** Creates a request for signed-in customers. For `texts`, see `Request`. */
export const post = <Answer extends ApiResponse = ApiResponse>(
  url: string,
  payload: object,
  tag?: string,
  texts?: readonly TextField<Answer>[],
): Request<Answer> => ({ url, type: Types.POST, payload, tag, texts });

/** Like `post`, for an operation that is open to everybody. */
export const postOpenly = <Answer extends ApiResponse = ApiResponse>(
  url: string,
  payload: object,
  tag?: string,
): Request<Answer> => ({ url, type: Types.POST, payload, tag, authRequired: false });

/**
 * Like `post`, for use before the sign-in: in place of the bearer token, it carries the CSRF token
 * of this user id (encoded by `encodeBase64`). Send it with `askAs`, which fetches that token.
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

/** The customer's visits to a page, by which `ask` ends a chain once they have left it. */
export interface Visits {
  readonly isAway: boolean;
  begin(onLeft: () => void): (goOn: () => void) => void;
  endOnReturn(end: () => void): void;
}

/**
 * Sends one request; all callbacks are optional. With `onLoading`, the app-wide loader stays off.
 * If the session turns out to be over, only `onSignedOut` is called, and the sign-out page opens.
 */
export interface MakeAPICall {
  <Answer extends ApiResponse>(
    request: Request<Answer>,
    onSuccess?: (answer: Answer) => void,
    onError?: (error: ApiError) => void,
    onLoading?: (isLoading: boolean) => void,
    onSignedOut?: () => void,
  ): void;
  /** Undefined for requests that belong to no page. */
  visits?: Visits;
}
