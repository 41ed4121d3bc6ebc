let lastPointer = 'mouse';

// After a touch, browsers also report a mouse that was never there.
for (const name of ['pointerover', 'pointerdown'] as const) {
  document.addEventListener(name, (event) => (lastPointer = event.pointerType), {
    capture: true,
    passive: true,
  });
}

/** Whether to show hover effects now: not while the customer uses touch. */
export const isHoverEnabled = (): boolean => lastPointer !== 'touch';
