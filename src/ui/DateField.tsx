import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { formatDate } from './dateFormat';
import { DatePickerField } from './DatePickerField';
import { FieldFace, FieldNote } from './FieldFace';

export interface DateFieldProps {
  label: string;
  value: Date | '';
  error?: string;
  minimumDate?: Date;
  maximumDate?: Date;
  onChange: (date: Date) => void;
}

/** A field that shows a day and opens the phone's date picker. */
export function DateField({ label, value, error, onChange, ...limits }: DateFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const text = formatDate(value, 'DD/MM/YYYY');
  const close = () => setOpen(false);
  const choose = (date: Date) => {
    close();
    // The calendar of an iPhone gives today back when it was left at its first day.
    const { minimumDate = date } = limits;
    onChange(date < minimumDate ? minimumDate : date);
  };
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[label, text, error].filter(Boolean).join(', ')}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
      >
        <FieldFace label={label} isActive={isOpen} value={text} />
      </Pressable>
      <FieldNote error={error} />
      {isOpen && (
        <DatePickerField
          value={value || new Date()}
          {...limits}
          onChange={choose}
          onPressMaskIos={close}
        />
      )}
    </View>
  );
}
