interface CrashReportService {
  enable(): void;
  report(error: Error): void;
}

let service: CrashReportService = { enable() {}, report() {} };

/** Attaches the service that collects crash reports; without one there are none. */
export function setCrashReportService(attached: CrashReportService) {
  service = attached;
}

/** Switches the collection on, when the app starts. */
export const enableCrashReports = () => service.enable();

/** Reports an error that the app has caught. */
export const reportCrash = (error: Error) => service.report(error);
