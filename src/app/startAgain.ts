import { goHome, navigate } from '#/core/navigation/NavigationService';

/** Leads away from a page that failed. */
export const startAgain: () => void = goHome;

/** Ends the session of a customer whom every way leads back to that page. */
export const signOutAgain = () => navigate('Logout');
