/** Makes the browser ask before the page closes or reloads. Returns the function that stops it. */
export function askBeforeLeaving() {
  const ask = (event: BeforeUnloadEvent) => {
    event.preventDefault();
    // Older browsers only react to this.
    event.returnValue = true;
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}
