import { appConstants } from '#/core/tables/appConstants';

/** Whether a time lies within the idle limit. What was left for longer must not simply resume. */
export const isWithinIdleTime = (moment: number) =>
  Math.abs(Date.now() - moment) < appConstants.APP_TIMEOUT;
