import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { dayOf, readDate } from './dateFormat';
import type { DayLimits } from './typedDay';

export interface DatePickerFieldProps extends DayLimits {
  /** A day as YYYY-MM-DD. */
  value: string;
  onChange: (day: string) => void;
  /** Called on a phone when the customer leaves the picker without a choice. */
  onPressMaskIos?: () => void;
  /** The same in the browser, where the picker stands in the page. */
  onClickOutside?: () => void;
}

/** The platform's date picker; it stays open for as long as it is drawn. */
export function DatePickerField({
  value,
  minimumDate,
  maximumDate,
  onChange,
  onPressMaskIos,
}: DatePickerFieldProps) {
  const choose = useEffectEvent(onChange);
  const leave = useEffectEvent(() => onPressMaskIos?.());
  // Opened once: a page that is drawn again would set the calendar back to its first day.
  const open = useEffectEvent((signal: AbortSignal) => {
    DateTimePickerAndroid.open({
      value: readDate(value) ?? new Date(),
      minimumDate: readDate(minimumDate),
      maximumDate: readDate(maximumDate),
      mode: 'date',
      onValueChange: (_event, date) => choose(dayOf(date)),
      onDismiss: () => {
        if (!signal.aborted) leave();
      },
    });
  });
  useEffect(() => {
    const life = new AbortController();
    open(life.signal);
    return () => {
      life.abort();
      void DateTimePickerAndroid.dismiss('date');
    };
  }, []);
  return null;
}
