import { useRef, useState, type CSSProperties, type InputHTMLAttributes, type Ref } from 'react';
import { mobileCheck } from '#/core/browser';
import { formatDate, readDate } from './dateFormat';

type Passed = 'aria-label' | 'aria-labelledby' | 'aria-describedby' | 'aria-invalid';

interface Props extends Pick<InputHTMLAttributes<HTMLInputElement>, Passed> {
  ref?: Ref<HTMLInputElement>;
  value?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Called with the chosen day at midnight here. */
  onChange: (date: Date) => void;
  onBlur?: () => void;
  onEscape?: () => void;
  onSubmitEditing?: () => void;
  style: CSSProperties;
}

const asText = (date?: Date) => formatDate(date, 'YYYY-MM-DD');

/** The wheels of an iPhone pass through other days before they stop. */
const hasWheels = () => navigator.vendor === 'Apple Computer, Inc.' && mobileCheck();

/** The browser's own date input. It tells of a day once the customer has made up their mind. */
export function DateInput({
  value,
  minimumDate,
  maximumDate,
  onChange,
  onBlur,
  onEscape,
  onSubmitEditing,
  ...input
}: Props) {
  /** What the input shows on the way to a day. */
  const [draft, setDraft] = useState<string>();
  const isPassing = useRef(false);
  const text = draft ?? asText(value);

  const choose = (chosen: string) => {
    const date = readDate(chosen);
    const isInRange =
      chosen >= (asText(minimumDate) || '1900') && chosen <= (asText(maximumDate) || '9999');
    if (!date || !isInRange || chosen === asText(value)) return;
    onChange(date);
    setDraft(undefined);
  };

  return (
    <input
      {...input}
      type="date"
      value={text}
      min={asText(minimumDate) || undefined}
      max={asText(maximumDate) || undefined}
      onChange={({ target }) => {
        setDraft(target.value);
        if (!isPassing.current && !hasWheels()) choose(target.value);
      }}
      // A date that is typed passes through others, such as the year 0019 on the way to 1990.
      onKeyDown={(event) => {
        if (event.key === 'Enter') {
          // A picker closes then, and the key would press whatever has the focus next.
          event.preventDefault();
          choose(text);
          // By then the form has the day.
          if (onSubmitEditing) setTimeout(onSubmitEditing);
        } else if (event.key === 'Escape') onEscape?.();
        else isPassing.current = true;
      }}
      onPointerDown={() => {
        isPassing.current = false;
      }}
      // A press would begin in the middle of the day that its place happens to hold.
      onMouseDown={(event) => {
        if (document.activeElement === event.currentTarget || hasWheels()) return;
        event.preventDefault();
        event.currentTarget.focus();
      }}
      onBlur={({ currentTarget }) => {
        choose(text);
        // Half a date, or one out of range, does not stay behind.
        setDraft(undefined);
        currentTarget.value = asText(value);
        onBlur?.();
      }}
    />
  );
}

/** Opens the calendar where the browser allows it: after a press. */
export function openCalendar(input: HTMLInputElement | null) {
  try {
    input?.showPicker();
  } catch {
    // It can be opened by its own button.
  }
}
