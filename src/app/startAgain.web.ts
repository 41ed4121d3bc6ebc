import { goHome } from '#/core/navigation/NavigationService';

/**
 * Leads away from a page that failed; a fresh load also fetches the scripts that could not be had. Only a reload is
 * sure to ask the server: the browser may have kept the start page of an older version, whose scripts are gone.
 */
export function startAgain() {
  if (!navigator.onLine) return goHome();
  window.history.replaceState(null, '', '/');
  window.location.reload();
}
