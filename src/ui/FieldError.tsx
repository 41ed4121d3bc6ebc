import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { AppText } from './AppText';
import { palette } from './styles/palette';

interface Props {
  /** By this id the input refers to its message. */
  id: string;
  error?: string;
  style?: StyleProp<TextStyle>;
}

/** The message below an input. */
export const FieldError = ({ id, error, style }: Props) =>
  error ? (
    <AppText nativeID={id} accessibilityLiveRegion="polite" style={[styles.error, style]}>
      {error}
    </AppText>
  ) : (
    <View />
  );

const styles = StyleSheet.create({ error: { color: palette.error, fontSize: 13 } });
