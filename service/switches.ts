type Change = object | ((answer: object) => object);

/** What a test wants to happen to the responses of one path. */
export interface Effects {
  delay?: number;
  /** Resolves when the test releases the response. */
  held?: Promise<void>;
  isSilent?: boolean;
  refusal?: { status: number; message: string };
  answer?: Change;
  damage?: 'part1' | 'part2';
}

/** How many requests a switch affects; by default, all until `reset`. */
interface Reach {
  times?: number;
}

/** Returns the path with a single slash at its start and between its parts. */
export const tidyPath = (path: string) => `/${path}`.replace(/\/+/g, '/');

/** Lets a test make the service respond late, wrongly or not at all. */
export class Switches {
  private set: { path: string; effect: Effects; left: number }[] = [];

  /** Responds with an HTTP error, such as 401, 403 or 500. */
  refuse(
    path: string,
    status: number,
    { message = 'Refused', times }: Reach & { message?: string } = {},
  ) {
    this.add(path, { refusal: { status, message } }, times);
  }

  delay(path: string, milliseconds: number, { times }: Reach = {}) {
    this.add(path, { delay: milliseconds }, times);
  }

  /** Holds the next response back until the returned function is called. */
  hold(path: string): () => void {
    let release = () => {};
    this.add(path, { held: new Promise<void>((resolve) => (release = resolve)) }, 1);
    return release;
  }

  /** Accepts the request, but never responds. */
  silence(path: string, { times }: Reach = {}) {
    this.add(path, { isSilent: true }, times);
  }

  /** Corrupts the encrypted response: its content (`part1`) or the request's id (`part2`). */
  damage(path: string, part: 'part1' | 'part2', { times }: Reach = {}) {
    this.add(path, { damage: part }, times);
  }

  /**
   * Responds with this body without running the operation, or changes the usual one by a function.
   */
  answer(path: string, answer: Change, { times }: Reach = {}) {
    this.add(path, { answer }, times);
  }

  /** Removes the switches of a path, or all of them. */
  reset(path?: string) {
    this.set = path ? this.set.filter((item) => item.path !== tidyPath(path)) : [];
  }

  /** Returns the effects on a path's next response: of each kind, the one that was set first. */
  protected take(path: string): Effects {
    const effects: Effects = {};
    for (const item of this.set) {
      if (item.path !== path || Object.keys(item.effect).some((kind) => kind in effects)) continue;
      Object.assign(effects, item.effect);
      item.left -= 1;
    }
    this.set = this.set.filter(({ left }) => left > 0);
    return effects;
  }

  private add(path: string, effect: Effects, times = Infinity) {
    this.set.push({ path: tidyPath(path), effect, left: times });
  }
}
