import type { TextStyle } from 'react-native';
import { getResponsiveStyle, type Measure } from '#/core/measure';

/** Windows below 640 points, such as phones held upright. */
const smallest = ['LDPI', 'MDPI', 'HDPI'] as const;
/** Windows below 768 points, where columns are stacked. */
export const narrow = [...smallest, 'XHDPI'] as const;
/** Windows from 768 to 1023 points. */
export const medium = ['XXHDPI', 'XXXHDPI'] as const;
export const belowLaptop = [...narrow, ...medium] as const;
/** Windows from 1024 points; the widest have no name. */
export const laptop = ['LAPTOP', ''] as const;
/** Windows from 768 points. */
export const wide = [...medium, ...laptop] as const;

/** Below 640 points. */
export const isSmall = (measure?: Measure) => smallest.some((name) => name === measure);

/** Below 768 points, where columns are stacked. */
export const isNarrow = (measure?: Measure) => narrow.some((name) => name === measure);

/** Below 1024 points. */
export const isBelowLaptop = (measure?: Measure) => belowLaptop.some((name) => name === measure);

/** Whether the window is narrower than a width in points. */
export const isBelow = {
  480: (measure?: Measure) => isSmall(measure) && measure !== 'HDPI',
  640: isSmall,
  768: isNarrow,
  1024: isBelowLaptop,
};

/** The same style for several size classes: `title_XXHDPI`, `title_XXXHDPI`, ... */
export function variants<Key extends string, Name extends Measure, const Style extends TextStyle>(
  key: Key,
  measures: readonly Name[],
  style: Style,
): Record<`${Key}_${Name}`, Style>;
export function variants(key: string, measures: readonly Measure[], style: TextStyle) {
  return Object.fromEntries(measures.map((name) => [getResponsiveStyle(key, name), style]));
}

/** `title` for the key `title_LAPTOP`. */
type BaseKey<Key, Name = Measure> = Name extends Measure
  ? Key extends `${infer Base}_${Name}`
    ? Base
    : never
  : never;

type Group<Sheet> =
  Exclude<keyof Sheet & string, `${string}_${Measure}`> | BaseKey<keyof Sheet & string>;

type Styles<Sheet, Key extends string> = (
  Sheet[Extract<keyof Sheet, Key | `${Key}_${Measure}`>] | undefined
)[];

/** An element's style, followed by its variant for the size class. */
export function responsive<Sheet extends object, Key extends Group<Sheet>>(
  sheet: Sheet,
  key: Key,
  measure?: Measure,
): Styles<Sheet, Key>;
export function responsive(sheet: Record<string, TextStyle>, key: string, measure?: Measure) {
  return [sheet[key], sheet[getResponsiveStyle(key, measure)]];
}
