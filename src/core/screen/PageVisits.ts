/** Stops a chain of steps because the customer has left its page. Not an error to report. */
export class PageLeftError extends Error {}

/** Tracks whether the customer is still on the same visit to a page as when a step began. */
export class PageVisits {
  private visit = 0;
  isAway = false;
  private abandoned: (() => void)[] = [];

  /** Call when another page covers this one, or when it unmounts. */
  leave = () => {
    this.visit += 1;
    this.isAway = true;
  };

  /** Call when the customer is back. Ends the abandoned steps, freeing the page for another try. */
  enter = () => {
    this.isAway = false;
    const { abandoned } = this;
    this.abandoned = [];
    abandoned.forEach((end) => end());
  };

  /** Calls `end` when the customer comes back, for a step that itself sends them away. */
  endOnReturn = (end: () => void) => void this.abandoned.push(end);

  /**
   * Begins a step. The returned function runs its callback only while the visit lasts; otherwise
   * `onLeft` is called once the customer is back.
   */
  begin(onLeft: () => void): (goOn: () => void) => void {
    // A step that begins while the customer is away never continues.
    const visit = this.isAway ? undefined : this.visit;
    return (goOn) => {
      if (visit === this.visit) goOn();
      else if (this.isAway) this.abandoned.push(onLeft);
      else onLeft();
    };
  }
}
