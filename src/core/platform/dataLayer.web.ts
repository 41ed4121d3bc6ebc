declare global {
  interface Window {
    /** The tag manager takes its records from here; the app may be there first. */
    dataLayer?: object[];
  }
}

function push(record: object) {
  (window.dataLayer ??= []).push(record);
}

/** Tells the tag manager of a page view, such as "send-money-promo"; only browsers have one. */
export function pushPageView(page: string) {
  push({ event: 'NewVirtualPageview', Page: `/VPV/TVO Europe/${page}` });
}

/** Tells the tag manager what the customer did. */
export function pushCustomEvent(action: string, label: string) {
  push({
    event: 'custom_event',
    eventCategory: 'tarvelo_europe',
    eventAction: action,
    eventLabel: label,
  });
}
