/** When somebody last used the app, in milliseconds. */
export interface LastUse {
  at: number;
}

/**
 * Calls `report` once the app has been idle for `limit` milliseconds, and again at the next
 * activity. It compares clock times, as timers pause while the app is in the background.
 */
export class InactivityTimer {
  private isIdle = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly limit: number,
    private readonly report: () => void,
    private readonly lastUse: LastUse = { at: 0 },
  ) {
    lastUse.at = Date.now();
    this.wait();
  }

  stop() {
    clearTimeout(this.timer);
  }

  onActivity = () => {
    const wasAway = this.isIdle || this.isOver();
    this.lastUse.at = Date.now();
    if (!wasAway) return;
    this.isIdle = false;
    this.report();
    this.wait();
  };

  /** Also called when the app returns to the foreground. */
  check = () => {
    if (this.isIdle || !this.isOver()) return;
    this.isIdle = true;
    this.report();
  };

  private isOver() {
    const now = Date.now();
    // If the clock was set back, start counting again.
    if (this.lastUse.at > now) this.lastUse.at = now;
    return now - this.lastUse.at >= this.limit;
  }

  private wait() {
    this.stop();
    const rest = this.lastUse.at + this.limit - Date.now();
    this.timer = setTimeout(() => {
      this.check();
      if (!this.isIdle) this.wait();
    }, rest);
  }
}
