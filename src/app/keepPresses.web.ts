const CONTROLS = 'a[href], button, input, textarea, [tabindex]';

/** A double press is two within this time, in milliseconds, and this distance: what follows later is meant. */
const DOUBLE_TIME = 300;
const DOUBLE_REACH = 20;

const nameOf = (control: Element) => control.ariaLabel ?? control.textContent;

const isWithin = ({ left, right, top, bottom }: DOMRect, { clientX: x, clientY: y }: MouseEvent) =>
  x >= left && x <= right && y >= top && y <= bottom;

const dialogsOpen = () => document.querySelectorAll('[aria-modal="true"]').length;

/**
 * Gives each press to the control on which it began, as phones do. A browser gives it to what lies there
 * when the button is released: by then the page can have moved, or be covered, since the press has ended
 * the typing in a field. A double press is one on the control that was there first: what takes its place
 * meanwhile, as "Save" that of "Edit", has not been chosen.
 */
export function keepPresses() {
  let press:
    { control: HTMLElement; start: PointerEvent; box: DOMRect; dialogs: number } | undefined;
  let last: { control: HTMLElement; name: string; click: MouseEvent } | undefined;

  const isSoon = ({ timeStamp }: Event) =>
    last !== undefined && timeStamp - last.click.timeStamp < DOUBLE_TIME;

  const isElsewhere = ({ target }: Event) =>
    press && !(target instanceof Node && press.control.contains(target));

  const begin = (start: PointerEvent) => {
    const { target, button } = start;
    const control =
      button === 0 && target instanceof Element && target.closest<HTMLElement>(CONTROLS);
    press = control
      ? {
          control,
          start,
          box: control.getBoundingClientRect(),
          dialogs: dialogsOpen(),
        }
      : undefined;
  };

  /** The second press of a double one selects no text of the page that the first has opened. */
  const keepUnselected = (event: MouseEvent) => {
    if (event.detail < 2 || !last || press?.control === last.control) return;
    // Browsers count longer than this file does; a field that is pressed then is meant.
    if (isSoon(event) || !press?.control.matches('input, textarea')) event.preventDefault();
  };

  const end = (event: MouseEvent) => {
    if (!press || !isElsewhere(event)) return;
    if (isWithin(press.box, event) && dialogsOpen() <= press.dialogs) press.control.click();
  };

  /** Whether the press belongs to the one before it, which has put another control in its place. */
  const isSecond = (event: MouseEvent) => {
    if (!press || !last || !isSoon(press.start)) return false;
    const { clientX: x, clientY: y } = last.click;
    const isNear = Math.hypot(event.clientX - x, event.clientY - y) < DOUBLE_REACH;
    // A mouse also counts for itself.
    const isDouble = isNear && (press.start.pointerType === 'touch' || event.detail > 1);
    return isDouble && (press.control !== last.control || nameOf(press.control) !== last.name);
  };

  /** The browser's own click, which tells how often the button was pressed. */
  const drop = (event: MouseEvent) => {
    if (!event.isTrusted || !event.detail) return;
    if (isElsewhere(event) || isSecond(event)) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      // The ground of an open menu has no name, and a page or a card only holds controls: neither is one.
      const name = press && press.control.tabIndex >= 0 && nameOf(press.control);
      last = press && name ? { control: press.control, name, click: event } : undefined;
    }
    forget();
  };

  /** Firefox counts a click that a key or a screen reader has made, too. */
  const forget = () => {
    press = undefined;
  };

  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('mousedown', keepUnselected, true);
  window.addEventListener('mouseup', end, true);
  window.addEventListener('click', drop, true);
  window.addEventListener('keydown', forget, true);
}
