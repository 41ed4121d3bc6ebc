import type { CSSProperties } from 'react';
import type { ChoiceInputProps } from './ChoiceInput';

/** The browser's own input, invisible over the drawn one, for its keyboard support. */
export function ChoiceInput({
  role,
  isChecked,
  onPress,
  label,
  labelId,
  group,
  error,
  errorId,
}: ChoiceInputProps) {
  return (
    <input
      type={role}
      name={group}
      checked={isChecked}
      aria-label={label}
      aria-labelledby={labelId}
      aria-describedby={error && errorId}
      // A single radio button can't be invalid.
      aria-invalid={(error && role === 'checkbox') || undefined}
      // Unlike `onChange`, this also fires for a radio button that is already selected.
      onClick={onPress}
      onChange={() => {}}
      onKeyUp={(event) => {
        // Browsers ignore Space on a selected radio button, so it couldn't be deselected.
        if (role !== 'radio' || !isChecked || event.key !== ' ') return;
        event.preventDefault();
        onPress();
      }}
      style={role === 'checkbox' ? aroundBox : style}
    />
  );
}

const style: CSSProperties = {
  appearance: 'none',
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  borderRadius: 4,
  cursor: 'pointer',
};

/** The check box alone is too small to press easily. */
const aroundBox: CSSProperties = {
  ...style,
  inset: -6,
  width: 'calc(100% + 12px)',
  height: 'calc(100% + 12px)',
};
