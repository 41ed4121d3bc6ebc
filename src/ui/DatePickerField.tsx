import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { dayOf, readDate } from './dateFormat';
import type { DayLimits } from './typedDay';

export interface DatePickerFieldProps extends DayLimits {
  /** YYYY-MM-DD. */
  value: string;
  onChange: (day: string) => void;
  /** Called on phones when the picker is dismissed without a choice. */
  onPressMaskIos?: () => void;
  /** The same for the browser, where the picker is part of the page. */
  onClickOutside?: () => void;
}

/** The native date picker, open while mounted. */
export function DatePickerField({
  value,
  minimumDate,
  maximumDate,
  onChange,
  onPressMaskIos,
}: DatePickerFieldProps) {
  const choose = useEffectEvent(onChange);
  const leave = useEffectEvent(() => onPressMaskIos?.());
  // Opened only once: doing so on every render would reset the calendar to its first day.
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
