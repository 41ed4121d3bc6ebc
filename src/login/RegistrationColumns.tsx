import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenWrapperProps } from '#/core/screen/hoc';

export interface RegistrationColumnsProps extends Pick<
  ScreenWrapperProps,
  'makeAPICall' | 'measure'
> {
  /** Lets visitors price a transfer beside the pane; only in the browser. */
  hasCalculator: boolean;
  children: ReactNode;
}

/** The room for the pane that shows. */
export const RegistrationColumns = ({ children }: RegistrationColumnsProps) => (
  <View style={styles.form}>{children}</View>
);

const styles = StyleSheet.create({
  form: { alignSelf: 'center', width: '100%', maxWidth: 452, padding: 16 },
});
