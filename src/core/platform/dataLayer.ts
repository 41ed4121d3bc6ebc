/** Tells the tag manager of a page view, such as "send-money-promo"; only browsers have one. */
export function pushPageView(_page: string) {}

/** Tells the tag manager what the customer did. */
export function pushCustomEvent(_action: string, _label: string) {}
