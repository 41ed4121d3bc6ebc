import { getHeight, getWidth, percentageOf } from '#/core/measure';

/** Points on phones, but a string in the browser, so it can't be used in calculations. */
type Length = number | `${number}%`;

/** A percentage of the window's width when the style sheet is created. */
export const W = (percent: number): Length => percentageOf(getWidth(), percent);

/** A percentage of the window's height when the style sheet is created. */
export const H = (percent: number): Length => percentageOf(getHeight(), percent);

/** A line height equal to the font size. Phones would read the number as points, so none is set. */
export const singleLine: number | undefined = undefined;
