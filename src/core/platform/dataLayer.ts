/** Tells the tag manager of a page view, such as "send-money-promo"; only browsers have one. */
export function pushPageView(_page: string) {}

/** Tells the tag manager what the customer did. */
export function pushCustomEvent(_action: string, _label: string) {}

/**
 * Tells the advertising partners, through the tag manager, that a step of a sign-up was done: 1 the form,
 * 2 the one-time password, 3 the password, 4 the personal details.
 */
export function pushSignUpStep(_step: 1 | 2 | 3 | 4) {}

/**
 * The same for an identification: 1 its page, 2 what it says of the post office, 3 the form for it, 4 what
 * it says of the video call, 5 the way to the call.
 */
export function pushIdentificationStep(_step: 1 | 2 | 3 | 4 | 5) {}
