import { useEffect, useId, useImperativeHandle, useRef, useState, type CSSProperties } from 'react';
import { View } from 'react-native';
import type { DateFieldProps } from './DateField';
import { formatDate } from './dateFormat';
import { DateInput } from './DateInput';
import { FocusRing } from './FocusRing';
import { FieldFace, FieldNote } from './FieldFace';
import { palette } from './styles/palette';

/** A field for a day: the browser's own date input, which at rest shows the day as the app writes it. */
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
  /** Safari tells only the input itself that the tab key has reached it; React listens further up. */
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
        // While it is changed, the input shows its own text over an empty line.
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
          // Not the colour itself, which the icon of the calendar has too: it shows at rest.
          style={{ ...style, WebkitTextFillColor: isFocused ? undefined : 'transparent' }}
        />
        {isFocused && <FocusRing />}
      </FieldFace>
      <FieldNote id={`${id}-note`} error={error} />
    </View>
  );
}

/** It lies over the whole field, with its text where the value of other fields stands. */
const style: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  padding: '34px 0 8px',
  border: 'none',
  outline: 'none',
  // Safari shows today in an empty field, and greys it by what it takes for the colour behind.
  background: '#fff0',
  color: palette.text,
  font: '16px Mulish',
  accentColor: palette.orange,
};
