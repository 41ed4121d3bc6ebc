import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dayOf, readDate } from './dateFormat';
import type { DatePickerFieldProps } from './DatePickerField';
import { OrangeGradientButton } from './OrangeGradientButton';
import { PopupCard } from './PopupCard';
import { palette } from './styles/palette';

/**
 * The native calendar in a popup. Reports the day only on OK, because getting to another year
 * passes through other days.
 */
export function DatePickerField({
  value,
  minimumDate,
  maximumDate,
  onChange,
  onPressMaskIos,
}: DatePickerFieldProps) {
  const [chosen, setChosen] = useState(value);
  return (
    <PopupCard
      accessibilityLabel="Date"
      onBackdropPress={onPressMaskIos}
      contentStyle={styles.calendar}
      footer={<OrangeGradientButton onPress={() => onChange(chosen)}>OK</OrangeGradientButton>}
    >
      <DateTimePicker
        minimumDate={readDate(minimumDate)}
        maximumDate={readDate(maximumDate)}
        value={readDate(chosen) ?? new Date()}
        mode="date"
        display="inline"
        themeVariant="light"
        accentColor={palette.orange}
        onValueChange={(_event, date) => setChosen(dayOf(date))}
      />
    </PopupCard>
  );
}

// The calendar is nearly as wide as a small phone.
const styles = StyleSheet.create({ calendar: { paddingHorizontal: 8, paddingTop: 8 } });
