import DateTimePicker from '@react-native-community/datetimepicker';

export interface DatePickerFieldProps {
  value: Date;
  /** Called with the chosen day at midnight here. */
  onChange: (date: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Called when the customer leaves the picker without a choice. */
  onPressMaskIos?: () => void;
}

/** The platform's date picker; it stays open for as long as it is drawn. */
export function DatePickerField({ onChange, onPressMaskIos, ...dates }: DatePickerFieldProps) {
  return (
    <DateTimePicker
      {...dates}
      mode="date"
      onValueChange={(_event, date) => onChange(date)}
      onDismiss={onPressMaskIos}
    />
  );
}
