/** Reports a page view, such as "send-money-promo", to the tag manager; only browsers have one. */
export function pushPageView(_page: string) {}

/** Reports an action of the customer to the tag manager. */
export function pushCustomEvent(_action: string, _label: string) {}

/**
 * Reports a completed sign-up step to the advertising partners, through the tag manager: 1 the
 * form, 2 the one-time password, 3 the password, 4 the personal details.
 */
export function pushSignUpStep(_step: 1 | 2 | 3 | 4) {}

/**
 * Like `pushSignUpStep`, for an identification: 1 its page, 2 the post-office dialog, 3 the
 * download of its coupon, 4 the video-call dialog, 5 the press that starts the call.
 */
export function pushIdentificationStep(_step: 1 | 2 | 3 | 4 | 5) {}
