let latest: EventTarget | null = null;
document.addEventListener('focusin', ({ target }) => (latest = target));

/**
 * A dialog gives the focus back to what had it when it opened. A field has lost it by then when Enter has
 * sent its form.
 */
export function holdFocus(): void {
  if (document.activeElement !== document.body) return;
  if (latest instanceof HTMLElement && latest.isConnected) latest.focus({ preventScroll: true });
}
