import { useRef, useState } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { formatDate } from './dateFormat';
import { DatePickerField } from './DatePickerField';
import { InputField } from './InputField';
import { MenuField } from './MenuField';

interface Props {
  label: string;
  value: Date | '';
  error?: string;
  minimumDate?: Date;
  maximumDate?: Date;
  onChange: (date: Date) => void;
}

/** A field that shows a day and opens the date picker below it. */
export function DateField({ label, value, error, onChange, ...limits }: Props) {
  const field = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const text = formatDate(value, 'DD/MM/YYYY');
  const close = () => setOpen(false);
  const choose = (date: Date) => {
    close();
    // The keyboard goes on from here, not from the top of the page.
    if (Platform.OS === 'web') field.current?.focus();
    // The calendar of an iPhone gives today back when it was left at its first day.
    const { minimumDate = date } = limits;
    onChange(date < minimumDate ? minimumDate : date);
  };
  return (
    <View>
      <Pressable
        ref={field}
        accessibilityRole="button"
        accessibilityLabel={[label, text, error].filter(Boolean).join(', ')}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
      >
        <MenuField>
          <InputField placeholder={label} value={text} error={error} editable={false} />
        </MenuField>
      </Pressable>
      {isOpen && (
        <View style={styles.picker}>
          <DatePickerField
            value={value || new Date()}
            {...limits}
            onChange={choose}
            onPressMaskIos={close}
            onClickOutside={close}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ picker: { alignItems: 'flex-start', marginTop: 8 } });
