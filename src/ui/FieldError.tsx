/*
 * Shows a field's error as text that screen readers announce politely. While `error` is undefined
 * or an empty string, it renders an empty `View` instead, and no element carries `id`.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { AppText } from './AppText';
import { palette } from './styles/palette';

interface Props {
  /** The input refers to its error by this id. */
  id: string;
  error?: string;
  style?: StyleProp<TextStyle>;
}

export const FieldError = ({ id, error, style }: Props) =>
  error ? (
    <AppText nativeID={id} accessibilityLiveRegion="polite" style={[styles.error, style]}>
      {error}
    </AppText>
  ) : (
    <View />
  );

const styles = StyleSheet.create({ error: { color: palette.error, fontSize: 13 } });
