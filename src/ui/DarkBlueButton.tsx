/*
 * Gives `BaseButton` the dark blue look from `buttonStyles`.
 */
import { StyleSheet } from 'react-native';
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { buttonStyles } from './buttonStyles';

/**
 * The caller's `style` comes last and overrides the shared text styles, while `containerStyle`
 * comes first and yields to them. A `hoverStyle` in `props` replaces the default.
 */
export function DarkBlueButton({ style, containerStyle, ...props }: BaseButtonProps) {
  return (
    <BaseButton
      hoverStyle={styles.hovered}
      {...props}
      style={[buttonStyles.commonButtonTextStyle, buttonStyles.darkBlueButtonTextStyle, style]}
      containerStyle={[
        containerStyle,
        buttonStyles.commonButtonContainerStyle,
        buttonStyles.darkBlueButtonContainerStyle,
      ]}
    />
  );
}

const styles = StyleSheet.create({ hovered: { backgroundColor: '#182340CC' } });
