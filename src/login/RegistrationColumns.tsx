import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenWrapperProps } from '#/core/screen/hoc';

export interface RegistrationColumnsProps extends Pick<
  ScreenWrapperProps,
  'makeAPICall' | 'measure'
> {
  /** Shows the price calculator beside the pane; browser only. */
  hasCalculator: boolean;
  children: ReactNode;
}

/** The layout around the current pane. */
export const RegistrationColumns = ({ children }: RegistrationColumnsProps) => (
  <View style={styles.form}>{children}</View>
);

const styles = StyleSheet.create({
  form: { alignSelf: 'center', width: '100%', maxWidth: 452, padding: 16 },
});
