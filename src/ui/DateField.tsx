import { useImperativeHandle, useState, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { formatDate, today } from './dateFormat';
import { DatePickerField } from './DatePickerField';
import { FieldFace, FieldNote } from './FieldFace';
import { fontSizes, palette } from './styles/palette';
import type { DayLimits } from './typedDay';

export interface DateFieldHandle {
  /** For the return key of the previous field. */
  focus: () => void;
}

export interface DateFieldProps extends DayLimits {
  ref?: Ref<DateFieldHandle>;
  label: string;
  /** YYYY-MM-DD, or an empty string. */
  value: string;
  /** Shown on phones until a day is chosen; browsers have a text of their own. */
  emptyText?: string;
  error?: string;
  /** The format in which the day is shown. */
  pattern?: 'DD/MM/YYYY' | 'DD-MM-YYYY';
  autoComplete?: 'bday';
  /** In the browser, also called with an empty string when the customer clears the day. */
  onChange: (day: string) => void;
  /** Never called on phones, whose date picker has no return key. */
  onSubmitEditing?: () => void;
}

export function DateField({
  ref,
  label,
  value,
  emptyText,
  error,
  pattern = 'DD/MM/YYYY',
  onChange,
  autoComplete: _autoComplete,
  onSubmitEditing: _onSubmitEditing,
  ...limits
}: DateFieldProps) {
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => setOpen(true) }), []);
  const text = formatDate(value, pattern);
  const close = () => setOpen(false);
  const choose = (day: string) => {
    close();
    onChange(nearestDay(day, limits));
  };
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[label, text, error].filter(Boolean).join(', ')}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
      >
        <FieldFace
          label={label}
          isActive={isOpen}
          value={text || (emptyText && <AppText style={styles.empty}>{emptyText}</AppText>)}
        />
      </Pressable>
      <FieldNote error={error} />
      {isOpen && (
        <DatePickerField
          // The iOS calendar returns this day if it is confirmed unchanged.
          value={value || nearestDay(today(), limits)}
          {...limits}
          onChange={choose}
          onPressMaskIos={close}
        />
      )}
    </View>
  );
}

function nearestDay(day: string, { minimumDate = day, maximumDate = day }: DayLimits) {
  if (day < minimumDate) return minimumDate;
  return day > maximumDate ? maximumDate : day;
}

const styles = StyleSheet.create({
  empty: { fontSize: fontSizes.body, color: palette.secondaryText },
});
