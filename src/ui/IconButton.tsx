import { StyleSheet } from 'react-native';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { Icon, type GlyphName } from './Icon';
import { palette } from './styles/palette';

interface Props {
  name: GlyphName;
  accessibilityLabel: string;
  onPress: () => void;
  nativeID?: string;
  size?: number;
  color?: string;
}

/** The size of the pressable area, and how much space the button takes in the layout, in points. */
const REACH = 40;
const ROOM = 24;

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
