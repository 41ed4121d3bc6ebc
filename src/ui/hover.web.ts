let lastPointer = 'mouse';

// After a touch the browser tells of a mouse that never was there.
for (const name of ['pointerover', 'pointerdown'] as const) {
  document.addEventListener(name, (event) => (lastPointer = event.pointerType), {
    capture: true,
    passive: true,
  });
}

/** Whether hover effects may show now: not while the customer uses a finger. */
export const isHoverEnabled = (): boolean => lastPointer !== 'touch';
