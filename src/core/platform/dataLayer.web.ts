import { settings } from '#/core/settings';

declare global {
  interface Window {
    /** The tag manager reads its records from here. It may load after the app. */
    dataLayer?: object[];
  }
}

function push(record: object) {
  (window.dataLayer ??= []).push(record);
}

/** Reports a page view, such as "send-money-promo", to the tag manager; only browsers have one. */
export function pushPageView(page: string) {
  push({ event: 'NewVirtualPageview', Page: `/VPV/TVO Europe/${page}` });
}

/** Reports an action of the customer to the tag manager. */
export function pushCustomEvent(action: string, label: string) {
  push({
    event: 'custom_event',
    eventCategory: 'tarvelo_europe',
    eventAction: action,
    eventLabel: label,
  });
}

function pushAdStep(index: number) {
  const pixelEvent = settings.adPixelEvents[index];
  const conversion = settings.adConversions[index];
  if (pixelEvent) push({ event: 'ad_pixel', pixelEvent });
  if (conversion) push({ event: 'ad_conversion', conversion });
}

/**
 * Reports a completed sign-up step to the advertising partners, through the tag manager: 1 the
 * form, 2 the one-time password, 3 the password, 4 the personal details.
 */
export const pushSignUpStep = (step: 1 | 2 | 3 | 4) => pushAdStep(step - 1);

/**
 * Like `pushSignUpStep`, for an identification: 1 its page, 2 the post-office dialog, 3 the
 * download of its coupon, 4 the video-call dialog, 5 the press that starts the call.
 */
export const pushIdentificationStep = (step: 1 | 2 | 3 | 4 | 5) => pushAdStep(step + 3);
