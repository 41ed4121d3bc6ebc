const CONTROLS = 'a[href], button, input, textarea, [tabindex]';

const dialogsOpen = () => document.querySelectorAll('[aria-modal="true"]').length;

/**
 * Gives each press to the control on which it began, as phones do. A browser gives it to what lies there
 * when the button is released: by then the page can have moved, or be covered, since the press has ended
 * the typing in a field.
 */
export function keepPresses() {
  let press: { control: HTMLElement; box: DOMRect; dialogs: number } | undefined;

  const isElsewhere = ({ target }: Event) =>
    press && !(target instanceof Node && press.control.contains(target));

  const begin = ({ target, button }: PointerEvent) => {
    const control =
      button === 0 && target instanceof Element && target.closest<HTMLElement>(CONTROLS);
    press = control
      ? { control, box: control.getBoundingClientRect(), dialogs: dialogsOpen() }
      : undefined;
  };

  const end = (event: MouseEvent) => {
    if (!press || !isElsewhere(event)) return;
    const { left, right, top, bottom } = press.box;
    const { clientX: x, clientY: y } = event;
    const hasLeft = x < left || x > right || y < top || y > bottom;
    if (!hasLeft && dialogsOpen() <= press.dialogs) press.control.click();
  };

  /** The browser's own click, which tells how often the button was pressed. */
  const drop = (event: MouseEvent) => {
    if (!event.isTrusted || !event.detail || !isElsewhere(event)) return;
    event.stopPropagation();
    event.preventDefault();
  };

  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('mouseup', end, true);
  window.addEventListener('click', drop, true);
}
