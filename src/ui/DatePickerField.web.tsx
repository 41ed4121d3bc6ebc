import { useEffect, useEffectEvent, useRef, useState, type CSSProperties } from 'react';
import { mobileCheck } from '#/core/browser';
import { formatDate, readDate } from './dateFormat';
import type { DatePickerFieldProps } from './DatePickerField';
import { palette } from './styles/palette';

const asText = (date?: Date) => formatDate(date, 'YYYY-MM-DD');

/** Longer than a screen takes to close its picker at a press of its own. */
const OWN_PRESS = 200;

/** The wheels of an iPhone pass through other days before they stop. */
const hasWheels = () => navigator.vendor === 'Apple Computer, Inc.' && mobileCheck();

/** The browser's date input, with its calendar open where the browser allows it. */
export function DatePickerField({
  value,
  onChange,
  minimumDate,
  maximumDate,
  onClickOutside,
}: DatePickerFieldProps) {
  const input = useRef<HTMLInputElement>(null);
  // Today stands for no choice yet; a calendar that already shows it would not tell of its press.
  const [text, setText] = useState(asText(value) === asText(new Date()) ? '' : asText(value));
  const known = useRef(text);
  const isPassing = useRef(false);

  useEffect(() => {
    try {
      input.current?.focus();
      input.current?.showPicker();
    } catch {
      // Without a press that led here the browser leaves the calendar closed.
    }
  }, []);

  const leave = useEffectEvent(() => onClickOutside?.());
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const opened = performance.now();
    // The press that opened the picker still goes on; one that closes it is answered by the screen.
    const onClick = ({ target, timeStamp }: MouseEvent) => {
      if (target !== input.current && timeStamp > opened) timer = setTimeout(leave, OWN_PRESS);
    };
    document.addEventListener('click', onClick);
    return () => {
      document.removeEventListener('click', onClick);
      clearTimeout(timer);
    };
  }, []);

  const choose = (chosen: string) => {
    const date = readDate(chosen);
    const isInRange =
      chosen >= (asText(minimumDate) || '1900') && chosen <= (asText(maximumDate) || '9999');
    if (!date || !isInRange || chosen === known.current) return;
    known.current = chosen;
    onChange(date);
  };

  return (
    <input
      ref={input}
      type="date"
      aria-label="Date"
      value={text}
      min={asText(minimumDate) || undefined}
      max={asText(maximumDate) || undefined}
      onChange={(event) => {
        setText(event.target.value);
        if (!isPassing.current && !hasWheels()) choose(event.target.value);
      }}
      // A date that is typed passes through others, such as the year 0019 on the way to 1990.
      onKeyDown={(event) => {
        if (event.key === 'Enter') {
          // The key would go on to press the field that gets the focus back.
          event.preventDefault();
          choose(text);
        } else if (event.key === 'Escape') onClickOutside?.();
        else isPassing.current = true;
      }}
      onPointerDown={() => {
        isPassing.current = false;
      }}
      onBlur={() => choose(text)}
      style={style}
    />
  );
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
