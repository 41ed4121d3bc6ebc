import { fromJson, toJson } from '#/core/json';
import { INTERNET_NOT_CONNECTED, type MakeAPICall } from '#/core/transport/request';

type FakeAnswer = object | ((payload: object) => object);

/** Replaces the service in tests: responds by the path's last segment, and records requests. */
export class FakeService {
  readonly sent: { name: string; payload: object }[] = [];
  private held?: (() => void)[];

  constructor(readonly answers: Record<string, FakeAnswer | undefined>) {}

  /** A path without a response fails like a lost connection. */
  makeAPICall: MakeAPICall = (request, onSuccess, onError) => {
    const name = request.url.split('/').pop() ?? '';
    // Copies the payload, as the caller may change it after the request.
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

  /** Holds back all responses from now on. The returned function releases one, by its index. */
  hold(): (index: number) => void {
    const held: (() => void)[] = [];
    this.held = held;
    return (index) => held[index]?.();
  }

  get names() {
    return this.sent.map(({ name }) => name);
  }

  /** The last payload sent to a path. */
  payloadOf(name: string) {
    return this.sent.findLast((request) => request.name === name)?.payload;
  }
}
