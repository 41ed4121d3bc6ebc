import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import type { BaseButtonProps } from './BaseButton';
import { ButtonRow } from './ButtonRow';
import { OrangeGradientButton } from './OrangeGradientButton';
import { isNarrow } from './styles/responsive';
import { WhiteOrangeButton } from './WhiteOrangeButton';

type Button = Pick<BaseButtonProps, 'nativeID' | 'disabled' | 'onPress'> & { label: string };

export interface StepButtonsProps {
  back?: Button;
  /** Saves the entries so that the customer can continue another day. */
  later?: Button;
  next: Button;
  /** Stacks full-width buttons with `next` on top. This is the default in narrow windows. */
  isStacked?: boolean;
  /** The button that comes first, whether stacked or not. */
  first?: 'back' | 'next';
  /** Replace the default button components. */
  BackButton?: ComponentType<BaseButtonProps>;
  NextButton?: ComponentType<BaseButtonProps>;
}

/** The buttons that end a step of a form. */
export function StepButtons(props: StepButtonsProps) {
  const { back, later, next, isStacked, first } = props;
  const { BackButton = WhiteOrangeButton, NextButton = OrangeGradientButton } = props;
  const measure = useMeasure();
  const isColumn = isStacked ?? isNarrow(measure);
  const isTight = later || measure === 'LDPI';
  const containerStyle = !isColumn && [styles.button, isTight && styles.tight];
  return (
    <ButtonRow isStacked={isColumn} isReversed={first && first === 'next'} style={styles.buttons}>
      {[back, later].map(
        (button, index) =>
          button && (
            <BackButton key={index} {...withoutLabel(button)} containerStyle={containerStyle}>
              {button.label}
            </BackButton>
          ),
      )}
      <NextButton {...withoutLabel(next)} containerStyle={containerStyle}>
        {next.label}
      </NextButton>
    </ButtonRow>
  );
}

const withoutLabel = ({ label: _label, ...button }: Button) => button;

const styles = StyleSheet.create({
  buttons: { marginTop: 16 },
  button: { flex: 1, maxWidth: 260 },
  // Gives the button with the longest label more space than the others, so that all labels fit.
  tight: { flexBasis: 'auto' },
});
