import type { ServiceId } from '#/core/store/deviceStore';
import { visitorServiceNames } from '#/core/tables/visitorServiceNames';
import { type ApiResponse, type Request, postAs, post, postOpenly } from '#/core/transport/request';

interface TouchIdCheckPayload {
  /** The user id in the form of `encodeBase64`. */
  emailId: string;
}

export interface TouchIdCheckAnswer extends ApiResponse {
  /** "Y" when the customer has registered biometric login on some device. */
  touchId?: string;
}

/** Asks whether biometric login is registered for a user. */
export const checkTouchIdExist = (payload: TouchIdCheckPayload): Request<TouchIdCheckAnswer> =>
  postAs(payload.emailId, '/mpin/getTouchId', payload, visitorServiceNames.CHECK_TOUCH_ID_EXIST);

interface TouchIdUpdatePayload {
  /** The user id in the form of `encodeBase64`. */
  emailId: string;
  tvoCustId: ServiceId | undefined;
  touchId: 'Y' | 'N';
}

/** Registers biometric login for the customer, or ends it. */
export const updateTouchId = (payload: TouchIdUpdatePayload): Request =>
  post('/mpin/updateTouchId', payload, visitorServiceNames.UPDATE_TOUCH_ID);

/** Ends the session, at the customer's wish. */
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
  /** The news; null when there is none. */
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
  /** The messages, in the order in which they are shown. */
  result?: string[];
}

/** The short messages that the service keeps for a customer. */
export const getAllNotifications = (
  instanceId: ServiceId | undefined,
  custId: ServiceId | undefined,
): Request<NotificationListResponse> =>
  post(
    '/manageNotifications/notifications',
    { instanceId, custId },
    visitorServiceNames.VIEW_ALL_NOTIFICATIONS,
  );
