import { fromJson, toJson } from '#/core/json';
import { INTERNET_NOT_CONNECTED, type MakeAPICall } from '#/core/transport/request';

type FakeAnswer = object | ((payload: object) => object);

/** Stands in for the service in tests: answers by the last part of the path, and keeps what was sent. */
export class FakeService {
  readonly sent: { name: string; payload: object }[] = [];
  private held?: (() => void)[];

  constructor(readonly answers: Record<string, FakeAnswer | undefined>) {}

  /** A path without an answer fails as a lost connection does. */
  makeAPICall: MakeAPICall = (request, onSuccess, onError) => {
    const name = request.url.split('/').pop() ?? '';
    // What travels is what was there when the request was made.
    const payload = fromJson<object>(toJson(request.payload) ?? '') ?? {};
    this.sent.push({ name, payload });
    const respond = () => {
      const found = this.answers[name];
      const text = toJson(typeof found === 'function' ? found(payload) : found);
      if (text) onSuccess?.(JSON.parse(text));
      else onError?.({ code: INTERNET_NOT_CONNECTED });
    };
    if (this.held) this.held.push(respond);
    else respond();
  };

  /** From here on the answers wait; each call of the result lets one of them arrive. */
  hold(): (index: number) => void {
    const held: (() => void)[] = [];
    this.held = held;
    return (index) => held[index]?.();
  }

  get names() {
    return this.sent.map(({ name }) => name);
  }

  /** The last payload that went to a path. */
  payloadOf(name: string) {
    return this.sent.findLast((request) => request.name === name)?.payload;
  }
}
