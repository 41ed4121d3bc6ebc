import { StyleSheet, View } from 'react-native';
import type { BaseButtonProps } from './BaseButton';
import { OrangeGradientButton } from './OrangeGradientButton';
import { WhiteOrangeButton } from './WhiteOrangeButton';

type Button = Pick<BaseButtonProps, 'nativeID' | 'disabled' | 'onPress'> & { label: string };

export interface StepButtonsProps {
  back?: Button;
  /** Keeps what was entered, for another day. */
  later?: Button;
  next: Button;
  /** In a narrow window each takes the whole width, the way on above the way out. */
  isStacked?: boolean;
}

/** The way out of a form, and the way on. */
export const StepButtons = ({ back, later, next, isStacked }: StepButtonsProps) => (
  <View style={[styles.buttons, isStacked && styles.stacked]}>
    {[back, later].map(
      (button) =>
        button && (
          <WhiteOrangeButton
            key={button.label}
            {...withoutLabel(button)}
            containerStyle={!isStacked && styles.button}
          >
            {button.label}
          </WhiteOrangeButton>
        ),
    )}
    <OrangeGradientButton {...withoutLabel(next)} containerStyle={!isStacked && styles.button}>
      {next.label}
    </OrangeGradientButton>
  </View>
);

const withoutLabel = ({ label: _label, ...button }: Button) => button;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 16 },
  stacked: { flexDirection: 'column-reverse' },
  button: { flex: 1, maxWidth: 260 },
});
