import { useEffect, useEffectEvent, useRef, type CSSProperties } from 'react';
import { today } from './dateFormat';
import { DateInput } from './DateInput';
import type { DatePickerFieldProps } from './DatePickerField';
import { palette } from './styles/palette';

/** Milliseconds; longer than a screen takes to close the picker itself after a press. */
const OWN_PRESS = 200;

/**
 * The browser's date input in a box of its own, with its calendar open if the browser allows it. No
 * page uses this: in the browser, `DateField` is the input itself.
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
    // Ignores the press that opened the picker, and leaves one that closes it to the screen.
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
      // Today means that nothing is chosen yet. A calendar that already shows it wouldn't report a
      // press on it.
      value={value === today() ? '' : value}
      onEscape={onClickOutside}
      {...input}
      onChange={(day) => day && onChange(day)}
      style={style}
    />
  );
}

/** Browsers allow this only after a press. */
function openCalendar(input: HTMLInputElement | null) {
  try {
    input?.showPicker();
  } catch {
    // The customer can still open it with its own button.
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
