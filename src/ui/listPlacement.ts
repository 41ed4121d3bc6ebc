export interface Layout {
  x: number;
  y: number;
  width: number;
  height: number;
}

export type Side = 'top' | 'bottom';

/** The space kept free between a list and the window's edge. */
const EDGE = 8;

/**
 * Places a list on the preferred side of its field, or on the other one if it doesn't fit there and
 * the other has more room. `covered` is what the phone's system bars and keyboard hide.
 */
export function placeList(
  window: Layout,
  field: Layout,
  list: { width: number; height: number },
  preferred: Side,
  covered = { top: 0, bottom: 0 },
) {
  const above = field.y - window.y;
  const below = window.height - above - field.height;
  const room = { top: above - covered.top - EDGE, bottom: below - covered.bottom - EDGE };
  const other = preferred === 'top' ? 'bottom' : 'top';
  // A list that fills its side may have been cut off to fit.
  const fits = list.height < room[preferred] - 1;
  const side = fits || room[preferred] >= room[other] ? preferred : other;
  return {
    side,
    maxHeight: Math.max(room[side], 0),
    left: Math.max(Math.min(field.x - window.x, window.width - list.width - EDGE), 0),
    // Relative to the field, so that the list stays attached while its own height changes.
    ...(side === 'top' ? { bottom: window.height - above } : { top: above + field.height }),
  };
}
