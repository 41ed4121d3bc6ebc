import { goHome } from '#/core/navigation/NavigationService';

/** Leads away from a page that failed. */
export const startAgain: () => void = goHome;
