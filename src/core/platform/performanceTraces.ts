/** Sends a request to a path below the service's base address. */
export type HttpClient = (path: string, init: RequestInit) => Promise<Response>;

/** Starts the trace of a request, which is sent once this resolves. */
type OpenTrace = (path: string, method: string) => Promise<void> | void;

let openTrace: OpenTrace = () => {};

/** Connects the service that records performance traces. Without one, there are none. */
export function setTraceService(open: OpenTrace) {
  openTrace = open;
}

/** Makes an HTTP client start a performance trace for every request. */
export function setPerformanceConfig(client: HttpClient): HttpClient {
  return async (path, init) => {
    try {
      await openTrace(path, 'POST');
    } catch {
      // A failing trace must not stop the request.
    }
    return client(path, init);
  };
}
