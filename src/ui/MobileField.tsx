import { useEffect, useEffectEvent, useState } from 'react';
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

/** What shows while it is no number. */
interface Draft {
  /** What the form holds meanwhile. */
  value: string;
  text?: string;
  /** What is wrong with it. */
  objection?: (countryCode: string) => string;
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
  const [draft, setDraft] = useState<Draft>();
  const code = String(countryCode).replace('+', '');
  // It shows until the form holds another number.
  const { text: shown = value, objection } = draft?.value === value ? draft : {};

  const onType = (text: string) => {
    const number = readMobileNumber(text, code);
    const isSlip = text !== shown && text.replace(noPartOfNumbers, '') === shown;
    // The form has its own word on a letter that was pressed by mistake.
    if (isSlip) return onChangeText(text);
    setDraft(undefined);
    if (number && number.length > maxLength) setDraft({ value, objection: tooLong });
    else if (number || !text) onChangeText(number ?? '');
    else if (number === '') {
      // The digits are still to come. The form holds none, and has its own word on such a beginning.
      setDraft({ value: '', text });
      onChangeText('');
      onChangeText(text);
    } else {
      // Typed on without it, the number of another country would seem to be one of this.
      setDraft({ value: '', text, objection: onlyDigits });
      onChangeText('');
    }
  };

  // The right country is often chosen when its number is there.
  const readAgain = useEffectEvent(() => {
    const number = shown !== value && readMobileNumber(shown, code);
    if (number && number.length <= maxLength) onChangeText(number);
  });
  useEffect(() => readAgain(), [code]);

  return (
    <InputField
      {...input}
      keyboardType="number-pad"
      value={shown}
      error={objection?.(code) ?? error}
      onChangeText={onType}
    />
  );
}

const noPartOfNumbers = /[^\d\s()/.+-]/g;

const tooLong = () => 'This is too long for a mobile number';

const onlyDigits = (countryCode: string) =>
  countryCode
    ? `Please enter only the digits of a +${countryCode} number`
    : 'Please enter only the digits of the number, without its country code';
