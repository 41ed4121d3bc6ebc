import { goHome } from '#/core/navigation/NavigationService';

/** Leads away from a page that failed; a fresh load also fetches the scripts that could not be had. */
export function startAgain() {
  if (navigator.onLine) window.location.assign('/');
  else goHome();
}
