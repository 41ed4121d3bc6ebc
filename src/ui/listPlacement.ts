export interface Layout {
  x: number;
  y: number;
  width: number;
  height: number;
}

export type Side = 'top' | 'bottom';

/** Kept free between a list and the window's edge. */
const EDGE = 8;

/**
 * Where a list hangs at its field: on the preferred side, or on the other one when only that has room.
 * The phone's own bars and its keyboard cover a part of the window.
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
  // A list that fills its side may have been cut to it.
  const fits = list.height < room[preferred] - 1;
  const side = fits || room[preferred] >= room[other] ? preferred : other;
  return {
    side,
    maxHeight: Math.max(room[side], 0),
    left: Math.max(Math.min(field.x - window.x, window.width - list.width - EDGE), 0),
    // Measured from the field, so that the list stays attached while its own height changes.
    ...(side === 'top' ? { bottom: window.height - above } : { top: above + field.height }),
  };
}
