import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FieldFace, FieldNote } from './FieldFace';

interface Props {
  label: string;
  value?: ReactNode;
  /** Why the value is missing or wrong. */
  error?: string;
  style?: StyleProp<ViewStyle>;
}

/** A read-only value among the fields of a form. Long values wrap. */
export const ReadOnlyField = ({ label, value, error, style }: Props) => (
  <View style={style}>
    <FieldFace label={label} isActive={false} value={value} />
    <FieldNote error={error} />
  </View>
);
