/** Does one thing at a time, however often its button is pressed. */
export function oneAtATime() {
  let isBusy = false;
  return async (action: () => Promise<unknown>) => {
    if (isBusy) return;
    isBusy = true;
    try {
      await action();
    } finally {
      isBusy = false;
    }
  };
}
