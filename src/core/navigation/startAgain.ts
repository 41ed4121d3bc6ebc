import { goHome } from './NavigationService';

/** Leads away from a page that failed. */
export const startAgain: () => void = goHome;
