import { appConstants } from '#/core/tables/appConstants';

/** Whether a moment lies within the idle minutes. What was left for longer does not simply go on. */
export const isWithinIdleTime = (moment: number) =>
  Math.abs(Date.now() - moment) < appConstants.APP_TIMEOUT;
