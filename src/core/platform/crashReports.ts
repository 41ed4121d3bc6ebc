interface CrashReportService {
  enable(): void;
  report(error: Error): void;
}

let service: CrashReportService = { enable() {}, report() {} };

/** Connects the service that collects crash reports. Without one, there are none. */
export function setCrashReportService(attached: CrashReportService) {
  service = attached;
}

/** Call when the app starts. */
export const enableCrashReports = () => service.enable();

/** Reports an error that the app has caught. */
export const reportCrash = (error: Error) => service.report(error);
