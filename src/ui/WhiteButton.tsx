/*
 * Gives `BaseButton` the shared white look; the caller's `style` and `containerStyle` come last,
 * so they win over it.
 */
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { buttonStyles } from './buttonStyles';

/** Outlined in dark blue. */
export function WhiteButton({ style, containerStyle, ...props }: BaseButtonProps) {
  return (
    <BaseButton
      {...props}
      style={[buttonStyles.commonButtonTextStyle, buttonStyles.whiteButtonTextStyle, style]}
      containerStyle={[
        buttonStyles.commonButtonContainerStyle,
        buttonStyles.whiteButtonContainerStyle,
        containerStyle,
      ]}
    />
  );
}
