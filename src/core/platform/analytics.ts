interface AnalyticsService {
  logEvent(name: string): void;
  setUserId(id: string): void;
}

let service: AnalyticsService = { logEvent() {}, setUserId() {} };

/** Connects the service that logs events. Without one, nothing is logged. */
export function setAnalyticsService(attached: AnalyticsService) {
  service = attached;
}

/** Logs an event, such as a press of the control with this `nativeID`. */
export const logEvent = (name: string) => service.logEvent(name);

/** Assigns all further events to a customer. */
export function trackAnalytics(customerId?: number | string | null) {
  if (customerId) service.setUserId(String(customerId));
}
