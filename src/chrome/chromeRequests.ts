import type { ServiceId } from '#/core/store/deviceStore';
import { visitorServiceNames } from '#/core/tables/visitorServiceNames';
import { type ApiResponse, type Request, postAs, post, postOpenly } from '#/core/transport/request';

interface TouchIdCheckPayload {
  /** The user id, encoded by `encodeBase64`. */
  emailId: string;
}

export interface TouchIdCheckAnswer extends ApiResponse {
  /** "Y" if the customer has registered the biometric login on any device. */
  touchId?: string;
}

export const checkTouchIdExist = (payload: TouchIdCheckPayload): Request<TouchIdCheckAnswer> =>
  postAs(payload.emailId, '/mpin/getTouchId', payload, visitorServiceNames.CHECK_TOUCH_ID_EXIST);

interface TouchIdUpdatePayload {
  /** The user id, encoded by `encodeBase64`. */
  emailId: string;
  tvoCustId: ServiceId | undefined;
  touchId: 'Y' | 'N';
}

export const updateTouchId = (payload: TouchIdUpdatePayload): Request =>
  post('/mpin/updateTouchId', payload, visitorServiceNames.UPDATE_TOUCH_ID);

/** Ends the session when the customer signs out. */
export const logout = (
  loginId: string | undefined,
  custId: ServiceId | undefined,
  resCountryId: ServiceId | undefined,
  emailId: string,
  channel?: string,
): Request =>
  post(
    '/signup/logoutApplication',
    { loginId, custId, resCountryId, emailId, channel },
    visitorServiceNames.LOGOUT,
  );

export interface TickerTextResponse extends ApiResponse {
  /** The news, or null if there is none. */
  value?: string | null;
}

/** The news for visitors. */
export const getTickerText = (
  instanceId: ServiceId,
  countryId: ServiceId | undefined,
): Request<TickerTextResponse> =>
  postOpenly('/commons/Ticker', { instanceId, countryId }, visitorServiceNames.TICKER_TEXT);

/** The news for signed-in customers. */
export const getLoginTickerText = (
  instanceId: ServiceId,
  countryId: ServiceId | undefined,
): Request<TickerTextResponse> =>
  post(
    '/commons/TICKEREUROLOGIN',
    { instanceId, countryId },
    visitorServiceNames.LOGIN_TICKER_TEXT,
  );

interface NotificationListResponse extends ApiResponse {
  /** The messages, in display order. */
  result?: string[];
}

export const getAllNotifications = (
  instanceId: ServiceId | undefined,
  custId: ServiceId | undefined,
): Request<NotificationListResponse> =>
  post(
    '/manageNotifications/notifications',
    { instanceId, custId },
    visitorServiceNames.VIEW_ALL_NOTIFICATIONS,
  );
