import { goHome } from '#/core/navigation/NavigationService';

/**
 * Leaves a page that failed. Loading the app afresh also fetches scripts that failed to load. Only
 * a reload is sure to ask the server: the browser may have cached the start page of an older
 * version, whose scripts are gone.
 */
export function startAgain() {
  if (!navigator.onLine) return goHome();
  window.history.replaceState(null, '', '/');
  window.location.reload();
}
