/** When somebody last used the app. */
export interface LastUse {
  at: number;
}

/**
 * Reports when nobody has touched the app for a while, and again at the first activity after that.
 * It compares clock times, since timers rest while the app is in the background.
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

  /** Also called when the app comes back to the front. */
  check = () => {
    if (this.isIdle || !this.isOver()) return;
    this.isIdle = true;
    this.report();
  };

  private isOver() {
    const now = Date.now();
    // When the clock is set back, the time begins anew.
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
