import { settings } from '#/core/settings';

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

function pushAdStep(place: number) {
  const pixelEvent = settings.adPixelEvents[place];
  const conversion = settings.adConversions[place];
  if (pixelEvent) push({ event: 'ad_pixel', pixelEvent });
  if (conversion) push({ event: 'ad_conversion', conversion });
}

/**
 * Tells the advertising partners, through the tag manager, that a step of a sign-up was done: 1 the form,
 * 2 the one-time password, 3 the password, 4 the personal details.
 */
export const pushSignUpStep = (step: 1 | 2 | 3 | 4) => pushAdStep(step - 1);

/**
 * The same for an identification: 1 its page, 2 what it says of the post office, 3 the form for it, 4 what
 * it says of the video call, 5 the way to the call.
 */
export const pushIdentificationStep = (step: 1 | 2 | 3 | 4 | 5) => pushAdStep(step + 3);
