/*
 * Draws a label and an optional background inside a pressable, and keeps a slow handler from being
 * started twice. `Hoverable` reports the pointer, which picks the hover style and is passed on to
 * `renderGround`. `AnalyticsTouchable` logs the press and then calls `press`, which runs the
 * caller's handler. Props not named in the function, such as `nativeID` and `testID`, go straight
 * to the touchable.
 */
import { useRef, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { AnalyticsTouchable, type AnalyticsTouchableProps } from './AnalyticsTouchable';
import { AppText } from './AppText';
import { buttonStyles } from './buttonStyles';
import { Hoverable } from './Hoverable';
import { joinTexts } from './joinTexts';

type TouchProps = Pick<
  AnalyticsTouchableProps,
  | 'nativeID'
  | 'disabled'
  | 'isAwaited'
  | 'activeOpacity'
  | 'onLongPress'
  | 'delayPressIn'
  | 'delayPressOut'
  | 'delayLongPress'
  | 'accessibilityLabel'
  | 'testID'
>;

export interface BaseButtonProps extends TouchProps {
  /** Strings become the label; elements are rendered as they are. */
  children?: ReactNode;
  /** If this returns a promise, the button ignores further presses until it settles. */
  onPress?: () => unknown;
  /** The label's style. */
  style?: StyleProp<TextStyle>;
  /**
   * Applied after `style`, so it wins while the button is disabled.
   */
  styleDisabled?: StyleProp<TextStyle>;
  allowFontScaling?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Replaces the dimming of a disabled button. */
  disabledContainerStyle?: StyleProp<ViewStyle>;
  /** The style of the row that holds several children. */
  childGroupStyle?: StyleProp<ViewStyle>;
  hoverStyle?: StyleProp<ViewStyle>;
}

/**
 * Kept out of `BaseButtonProps`, so a variant that extends those doesn't offer `renderGround` to
 * its own callers.
 */
interface Props extends BaseButtonProps {
  /** Renders the background behind the label. */
  renderGround?: (isHovered: boolean) => ReactElement;
}

/** The base of all coloured buttons. */
export function BaseButton({
  children,
  onPress,
  disabled = false,
  activeOpacity = 0.2,
  onLongPress,
  delayPressIn,
  delayPressOut,
  delayLongPress,
  style,
  styleDisabled,
  allowFontScaling,
  containerStyle,
  disabledContainerStyle = styles.dimmed,
  childGroupStyle,
  hoverStyle = styles.hovered,
  renderGround,
  ...props
}: Props) {
  // Later entries win: the caller's `style` may override the standard disabled look, and
  // `styleDisabled` has the last word.
  const labelStyle = [
    buttonStyles.text,
    disabled && buttonStyles.disabledText,
    style,
    disabled && styleDisabled,
  ];
  const content = joinTexts(children).map((child, index) =>
    typeof child === 'string' ? (
      <AppText key={index} style={labelStyle} allowFontScaling={allowFontScaling}>
        {child}
      </AppText>
    ) : (
      child
    ),
  );
  // A ref, not state, because a second press may come before the next render and must already see
  // the lock.
  const isUnderWay = useRef(false);
  const press = () => {
    if (isUnderWay.current) return;
    const step = onPress?.();
    // A handler that returns no promise is over by now, so the button never locks.
    if (!(step instanceof Promise)) return;
    isUnderWay.current = true;
    // Runs after a rejection too, so a failed attempt can be repeated.
    void step.finally(() => (isUnderWay.current = false));
  };
  // A disabled button doesn't even get the long press handler.
  const touch = disabled ? undefined : { onLongPress, delayPressIn, delayPressOut, delayLongPress };

  // The hover style comes last, so it beats `containerStyle`, but a disabled button shows none.
  // The row is added only for two or more children.
  return (
    <Hoverable>
      {(isHovered) => (
        <AnalyticsTouchable
          {...props}
          {...touch}
          disabled={disabled}
          activeOpacity={disabled ? 1 : activeOpacity}
          style={[
            containerStyle,
            disabled && disabledContainerStyle,
            isHovered && !disabled && hoverStyle,
          ]}
          onPress={press}
        >
          {renderGround?.(isHovered && !disabled)}
          {content.length > 1 ? (
            <View style={[buttonStyles.group, childGroupStyle]}>{content}</View>
          ) : (
            content
          )}
        </AnalyticsTouchable>
      )}
    </Hoverable>
  );
}

const styles = StyleSheet.create({
  hovered: { backgroundColor: '#041f6533' },
  dimmed: { opacity: 0.5 },
});
