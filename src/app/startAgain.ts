import { goHome } from '#/core/navigation/NavigationService';

/** Leaves a page that failed. */
export const startAgain: () => void = goHome;
