/*
 * Wraps GradientButton with a three-colour orange gradient and bold text. The caller's style can
 * override the bold weight, but its containerStyle comes first in the array, so the shared
 * container styles win where both set a property.
 */
import { StyleSheet } from 'react-native';
import { buttonStyles } from './buttonStyles';
import { GradientButton, type GradientButtonProps } from './GradientButton';

/** The button for a page's main action. */
export function OrangeGradientButton({
  colors = ['#E17019', '#D15A20', '#C14427'],
  hoverColor = ['#E17019e6', '#D15A20e6', '#C14427e6'],
  style,
  containerStyle,
  ...props
}: GradientButtonProps) {
  return (
    <GradientButton
      {...props}
      style={[styles.text, style]}
      colors={colors}
      hoverColor={hoverColor}
      containerStyle={[
        containerStyle,
        buttonStyles.commonLinearOrangeGradientButtonContainerStyle,
        buttonStyles.commonLinearButtonContainerStyle,
      ]}
    />
  );
}

const styles = StyleSheet.create({ text: { fontWeight: 'bold' } });
