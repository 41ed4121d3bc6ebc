import { getHeight, getWidth, percentageOf } from '#/core/measure';

/** Points on the phone; the browser has a text, so nothing can be reckoned with it. */
type Length = number | `${number}%`;

/** A share of the window's width, as it is when the sheet is built. */
export const W = (percent: number): Length => percentageOf(getWidth(), percent);

/** A share of the window's height, as it is when the sheet is built. */
export const H = (percent: number): Length => percentageOf(getHeight(), percent);

/** A line as high as its font. The phone takes a number for points, so the font decides there. */
export const singleLine: number | undefined = undefined;
