import { useRef, useState, type CSSProperties, type InputHTMLAttributes, type Ref } from 'react';
import { mobileCheck } from '#/core/browser';
import { objectionTo, pastedDay, withCentury, type DayLimits } from './typedDay';

type Passed =
  'autoComplete' | 'aria-label' | 'aria-labelledby' | 'aria-describedby' | 'aria-invalid';

interface Props extends Pick<InputHTMLAttributes<HTMLInputElement>, Passed>, DayLimits {
  ref?: Ref<HTMLInputElement>;
  /** The chosen day as YYYY-MM-DD, or the empty text. */
  value: string;
  /** Called with the chosen day; with the empty text once there is none any more. */
  onChange: (day: string) => void;
  /** Called when the customer has done with the input: why it takes no day from what was typed. */
  onObjection?: (objection?: string) => void;
  onBlur?: () => void;
  onEscape?: () => void;
  onSubmitEditing?: () => void;
  style: CSSProperties;
}

/** The wheels of an iPhone pass through other days before they stop. */
const hasWheels = () => navigator.vendor === 'Apple Computer, Inc.' && mobileCheck();

/** The browser's own date input. It tells of a day once the customer has made up their mind. */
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
  /** What the input shows on the way to a day. */
  const [draft, setDraft] = useState<string>();
  const isPassing = useRef(false);
  const text = draft ?? value;

  const limits = { minimumDate, maximumDate };

  /** Gives the form the day that the input holds, and nothing in its place when it cannot be chosen. */
  const settle = (input: HTMLInputElement) => {
    const typed = withCentury(input.value, limits);
    const objection = objectionTo(typed, limits, input.validity.badInput);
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
      // A date that is typed passes through others, such as the year 0019 on the way to 1990.
      onKeyDown={(event) => {
        if (event.key === 'Enter') {
          // A picker closes then, and the key would press whatever has the focus next.
          event.preventDefault();
          settle(event.currentTarget);
          // By then the form has the day.
          if (onSubmitEditing) setTimeout(onSubmitEditing);
        } else if (event.key === 'Escape') onEscape?.();
        else isPassing.current = true;
      }}
      onPointerDown={() => {
        isPassing.current = false;
      }}
      // A date input takes no text from the clipboard by itself. Firefox does not even tell it of any.
      onPaste={(event) => {
        const day = pastedDay(event.clipboardData.getData('text'));
        if (!day) return;
        event.preventDefault();
        event.currentTarget.value = day;
        setDraft(day);
        settle(event.currentTarget);
      }}
      // A press would begin in the middle of the day that its place happens to hold.
      onMouseDown={(event) => {
        if (document.activeElement === event.currentTarget || hasWheels()) return;
        event.preventDefault();
        event.currentTarget.focus();
      }}
      onBlur={({ currentTarget }) => {
        // Another window has the keyboard for a while, perhaps to look the day up.
        if (document.activeElement === currentTarget) return;
        const chosen = settle(currentTarget);
        // Half a date, or one out of range, does not stay behind. Safari keeps half a one in an empty input.
        setDraft(undefined);
        currentTarget.value = '2000-01-01';
        currentTarget.value = chosen;
        onBlur?.();
      }}
    />
  );
}
