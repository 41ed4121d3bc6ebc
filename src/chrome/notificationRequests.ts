import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { Types, type ApiResponse, type Request } from '#/core/transport/request';

export interface NotificationListResponse extends ApiResponse {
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
