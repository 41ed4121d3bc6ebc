/** A share of the window's width; the browser follows the window as it is resized. */
export const W = (percent: number) => `${percent}vw`;

/** A share of the window's height; the browser follows the window as it is resized. */
export const H = (percent: number) => `${percent}vh`;

/** A line as high as its font. */
export const singleLine = '1';
