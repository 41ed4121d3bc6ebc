/*
 * Renders the given button component with a width that depends on the window: stretched if narrow,
 * otherwise centred.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import type { BaseButtonProps } from './BaseButton';
import { OrangeGradientButton } from './OrangeGradientButton';
import { isNarrow } from './styles/responsive';

/**
 * `containerStyle` is left out because the component sets it itself.
 */
interface Props extends Omit<BaseButtonProps, 'containerStyle'> {
  /** The button component to use. */
  Button?: ComponentType<BaseButtonProps>;
}

/** A single button, as wide as one of `StepButtons`. */
export const StandaloneButton = ({ Button = OrangeGradientButton, ...props }: Props) => (
  <Button {...props} containerStyle={isNarrow(useMeasure()) ? styles.narrow : styles.wide} />
);

/**
 * The 260 equals the `maxWidth` of the buttons in `StepButtons`; change both together.
 */
const styles = StyleSheet.create({
  narrow: { alignSelf: 'stretch' },
  wide: { alignSelf: 'center', width: 260 },
});
