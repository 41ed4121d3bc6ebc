import { useImperativeHandle, useState, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { formatDate, today } from './dateFormat';
import { DatePickerField } from './DatePickerField';
import { FieldFace, FieldNote } from './FieldFace';
import { fontSizes, palette } from './styles/palette';
import type { DayLimits } from './typedDay';

export interface DateFieldHandle {
  /** For the field before it, whose return key leads here. */
  focus: () => void;
}

export interface DateFieldProps extends DayLimits {
  ref?: Ref<DateFieldHandle>;
  label: string;
  /** The chosen day as YYYY-MM-DD, or the empty text. */
  value: string;
  /** What the phone shows for a day that is still to be chosen; a browser has a text of its own. */
  emptyText?: string;
  error?: string;
  /** How the chosen day shows. */
  pattern?: 'DD/MM/YYYY' | 'DD-MM-YYYY';
  /** What a browser may fill in. */
  autoComplete?: 'bday';
  /** Called with the chosen day; with the empty text when a browser's customer has taken it away. */
  onChange: (day: string) => void;
  /** The return key was pressed; a phone's date picker has none. */
  onSubmitEditing?: () => void;
}

/** A field that shows a day and opens the phone's date picker. */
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
          // The calendar of an iPhone gives this day back when it is left as it opens.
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
