const CONTROLS = 'a[href], button, input, textarea, [tabindex]';

/** Within this time two touches are a double press, in milliseconds; a mouse counts for itself. */
const DOUBLE_TOUCH = 300;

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
  let press: { control: HTMLElement; box: DOMRect; dialogs: number; isTouch: boolean } | undefined;
  let last: { control: HTMLElement; box: DOMRect; name: string; at: number } | undefined;

  const isElsewhere = ({ target }: Event) =>
    press && !(target instanceof Node && press.control.contains(target));

  const begin = ({ target, button, pointerType }: PointerEvent) => {
    const control =
      button === 0 && target instanceof Element && target.closest<HTMLElement>(CONTROLS);
    press = control
      ? {
          control,
          box: control.getBoundingClientRect(),
          dialogs: dialogsOpen(),
          isTouch: pointerType === 'touch',
        }
      : undefined;
  };

  const end = (event: MouseEvent) => {
    if (!press || !isElsewhere(event)) return;
    if (isWithin(press.box, event) && dialogsOpen() <= press.dialogs) press.control.click();
  };

  /** Whether the press belongs to the one before it, which has put another control in its place. */
  const isSecond = (event: MouseEvent) => {
    if (!press || !last || !isWithin(last.box, event)) return false;
    const isDouble = press.isTouch ? event.timeStamp - last.at < DOUBLE_TOUCH : event.detail > 1;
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
      last = press && name ? { ...press, name, at: event.timeStamp } : undefined;
    }
    forget();
  };

  /** Firefox counts a click that a key or a screen reader has made, too. */
  const forget = () => {
    press = undefined;
  };

  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('mouseup', end, true);
  window.addEventListener('click', drop, true);
  window.addEventListener('keydown', forget, true);
}
