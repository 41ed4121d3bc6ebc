/*
 * Draws a rounded chip with a text or custom content, and a button beside it. The chip doesn't
 * remove itself: a press only calls `onCancel`, and the parent stops rendering it. Styles from the
 * caller come last in their arrays, so they override the defaults.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { AppText } from './AppText';
import { Icon, type GlyphName } from './Icon';
import { palette } from './styles/palette';

interface Props {
  /**
   * Also names the button, as in "Remove plan.pdf", so it is worth passing even when `children`
   * take its place on screen.
   */
  text?: string;
  /** Replaces the text. */
  children?: ReactNode;
  /**
   * Limits `text` only; `children` must handle their own length.
   */
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onCancel?: () => void;
  touchableStyle?: StyleProp<ViewStyle>;
  iconName?: GlyphName;
  iconColor?: string;
  iconSize?: number;
}

export function SelectedFileChip({
  text,
  children,
  numberOfLines = 1,
  textStyle,
  containerStyle,
  onCancel,
  touchableStyle,
  iconName = 'cancel',
  iconColor = palette.orange,
  iconSize = 15,
}: Props) {
  // `??` falls back to `text` only if `children` is null or undefined; a `false` left by a
  // condition counts as content.
  return (
    <View style={[styles.chip, containerStyle]}>
      <View style={styles.text}>
        {children ?? (
          <AppText numberOfLines={numberOfLines} style={[styles.name, textStyle]}>
            {text}
          </AppText>
        )}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={text ? `Remove ${text}` : 'Remove'}
        hitSlop={12}
        style={[styles.remove, touchableStyle]}
        onPress={onCancel}
      >
        <Icon name={iconName} color={iconColor} size={iconSize} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * In `remove`, the margin of -8 cancels the padding of 8: an icon of 15 can be pressed over 31 but
 * takes up only 15 in the row. `hitSlop` adds up to 12 on each side.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 30,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(65, 117, 5, 0.15)',
  },
  // In a row, the chip is only as wide as its text.
  text: { flexGrow: 1, flexShrink: 1 },
  name: { fontSize: 16, color: palette.orange },
  // Makes the pressable area larger than the small icon, without enlarging the chip.
  remove: { margin: -8, padding: 8 },
});
