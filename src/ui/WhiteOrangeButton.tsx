/*
 * Gives `BaseButton` the shared look for white and orange buttons and a tint on hover, which a
 * caller's `hoverStyle` replaces because the props are spread after it.
 */
import { StyleSheet } from 'react-native';
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { buttonStyles } from './buttonStyles';

/** Outlined in orange, for the secondary action beside an orange button. */
export function WhiteOrangeButton({ style, containerStyle, ...props }: BaseButtonProps) {
  // Unlike `style`, `containerStyle` comes first: the shared container styles win wherever both
  // set the same property.
  return (
    <BaseButton
      hoverStyle={styles.hovered}
      {...props}
      style={[buttonStyles.commonButtonTextStyle, buttonStyles.whiteOrangeButtonTextStyle, style]}
      containerStyle={[
        containerStyle,
        buttonStyles.commonButtonContainerStyle,
        buttonStyles.whiteOrangeContainerStyle,
      ]}
    />
  );
}

/**
 * The last two digits are the opacity: hexadecimal 33 is 51 of 255, or 20%.
 */
const styles = StyleSheet.create({ hovered: { backgroundColor: '#e7781733' } });
