const CONTROLS = 'a[href], button, input, textarea, [tabindex]';

/**
 * Two presses within this time, in milliseconds, and this distance, in pixels, are a double press.
 * Later ones are intentional.
 */
const DOUBLE_TIME = 300;
const DOUBLE_REACH = 20;
/** The time if the first press has opened another page, as nobody has read that yet. */
const DOUBLE_TIME_ACROSS_PAGES = 500;

const nameOf = (control: Element) => control.ariaLabel ?? control.textContent;

const isWithin = ({ left, right, top, bottom }: DOMRect, { clientX: x, clientY: y }: MouseEvent) =>
  x >= left && x <= right && y >= top && y <= bottom;

const dialogsOpen = () => document.querySelectorAll('[aria-modal="true"]').length;

/**
 * Gives each press to the control where it began, as phones do. Browsers give it to whatever is
 * under the pointer when the button is released: by then the page may have moved or be covered,
 * because the press took the focus from a field. A double press counts only for the control that
 * was there first, not for one that replaces it in the meantime, such as "Save" for "Edit".
 */
export function retargetClicks() {
  let press:
    { control: HTMLElement; start: PointerEvent; box: DOMRect; dialogs: number } | undefined;
  let last: { control: HTMLElement; name: string; click: MouseEvent; path: string } | undefined;

  const isSoon = ({ timeStamp }: Event) => {
    if (!last) return false;
    const isSamePage = location.pathname === last.path;
    const limit = isSamePage ? DOUBLE_TIME : DOUBLE_TIME_ACROSS_PAGES;
    return timeStamp - last.click.timeStamp < limit;
  };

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

  /** Keeps a double press from selecting text on the page that its first press opened. */
  const keepUnselected = (event: MouseEvent) => {
    if (event.detail < 2 || !last || press?.control === last.control) return;
    // Browsers count a slower second press, too. If that one is on a field, it is intended.
    if (isSoon(event) || !press?.control.matches('input, textarea')) event.preventDefault();
  };

  const end = (event: MouseEvent) => {
    if (!press || !isElsewhere(event)) return;
    if (isWithin(press.box, event) && dialogsOpen() <= press.dialogs) press.control.click();
  };

  /** Whether this press completes a double press whose first one has replaced the control. */
  const isSecond = (event: MouseEvent) => {
    if (!press || !last || !isSoon(press.start)) return false;
    const { clientX: x, clientY: y } = last.click;
    const isNear = Math.hypot(event.clientX - x, event.clientY - y) < DOUBLE_REACH;
    // With a mouse, the browser must also count a double click.
    const isDouble = isNear && (press.start.pointerType === 'touch' || event.detail > 1);
    return isDouble && (press.control !== last.control || nameOf(press.control) !== last.name);
  };

  /** Drops the browser's click if it would hit the wrong control. From keys, `detail` is 0. */
  const drop = (event: MouseEvent) => {
    if (!event.isTrusted || !event.detail) return;
    if (isElsewhere(event) || isSecond(event)) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      // Skips an open menu's backdrop, which has no name, and pages and cards, which only hold
      // controls.
      const name = press && press.control.tabIndex >= 0 && nameOf(press.control);
      const path = location.pathname;
      last = press && name ? { control: press.control, name, click: event, path } : undefined;
    }
    forget();
  };

  /** Firefox also counts clicks from keys and screen readers; an old press must not affect them. */
  const forget = () => {
    press = undefined;
  };

  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('mousedown', keepUnselected, true);
  window.addEventListener('mouseup', end, true);
  window.addEventListener('click', drop, true);
  window.addEventListener('keydown', forget, true);
}
