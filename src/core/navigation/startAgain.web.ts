/** Leads away from a page that failed; a fresh load also fetches the scripts that could not be had. */
export const startAgain = () => window.location.assign('/');
