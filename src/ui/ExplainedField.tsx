/*
 * Sets an input field and an info icon side by side. The caller's `style` goes to the row around
 * both, not to the field, which stretches over the width the icon leaves.
 */
import { StyleSheet, View } from 'react-native';
import { InfoTooltip } from './InfoTooltip';
import { InputField, type InputFieldProps } from './InputField';

interface Props extends InputFieldProps {
  /** Shown by the info icon beside the field. */
  tip: string;
}

export const ExplainedField = ({ tip, style, ...field }: Props) => (
  <View style={[styles.row, style]}>
    <InputField {...field} style={styles.field} />
    <InfoTooltip
      accessibilityLabel={`About: ${field.placeholder ?? 'this field'}`}
      OptionsField={tip}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1 },
});
