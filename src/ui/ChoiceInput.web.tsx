import type { CSSProperties } from 'react';
import type { ChoiceInputProps } from './ChoiceInput';

/** The browser's own input, with its keys, lies invisible over what is drawn. */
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
      // A radio button cannot be wrong by itself.
      aria-invalid={(error && role === 'checkbox') || undefined}
      // A press counts on a chosen radio button too.
      onClick={onPress}
      onChange={() => {}}
      onKeyUp={(event) => {
        // For the browser's own keys a choice cannot be given up.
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

/** A check box is smaller than what can be pressed well. */
const aroundBox: CSSProperties = {
  ...style,
  inset: -6,
  width: 'calc(100% + 12px)',
  height: 'calc(100% + 12px)',
};
