import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { startOfDay } from './dateFormat';
import type { DatePickerFieldProps } from './DatePickerField';
import { Modal } from './Modal';
import { OrangeGradientButton } from './OrangeGradientButton';
import { palette } from './styles/palette';

/** The platform's calendar above a mask. It passes through other days on the way to a year. */
export function DatePickerField({
  value,
  minimumDate,
  maximumDate,
  onChange,
  onPressMaskIos,
}: DatePickerFieldProps) {
  const [chosen, setChosen] = useState(value);
  return (
    <Modal isVisible onBackdropPress={onPressMaskIos}>
      <View style={styles.card}>
        <DateTimePicker
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          value={chosen}
          mode="date"
          display="inline"
          themeVariant="light"
          accentColor={palette.orange}
          onValueChange={(_event, date) => setChosen(date)}
        />
        <OrangeGradientButton onPress={() => onChange(startOfDay(chosen))}>OK</OrangeGradientButton>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 360,
    padding: 16,
    gap: 12,
    borderRadius: 4,
    backgroundColor: 'white',
  },
});
