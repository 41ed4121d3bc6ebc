/*
 * Lays out the address lines, the ZIP code and whatever fields the caller adds, and binds the
 * first three to the caller's form. Enter leads from line one to line two inside StreetLines, and
 * from there to the ZIP code through a ref held here, because the two inputs have different
 * parents.
 */
import { type ComponentProps, type ReactNode, useRef } from 'react';
import type { TextInput } from 'react-native';
import type { bindForm } from '#/core/screen/form';
import { messages } from '#/core/tables/messages';
import { Fields } from '../Fields';
import { InputField, type InputFieldProps } from '../InputField';
import { StreetLines } from './StreetLines';

interface StreetEntries {
  addressLineOne: string;
  addressLineTwo?: string;
  zipcode: string;
}

interface Props extends Pick<ComponentProps<typeof Fields>, 'pairsFrom'> {
  form: ReturnType<typeof bindForm<StreetEntries>>;
  /** Accepted ZIP codes differ between forms. */
  zipCode: Pick<InputFieldProps, 'maxLength' | 'keyboardType' | 'autoCapitalize'>;
  autoFocus?: boolean;
  /** The fields that follow the ZIP code. */
  children: ReactNode;
}

/** The fields of an address. The address lines are never paired. */
export function StreetFields({ form, zipCode, pairsFrom, autoFocus, children }: Props) {
  const { field } = form;
  // Belongs to the ZIP code input, the target of Enter in line two, and not to the children after
  // it.
  const lastField = useRef<TextInput>(null);
  // This entry is optional in the form, so its value is replaced by an empty string below when it
  // is undefined.
  const lineTwo = field('addressLineTwo');
  return (
    <>
      <StreetLines
        lineOne={{ ...field('addressLineOne'), autoFocus }}
        lineTwo={{
          ...lineTwo,
          value: lineTwo.value ?? '',
          returnKeyType: 'next',
          onSubmitEditing: () => lastField.current?.focus(),
        }}
      />
      <Fields pairsFrom={pairsFrom}>
        <InputField
          {...field('zipcode')}
          {...zipCode}
          myRef={lastField}
          placeholder={messages.ZIPCODE}
          autoComplete="postal-code"
        />
        {children}
      </Fields>
    </>
  );
}
