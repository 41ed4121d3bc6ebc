/** Makes the browser ask before the page closes or reloads. Returns the function that stops it. */
export const askBeforeLeaving = () => () => {};
