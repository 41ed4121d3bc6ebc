import { useEffect, useEffectEvent, useState } from 'react';
import { isShortened } from '#/core/screen/rejectedCharacters';
import { InputField, type InputFieldProps } from './InputField';
import { readMobileNumber } from './mobileNumber';

interface Props extends Omit<InputFieldProps, 'maxLength' | 'keyboardType'> {
  value: string;
  onChangeText: (digits: string) => void;
  /** The one shown beside the field, with or without its plus. */
  countryCode?: string | number;
  /** The maximum number of digits. */
  maxLength: number;
}

/** What the field shows in place of the form's value. */
interface Draft {
  /** The form's value at that time. */
  value: string;
  text?: string;
  objection?: (countryCode: string) => string;
}

/** Accepts a mobile number however people and browsers write it, and reports its digits. */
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
  // The draft is dropped for good once the form has another number.
  if (draft && draft.value !== value) setDraft(undefined);
  const { text: shown = value, objection } = draft ?? {};

  const onType = (text: string) => {
    const number = readMobileNumber(text, code);
    const isSlip = text !== shown && text.replace(noPartOfNumbers, '') === shown;
    // The form has its own error for a letter typed by mistake.
    if (isSlip) return onChangeText(text);
    // Customers who delete the first digits may want to replace them, so a zero that comes to the
    // front stays visible.
    const isCut = text.startsWith('0') && isShortened(shown, text);
    setDraft(number && isCut ? { value: number, text } : undefined);
    if (number && number.length > maxLength) setDraft({ value, objection: tooLong });
    else if (number || !text) onChangeText(number ?? '');
    else {
      // Keep the text: if it were dropped, the rest of a foreign number would pass for one of this
      // country.
      setDraft({ value: '', text, objection: number === undefined ? onlyDigits : undefined });
      onChangeText('');
      // Only a prefix so far, for which the form has its own error.
      if (number === '') onChangeText(text);
    }
  };

  // The right country is often chosen only after its number was entered.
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

const tooLong = () => 'This mobile number is too long';

const onlyDigits = (countryCode: string) =>
  countryCode
    ? `Please enter a +${countryCode} number, using digits only`
    : 'Please enter digits only, without the country code';
