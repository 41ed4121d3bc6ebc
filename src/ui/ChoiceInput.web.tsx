import type { CSSProperties } from 'react';
import type { ChoiceInputProps } from './ChoiceInput';

/** The browser's own input, with its keys, lies invisible over what is drawn. */
export function ChoiceInput({ role, isChecked, onPress, label, labelId, group }: ChoiceInputProps) {
  return (
    <input
      type={role}
      name={group}
      checked={isChecked}
      aria-label={label}
      aria-labelledby={labelId}
      // A press counts on a chosen radio button too.
      onClick={onPress}
      onChange={() => {}}
      style={style}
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
