/** A percentage of the window's width, even after it is resized. */
export const W = (percent: number) => `${percent}vw`;

/** A percentage of the window's height, even after it is resized. */
export const H = (percent: number) => `${percent}vh`;

/** A line height equal to the font size. */
export const singleLine = '1';
