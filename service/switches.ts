type Change = object | ((answer: object) => object);

/** What a test wants to happen to the answers of one path. */
export interface Effects {
  delay?: number;
  /** Resolves when the test lets the answer go. */
  held?: Promise<void>;
  isSilent?: boolean;
  refusal?: { status: number; message: string };
  answer?: Change;
  damage?: 'part1' | 'part2';
}

/** How many requests a switch is for; without it, all until `reset`. */
interface Reach {
  times?: number;
}

/** A path with exactly one slash at its start and between its parts. */
export const tidyPath = (path: string) => `/${path}`.replace(/\/+/g, '/');

/** Lets a test make the service answer late, wrongly or not at all. */
export class Switches {
  private set: { path: string; effect: Effects; left: number }[] = [];

  /** Answers with an HTTP error, such as 401, 403 or 500. */
  refuse(
    path: string,
    status: number,
    { message = 'Refused', times }: Reach & { message?: string } = {},
  ) {
    this.add(path, { refusal: { status, message } }, times);
  }

  /** Answers late. */
  delay(path: string, milliseconds: number, { times }: Reach = {}) {
    this.add(path, { delay: milliseconds }, times);
  }

  /** Keeps the next answer back until the function that it gives is called. */
  hold(path: string): () => void {
    let release = () => {};
    this.add(path, { held: new Promise<void>((resolve) => (release = resolve)) }, 1);
    return release;
  }

  /** Takes the request and never answers. */
  silence(path: string, { times }: Reach = {}) {
    this.add(path, { isSilent: true }, times);
  }

  /** Spoils the enciphered answer: its content, or the id of the request that it names. */
  damage(path: string, part: 'part1' | 'part2', { times }: Reach = {}) {
    this.add(path, { damage: part }, times);
  }

  /** Answers with this body instead of running the operation, or with what a function makes of its answer. */
  answer(path: string, answer: Change, { times }: Reach = {}) {
    this.add(path, { answer }, times);
  }

  /** Takes back what was set for a path, or for all. */
  reset(path?: string) {
    this.set = path ? this.set.filter((item) => item.path !== tidyPath(path)) : [];
  }

  /** The effects on the next answer of a path: of each kind, the one that was set first. */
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
