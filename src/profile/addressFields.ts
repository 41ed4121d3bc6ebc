import { StyleSheet } from 'react-native';
import type { Measure } from '#/core/measure';
import { formStyles } from '#/ui/styles/formStyles';
import { isNarrow } from '#/ui/styles/responsive';

export const addressFields = StyleSheet.create({
  /** A line of an address. */
  line: { ...formStyles.field, flexBasis: '100%' },
  half: { ...formStyles.field, flexBasis: '40%' },
});

/** The look of a field that shares its line with another from a tablet's width on. */
export const pairedField = (measure?: Measure) =>
  addressFields[isNarrow(measure) ? 'line' : 'half'];
