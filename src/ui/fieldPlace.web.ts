import { useLayoutEffect, useState } from 'react';
import type { useFieldPlace as usePhonePlace } from './fieldPlace';

/** Every keyboard is higher, in points; what the browser rounds is less. */
const LEAST_KEYBOARD = 40;

const nothing = { top: 0, bottom: 0 };

/** Without a keyboard a part of the page that does not show is one that people have zoomed away from. */
function coveredOf(area: DOMRect) {
  const seen = window.visualViewport;
  if (!seen || area.height - seen.height * seen.scale < LEAST_KEYBOARD) return nothing;
  return {
    top: Math.max(seen.offsetTop - area.top, 0),
    bottom: Math.max(area.bottom - seen.offsetTop - seen.height, 0),
  };
}

/**
 * A phone's browser opens its keyboard over the page when the list is open already, and then brings the field
 * into sight: it scrolls the page, or shows another part of the window.
 */
export const useFieldPlace: typeof usePhonePlace = (layouts, fieldArea, list) => {
  const [place, setPlace] = useState({
    window: layouts.windowLayout,
    field: layouts.triggerLayout,
    covered: nothing,
  });
  useLayoutEffect(() => {
    // In the browser a view is its element.
    const [field, box]: unknown[] = [fieldArea.current, list.current];
    const host = box instanceof HTMLElement && box.parentElement;
    if (!host || !(field instanceof HTMLElement)) return;
    const measure = () => {
      const area = host.getBoundingClientRect();
      setPlace({ window: area, field: field.getBoundingClientRect(), covered: coveredOf(area) });
    };
    measure();
    const { visualViewport } = window;
    window.addEventListener('scroll', measure, true);
    visualViewport?.addEventListener('scroll', measure);
    visualViewport?.addEventListener('resize', measure);
    return () => {
      window.removeEventListener('scroll', measure, true);
      visualViewport?.removeEventListener('scroll', measure);
      visualViewport?.removeEventListener('resize', measure);
    };
  }, [layouts, fieldArea, list]);
  return place;
};
