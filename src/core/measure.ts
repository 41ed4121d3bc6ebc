import { Dimensions, Platform } from 'react-native';

export type Measure = 'LDPI' | 'MDPI' | 'HDPI' | 'XHDPI' | 'XXHDPI' | 'XXXHDPI' | 'LAPTOP' | '';

const measures: [below: number, measure: Measure][] = [
  [360, 'LDPI'],
  [480, 'MDPI'],
  [640, 'HDPI'],
  [768, 'XHDPI'],
  [960, 'XXHDPI'],
  [1024, 'XXXHDPI'],
  [2400, 'LAPTOP'],
];

/** The size class of a width in points; an empty string from 2400 points on. */
export function getMeasure(width: number): Measure {
  return measures.find(([below]) => width < below)?.[1] ?? '';
}

/** The key of a style's variant for a size class, such as `title_LAPTOP`. */
export function getResponsiveStyle(key: string, measure: Measure = ''): string {
  return `${key}_${measure}`;
}

/** The window's width in points. */
export const getWidth = () => Dimensions.get('window').width;

/** The window's height in points. */
export const getHeight = () => Dimensions.get('window').height;

// `widthInPercentage`, `heightInPercentage` and `fontInPercentage` are unused.

const inPercentage = (length: () => number) => (percent: number) =>
  Platform.OS === 'web' ? (`${percent}%` as const) : percentageOf(length(), percent);

/** A percentage of the parent's width in the browser, of the window's width on phones. */
export const widthInPercentage = inPercentage(getWidth);

/** A percentage of the parent's height in the browser, of the window's height on phones. */
export const heightInPercentage = inPercentage(getHeight);

export const fontInPercentage = (size: number) => size;

export const percentageOf = (value: number, percent: number) => (value * percent) / 100;
