import { useState } from 'react';
import { InputField, type InputFieldProps } from './InputField';
import { readMobileNumber } from './mobileNumber';

interface Props extends Omit<InputFieldProps, 'maxLength' | 'keyboardType'> {
  value: string;
  onChangeText: (digits: string) => void;
  /** The one that stands beside the field, with or without its plus. */
  countryCode?: string | number;
  /** How many digits it takes. */
  maxLength: number;
}

interface Last {
  code: string;
  /** What the form holds meanwhile. */
  value: string;
  text?: string;
  error?: string;
}

/** Takes the digits of a mobile number, however people and browsers write it. */
export function MobileField({
  value,
  error,
  countryCode = '',
  maxLength,
  onChangeText,
  ...input
}: Props) {
  /** The last text that is no number, or none yet. It shows until the form holds another one. */
  const [last, setLast] = useState<Last>();
  const code = String(countryCode).replace('+', '');
  const isLast = last?.value === value && last.code === code;
  const { text: shown = value, error: objection } = isLast ? last : {};

  const onType = (text: string) => {
    const number = readMobileNumber(text, code);
    if (number === undefined && text.length <= shown.length + 1 && !foreign.test(text)) {
      // A letter that was pressed by mistake.
      onChangeText(text);
      return;
    }
    setLast(undefined);
    if (number && number.length > maxLength) setLast({ code, value, error: TOO_LONG });
    else if (number || !text) onChangeText(number ?? '');
    else if (number === '') {
      // The digits are still to come. The form holds none, and has its own word on such a beginning.
      setLast({ code, value: '', text });
      onChangeText('');
      onChangeText(text);
    } else {
      // Typed on without it, the number of another country would seem to be one of this.
      setLast({ code, value: '', text, error: onlyDigits(code) });
      onChangeText('');
    }
  };

  return (
    <InputField
      {...input}
      keyboardType="number-pad"
      value={shown}
      error={objection ?? error}
      onChangeText={onType}
    />
  );
}

/** How a number begins that names its country. */
const foreign = /^[\s(]*[+0][\d\s()/.-]*$/;

const TOO_LONG = 'This is too long for a mobile number';

const onlyDigits = (code: string) =>
  code
    ? `Please enter a +${code} number, without the +${code}`
    : 'Please enter the number without its country code';
