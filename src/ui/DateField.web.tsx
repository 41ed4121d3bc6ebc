import { useEffect, useId, useImperativeHandle, useRef, useState, type CSSProperties } from 'react';
import { View } from 'react-native';
import type { DateFieldProps } from './DateField';
import { formatDate } from './dateFormat';
import { DateInput } from './DateInput';
import { FocusRing } from './FocusRing';
import { FieldFace, FieldNote } from './FieldFace';
import { palette } from './styles/palette';

/** The browser's own date input, which shows the day in the app's format while it isn't focused. */
export function DateField({
  ref,
  label,
  value,
  emptyText: _emptyText,
  error: formError,
  pattern = 'DD/MM/YYYY',
  ...props
}: DateFieldProps) {
  const id = useId();
  const input = useRef<HTMLInputElement>(null);
  const [isFocused, setFocused] = useState(false);
  const [objection, setObjection] = useState<string>();
  const error = objection ?? formError;
  const text = formatDate(value, pattern);
  /** On Tab, Safari notifies only the input itself of its focus, while React listens further up. */
  useEffect(() => {
    const element = input.current;
    const show = () => setFocused(true);
    element?.addEventListener('focus', show);
    return () => element?.removeEventListener('focus', show);
  }, []);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);
  return (
    <View>
      <FieldFace
        label={label}
        labelId={id}
        isActive={isFocused}
        // While focused, the input shows its own text over this empty line.
        value={isFocused ? ' ' : text}
      >
        <DateInput
          {...props}
          ref={input}
          aria-labelledby={id}
          aria-describedby={error && `${id}-note`}
          aria-invalid={error ? true : undefined}
          value={value}
          onObjection={setObjection}
          onBlur={() => setFocused(false)}
          // Not `color`, which would also hide the calendar icon.
          style={{ ...style, WebkitTextFillColor: isFocused ? undefined : 'transparent' }}
        />
        {isFocused && <FocusRing />}
      </FieldFace>
      <FieldNote id={`${id}-note`} error={error} />
    </View>
  );
}

/** Covers the whole field, with its text where other fields show their value. */
const style: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  padding: '34px 0 8px',
  border: 'none',
  outline: 'none',
  // Safari shows today in an empty field, in a grey that it derives from this colour.
  background: '#fff0',
  color: palette.text,
  font: '16px Mulish',
  accentColor: palette.orange,
};
