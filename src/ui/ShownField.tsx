import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FieldFace, FieldNote } from './FieldFace';

interface Props {
  label: string;
  value?: ReactNode;
  /** Why the app has no value for it, or a wrong one. */
  error?: string;
  style?: StyleProp<ViewStyle>;
}

/** A value among the fields of a form that nobody can change there. A long one takes more lines. */
export const ShownField = ({ label, value, error, style }: Props) => (
  <View style={style}>
    <FieldFace label={label} isActive={false} value={value} />
    <FieldNote error={error} />
  </View>
);
