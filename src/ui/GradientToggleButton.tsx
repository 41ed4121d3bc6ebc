/*
 * Draws a pressable gradient for a choice whose state the parent holds: a press only calls
 * `onPress`, and the look changes once the parent passes a new `selected`. That prop picks the
 * default colours, and the hover state from Hoverable picks between the resting and the hover
 * list.
 */
import type { ReactNode } from 'react';
import {
  Platform,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { buttonStyles } from './buttonStyles';
import { ChosenMark } from './ChosenMark';
import { Hoverable } from './Hoverable';
import { LinearGradient, type GradientColors } from './LinearGradient';

export interface GradientToggleButtonProps {
  selected: boolean;
  onPress: () => void;
  children?: ReactNode;
  /** The error, and the id of the text that shows it. */
  error?: string;
  errorId?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  colors?: GradientColors;
  hoverColor?: GradientColors;
}

const selectedColors: GradientColors = ['#2b57a7', '#132c6e'];
/**
 * The resting colours with an alpha of e6, which is 230 of 255 or about 90%, so a hovered button
 * lets a little of its background through.
 */
const selectedHoverColors: GradientColors = ['#2b57a7e6', '#132C6Ee6'];
/**
 * Equal stops make a flat grey, so both states can use the same gradient component.
 */
const plainColors: GradientColors = ['#e4e6e8', '#e4e6e8', '#e4e6e8'];
const plainHoverColors: GradientColors = ['#e4e6e8e6', '#e4e6e8e6', '#e4e6e8e6'];

/** One of several choices. */
export function GradientToggleButton({
  selected,
  onPress,
  children,
  error,
  errorId,
  style,
  containerStyle,
  colors = selected ? selectedColors : plainColors,
  hoverColor = selected ? selectedHoverColors : plainHoverColors,
}: GradientToggleButtonProps) {
  // The browser is told of the state as pressed, the phone as selected. The id is passed on only
  // with a non-empty error, and the press event is not handed to the parent.
  return (
    <View style={style}>
      <Hoverable>
        {(isHovered) => (
          <TouchableOpacity
            accessibilityRole="button"
            {...(Platform.OS === 'web'
              ? { 'aria-pressed': selected }
              : { 'aria-selected': selected })}
            accessibilityHint={error}
            aria-describedby={error && errorId}
            style={styles.touchable}
            onPress={() => onPress()}
          >
            <LinearGradient
              colors={isHovered ? hoverColor : colors}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={[buttonStyles.commonLinearBlueGradientButtonContainerStyle, containerStyle]}
            >
              {children}
            </LinearGradient>
            {selected && <ChosenMark borderRadius={ROUND} />}
          </TouchableOpacity>
        )}
      </Hoverable>
    </View>
  );
}

/**
 * Shared by the touchable and the mark so that their corners agree. It may stand below the
 * component because it is read only during rendering.
 */
const ROUND = 25;

// Makes the browser's focus ring follow the button's shape.
const styles = StyleSheet.create({ touchable: { borderRadius: ROUND, outlineOffset: 2 } });
