/** Has the browser ask before the page is closed or loaded again. The result stops it. */
export function askBeforeLeaving() {
  const ask = (event: BeforeUnloadEvent) => {
    event.preventDefault();
    // Older browsers ask for this alone.
    event.returnValue = true;
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}
