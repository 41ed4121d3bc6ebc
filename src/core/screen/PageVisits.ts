/** Ends a chain of steps whose page the customer has left. Nobody has to be told. */
export class PageLeft extends Error {}

/** Knows whether the customer is still on the visit of a page on which a step began. */
export class PageVisits {
  private visit = 0;
  isAway = false;
  private abandoned: (() => void)[] = [];

  /** Another page shows, or this one is gone for good. */
  leave = () => {
    this.visit += 1;
    this.isAway = true;
  };

  /** The customer is back: what was left undone ends now, so that the page is free for a new try. */
  enter = () => {
    this.isAway = false;
    const { abandoned } = this;
    this.abandoned = [];
    abandoned.forEach((end) => end());
  };

  /** The step of somebody who is led away from the page ends when they are back. */
  endOnReturn = (end: () => void) => void this.abandoned.push(end);

  /**
   * Begins a step. The result takes what the step leads to, and does it only while the visit lasts;
   * otherwise `onLeft` is called when the customer comes back.
   */
  begin(onLeft: () => void): (goOn: () => void) => void {
    // Who is away already begins nothing.
    const visit = this.isAway ? undefined : this.visit;
    return (goOn) => {
      if (visit === this.visit) goOn();
      else if (this.isAway) this.abandoned.push(onLeft);
      else onLeft();
    };
  }
}
