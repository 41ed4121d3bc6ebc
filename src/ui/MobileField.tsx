import { useEffect, useEffectEvent, useState } from 'react';
import { isShortened } from '#/core/screen/lostLetters';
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
  // It shows until the form holds another number, and never again.
  if (draft && draft.value !== value) setDraft(undefined);
  const { text: shown = value, objection } = draft ?? {};

  const onType = (text: string) => {
    const number = readMobileNumber(text, code);
    const isSlip = text !== shown && text.replace(noPartOfNumbers, '') === shown;
    // The form has its own word on a letter that was pressed by mistake.
    if (isSlip) return onChangeText(text);
    // Whoever takes the first digits out may write others there: a zero behind them stays in sight.
    const isCut = text.startsWith('0') && isShortened(shown, text);
    setDraft(number && isCut ? { value: number, text } : undefined);
    if (number && number.length > maxLength) setDraft({ value, objection: tooLong });
    else if (number || !text) onChangeText(number ?? '');
    else {
      // Typed on without it, the number of another country would seem to be one of this.
      setDraft({ value: '', text, objection: number === undefined ? onlyDigits : undefined });
      onChangeText('');
      // The digits are still to come. The form has its own word on such a beginning.
      if (number === '') onChangeText(text);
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
