import { useEffect, useEffectEvent, useRef, type CSSProperties } from 'react';
import { today } from './dateFormat';
import { DateInput } from './DateInput';
import type { DatePickerFieldProps } from './DatePickerField';
import { palette } from './styles/palette';

/** Longer than a screen takes to close its picker at a press of its own. */
const OWN_PRESS = 200;

/**
 * The browser's date input in a box of its own, with its calendar open where the browser allows it. No page shows
 * it: there `DateField` is the input itself.
 */
export function DatePickerField({
  value,
  onChange,
  onClickOutside,
  ...input
}: DatePickerFieldProps) {
  const element = useRef<HTMLInputElement>(null);

  useEffect(() => {
    element.current?.focus();
    openCalendar(element.current);
  }, []);

  const leave = useEffectEvent(() => onClickOutside?.());
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const opened = performance.now();
    // The press that opened the picker still goes on; one that closes it is answered by the screen.
    const onClick = ({ target, timeStamp }: MouseEvent) => {
      if (target !== element.current && timeStamp > opened) timer = setTimeout(leave, OWN_PRESS);
    };
    document.addEventListener('click', onClick);
    return () => {
      document.removeEventListener('click', onClick);
      clearTimeout(timer);
    };
  }, []);

  return (
    <DateInput
      ref={element}
      aria-label="Date"
      // Today stands for no choice yet; a calendar that already shows it would not tell of its press.
      value={value === today() ? '' : value}
      onEscape={onClickOutside}
      {...input}
      onChange={(day) => day && onChange(day)}
      style={style}
    />
  );
}

/** Opens the calendar where the browser allows it: after a press. */
function openCalendar(input: HTMLInputElement | null) {
  try {
    input?.showPicker();
  } catch {
    // It can be opened by its own button.
  }
}

const style: CSSProperties = {
  height: 44,
  padding: '0 10px',
  border: '1px solid #d4d4d4',
  borderRadius: 4,
  background: palette.field,
  color: palette.text,
  font: '16px Mulish',
  accentColor: palette.orange,
};
