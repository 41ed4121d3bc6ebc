/*
 * Draws a BaseButton whose ground is a left-to-right gradient, with one colour list at rest and
 * another while BaseButton reports a hover. The caller's other props are spread first, so the
 * hover style, text style and ground set here win over them.
 */
import { StyleSheet } from 'react-native';
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { buttonStyles } from './buttonStyles';
import { LinearGradient, type GradientColors } from './LinearGradient';

export interface GradientButtonProps extends BaseButtonProps {
  colors?: GradientColors;
  hoverColor?: GradientColors;
}

/**
 * Both lists are optional in the exported interface but required here, because the component has
 * no defaults for them.
 */
type Props = GradientButtonProps & Required<Pick<GradientButtonProps, 'colors' | 'hoverColor'>>;

/** A button with a horizontal gradient, all of which can be pressed. */
export function GradientButton({ colors, hoverColor, style, containerStyle, ...props }: Props) {
  // The gradient is a layer of its own, so it has to repeat the container's corner radius.
  // Flattening a missing style gives undefined, hence the empty object.
  const { borderRadius } = StyleSheet.flatten(containerStyle) ?? {};
  return (
    <BaseButton
      {...props}
      hoverStyle={styles.noHover}
      style={[buttonStyles.commonButtonTextStyle, styles.text, style]}
      containerStyle={containerStyle}
      renderGround={(isHovered) => (
        <LinearGradient
          colors={isHovered ? hoverColor : colors}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[StyleSheet.absoluteFill, styles.ground, { borderRadius }]}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  text: { color: 'white' },
  noHover: {},
  // Forced colours remove the background, but make this transparent outline visible.
  ground: {
    outlineWidth: 1,
    outlineStyle: 'solid',
    outlineColor: 'transparent',
    outlineOffset: -1,
  },
});
