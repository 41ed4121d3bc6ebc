import { useEffect, type ReactNode } from 'react';
import { readLastUse, storeLastUse } from '#/core/platform/lastUse';
import { tabSession } from '#/core/store/tabSession';
import { InactivityTimer, type LastUse } from './InactivityTimer';

interface Props {
  limit: number;
  onReport: () => void;
  children: ReactNode;
}

const activities = ['pointerdown', 'pointermove', 'keydown', 'wheel', 'scroll'];

/** The time of the last activity, which all tabs of a session share. */
function shareLastUse(): LastUse {
  let own = 0;
  let told = 0;
  return {
    get at() {
      return Math.max(own, tabSession.isSignedIn ? readLastUse() : 0);
    },
    set at(now) {
      own = now;
      // Stores it once a second at most, as the pointer moves far more often.
      if (Math.abs(now - told) < 1000 || !tabSession.isSignedIn) return;
      told = now;
      storeLastUse(now);
    },
  };
}

/** Detects any activity on the page, and checks the time when the tab is shown again. */
export function InactivityWatcher({ limit, onReport, children }: Props) {
  useEffect(() => {
    const timer = new InactivityTimer(limit, onReport, shareLastUse());
    const options = { capture: true, passive: true };
    activities.forEach((name) => window.addEventListener(name, timer.onActivity, options));
    document.addEventListener('visibilitychange', timer.check);
    return () => {
      activities.forEach((name) => window.removeEventListener(name, timer.onActivity, options));
      document.removeEventListener('visibilitychange', timer.check);
      timer.stop();
    };
  }, [limit, onReport]);

  return children;
}
