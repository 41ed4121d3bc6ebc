import { StyleSheet } from 'react-native';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { Icon, type GlyphName } from './Icon';
import { palette } from './styles/palette';

interface Props {
  name: GlyphName;
  /** What the button does, for screen readers. */
  accessibilityLabel: string;
  onPress: () => void;
  nativeID?: string;
  size?: number;
  color?: string;
}

/** A glyph that can be pressed. */
export function IconButton({ name, size = 20, color = palette.text, ...props }: Props) {
  return (
    <AnalyticsTouchable {...props} hitSlop={12} style={styles.button}>
      <Icon name={name} size={size} color={color} />
    </AnalyticsTouchable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
});
