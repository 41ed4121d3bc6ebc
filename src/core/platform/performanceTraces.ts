/** Sends a request to a path below the base address of its service. */
export type HttpClient = (path: string, init: RequestInit) => Promise<Response>;

/** Opens the trace of a request; the request leaves when it has started. */
type OpenTrace = (path: string, method: string) => Promise<void> | void;

let openTrace: OpenTrace = () => {};

/** Attaches the service that records performance traces; without one there are none. */
export function setTraceService(open: OpenTrace) {
  openTrace = open;
}

/** Gives an HTTP client the step that opens a performance trace for every request. */
export function setPerformanceConfig(client: HttpClient): HttpClient {
  return async (path, init) => {
    try {
      await openTrace(path, 'POST');
    } catch {
      // A request never fails for its trace.
    }
    return client(path, init);
  };
}
