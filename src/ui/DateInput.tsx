import { useRef, useState, type CSSProperties, type InputHTMLAttributes, type Ref } from 'react';
import { mobileCheck } from '#/core/browser';
import { dateError, pastedDay, withCentury, type DayLimits } from './typedDay';

type Passed =
  'autoComplete' | 'aria-label' | 'aria-labelledby' | 'aria-describedby' | 'aria-invalid';

interface Props extends Pick<InputHTMLAttributes<HTMLInputElement>, Passed>, DayLimits {
  ref?: Ref<HTMLInputElement>;
  /** YYYY-MM-DD, or an empty string. */
  value: string;
  /** Also called, with an empty string, when the day is cleared or becomes invalid. */
  onChange: (day: string) => void;
  /** Called with the reason why a typed date is refused, or without one when none applies. */
  onObjection?: (objection?: string) => void;
  onBlur?: () => void;
  onEscape?: () => void;
  onSubmitEditing?: () => void;
  style: CSSProperties;
}

/** The wheels of an iPhone pass through other days before they stop. */
const hasWheels = () => navigator.vendor === 'Apple Computer, Inc.' && mobileCheck();

/** The browser's own date input, which reports a day only once the customer has settled on it. */
export function DateInput({
  value,
  minimumDate,
  maximumDate,
  onChange,
  onObjection,
  onBlur,
  onEscape,
  onSubmitEditing,
  ...input
}: Props) {
  /** What the input shows before a day is accepted. */
  const [draft, setDraft] = useState<string>();
  const isPassing = useRef(false);
  const text = draft ?? value;

  const limits = { minimumDate, maximumDate };

  /** Reports the input's day to the form, or an empty string if it can't be chosen. */
  const settle = (input: HTMLInputElement) => {
    const typed = withCentury(input.value, limits);
    const objection = dateError(typed, limits, input.validity.badInput);
    const chosen = objection ? '' : typed;
    onObjection?.(objection);
    if (chosen !== value) onChange(chosen);
    if (!objection) setDraft(undefined);
    return chosen;
  };

  return (
    <input
      {...input}
      type="date"
      value={text}
      min={minimumDate}
      max={maximumDate}
      onChange={({ target }) => {
        setDraft(target.value);
        onObjection?.();
        if (!isPassing.current && !hasWheels() && target.value) settle(target);
      }}
      // Typing a date passes through others, such as the year 0019 on the way to 1990.
      onKeyDown={(event) => {
        if (event.key === 'Enter') {
          // The picker closes, and the key would press whatever gets the focus next.
          event.preventDefault();
          settle(event.currentTarget);
          // Wait until the form has the day.
          if (onSubmitEditing) setTimeout(onSubmitEditing);
        } else if (event.key === 'Escape') onEscape?.();
        else isPassing.current = true;
      }}
      onPointerDown={() => {
        isPassing.current = false;
      }}
      // Date inputs don't accept pasted text themselves. Firefox doesn't even fire this event.
      onPaste={(event) => {
        const day = pastedDay(event.clipboardData.getData('text'));
        if (!day) return;
        event.preventDefault();
        event.currentTarget.value = day;
        setDraft(day);
        settle(event.currentTarget);
      }}
      // A click would start editing in the middle of the date, at whichever part is under the
      // mouse.
      onMouseDown={(event) => {
        if (document.activeElement === event.currentTarget || hasWheels()) return;
        event.preventDefault();
        event.currentTarget.focus();
      }}
      onBlur={({ currentTarget }) => {
        // Only the window has lost the focus, perhaps because the customer is looking up the date.
        if (document.activeElement === currentTarget) return;
        const chosen = settle(currentTarget);
        // Clears a partial or out-of-range date. Safari keeps a partial one in an input that is
        // already empty, so set another day first.
        setDraft(undefined);
        currentTarget.value = '2000-01-01';
        currentTarget.value = chosen;
        onBlur?.();
      }}
    />
  );
}
