import { useEffect, type ReactNode } from 'react';
import { InactivityTimer } from './InactivityTimer';

interface Props {
  limit: number;
  onReport: () => void;
  children: ReactNode;
}

const activities = ['pointerdown', 'pointermove', 'keydown', 'wheel', 'scroll'];

/** Sees every sign of a person in the page, and looks at the clock when the tab returns. */
export function InactivityWatcher({ limit, onReport, children }: Props) {
  useEffect(() => {
    const timer = new InactivityTimer(limit, onReport);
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
