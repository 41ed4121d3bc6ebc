interface AnalyticsService {
  logEvent(name: string): void;
  setUserId(id: string): void;
}

let service: AnalyticsService = { logEvent() {}, setUserId() {} };

/** Attaches the service that counts events; without one nothing is counted. */
export function setAnalyticsService(attached: AnalyticsService) {
  service = attached;
}

/** Counts an event, such as the press of the control with this `nativeID`. */
export const logEvent = (name: string) => service.logEvent(name);

/** Ties the events from now on to a customer. */
export function trackAnalytics(customerId?: number | string | null) {
  if (customerId) service.setUserId(String(customerId));
}
