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
  /** Keeps what was entered, for another day. */
  later?: Button;
  next: Button;
  /** Each takes the whole width, the way on above the way out; as a rule in a narrow window. */
  isStacked?: boolean;
  /** The one that stands first whether they are stacked or not. */
  first?: 'back' | 'next';
  /** The looks of the way out and the way on. */
  BackButton?: ComponentType<BaseButtonProps>;
  NextButton?: ComponentType<BaseButtonProps>;
}

/** The way out of a form, and the way on. */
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
        (button, place) =>
          button && (
            <BackButton key={place} {...withoutLabel(button)} containerStyle={containerStyle}>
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
  // All texts have room when the longest takes more than the others.
  tight: { flexBasis: 'auto' },
});
