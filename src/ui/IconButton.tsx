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

/** How much of a button can be pressed, and how much room the page gives it. */
const REACH = 40;
const ROOM = 24;

/** A glyph that can be pressed, a little beside it too. */
export function IconButton({ name, size = 20, color = palette.text, ...props }: Props) {
  const margin = -Math.max(0, REACH - Math.max(ROOM, size)) / 2;
  return (
    <AnalyticsTouchable {...props} hitSlop={4} style={[styles.button, { margin }]}>
      <Icon name={name} size={size} color={color} />
    </AnalyticsTouchable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: REACH, minHeight: REACH, alignItems: 'center', justifyContent: 'center' },
});
