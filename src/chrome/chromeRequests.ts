import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { Types, type ApiResponse, type Request } from '#/core/transport/request';

interface TouchIdCheckPayload {
  /** The user id in the form of `encodeBase64`. */
  emailId: string;
}

export interface TouchIdCheckAnswer extends ApiResponse {
  /** "Y" when the customer has registered biometric login on some device. */
  touchId?: string;
}

/** Asks whether biometric login is registered for a user. */
export const checkTouchIdExist = (payload: TouchIdCheckPayload): Request<TouchIdCheckAnswer> => ({
  url: '/mpin/getTouchId',
  type: Types.POST,
  payload,
  tag: serviceNames.CHECK_TOUCH_ID_EXIST,
  authRequired: false,
  userId: payload.emailId,
  csrfToken: true,
});

interface TouchIdUpdatePayload {
  /** The user id in the form of `encodeBase64`. */
  emailId: string;
  tvoCustId: ServiceId | undefined;
  touchId: 'Y' | 'N';
}

/** Registers biometric login for the customer, or ends it. */
export const updateTouchId = (payload: TouchIdUpdatePayload): Request => ({
  url: '/mpin/updateTouchId',
  type: Types.POST,
  payload,
  tag: serviceNames.UPDATE_TOUCH_ID,
});

/** Ends the session, at the customer's wish. */
export const logout = (
  loginId: string | undefined,
  custId: ServiceId | undefined,
  resCountryId: number | undefined,
  emailId: string,
  channel: string,
): Request => ({
  url: '/signup/logoutApplication',
  type: Types.POST,
  payload: { loginId, custId, resCountryId, emailId, channel },
  tag: serviceNames.LOGOUT,
});

export interface TickerTextResponse extends ApiResponse {
  /** The news; null when there is none. */
  value?: string | null;
}

/** The news for visitors. */
export const getTickerText = (
  instanceId: ServiceId,
  countryId: ServiceId | undefined,
): Request<TickerTextResponse> => ({
  url: '/commons/Ticker',
  type: Types.POST,
  payload: { instanceId, countryId },
  tag: serviceNames.TICKER_TEXT,
  authRequired: false,
});

/** The news for signed-in customers. */
export const getLoginTickerText = (
  instanceId: ServiceId,
  countryId: ServiceId | undefined,
): Request<TickerTextResponse> => ({
  url: '/commons/TICKEREUROLOGIN',
  type: Types.POST,
  payload: { instanceId, countryId },
  tag: serviceNames.LOGIN_TICKER_TEXT,
});

interface NotificationListResponse extends ApiResponse {
  /** The messages, in the order in which they are shown. */
  result?: string[];
}

/** The short messages that the service keeps for a customer. */
export const getAllNotifications = (
  instanceId: ServiceId | undefined,
  custId: ServiceId | undefined,
): Request<NotificationListResponse> => ({
  url: '/manageNotifications/notifications',
  type: Types.POST,
  payload: { instanceId, custId },
  tag: serviceNames.VIEW_ALL_NOTIFICATIONS,
});
