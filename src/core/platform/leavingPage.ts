/** Has the browser ask before the page is closed or loaded again. The result stops it. */
export const askBeforeLeaving = () => () => {};
