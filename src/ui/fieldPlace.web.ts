import { useLayoutEffect, useState } from 'react';
import type { useFieldPlace as usePhonePlace } from './fieldPlace';

/** In points; less than the height of any keyboard, but more than a rounding error. */
const LEAST_KEYBOARD = 40;

const nothing = { top: 0, bottom: 0 };

/** Without a keyboard, hidden parts of the page are only zoomed out of view. */
function coveredOf(area: DOMRect) {
  const seen = window.visualViewport;
  if (!seen || area.height - seen.height * seen.scale < LEAST_KEYBOARD) return nothing;
  return {
    top: Math.max(seen.offsetTop - area.top, 0),
    bottom: Math.max(area.bottom - seen.offsetTop - seen.height, 0),
  };
}

/**
 * Phone browsers open the keyboard when the list is already open. Then they scroll the page, or
 * move its visible part, to bring the field into view.
 */
export const useFieldPlace: typeof usePhonePlace = (layouts, fieldArea, list) => {
  const [place, setPlace] = useState({
    window: layouts.windowLayout,
    field: layouts.triggerLayout,
    covered: nothing,
  });
  useLayoutEffect(() => {
    // In the browser, the ref of a view is its DOM element.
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
