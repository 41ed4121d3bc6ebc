import { type ComponentProps, type ReactNode, useRef } from 'react';
import type { TextInput } from 'react-native';
import type { formOf } from '#/core/screen/form';
import { messages } from '#/core/tables/messages';
import { Fields } from '../Fields';
import { InputField, type InputFieldProps } from '../InputField';

interface StreetEntries {
  addressLineOne: string;
  addressLineTwo?: string;
  zipcode: string;
}

interface Props extends Pick<ComponentProps<typeof Fields>, 'pairsFrom'> {
  form: ReturnType<typeof formOf<StreetEntries>>;
  /** Each form takes ZIP codes of its own kind. */
  zipCode: Pick<InputFieldProps, 'maxLength' | 'keyboardType' | 'autoCapitalize'>;
  autoFocus?: boolean;
  /** The fields that follow the ZIP code. */
  children: ReactNode;
}

/** The fields of an address. Its lines stand alone. */
export function StreetFields({ form, zipCode, pairsFrom, autoFocus, children }: Props) {
  const { field } = form;
  const secondLine = useRef<TextInput>(null);
  const lastField = useRef<TextInput>(null);
  const lineTwo = field('addressLineTwo');
  return (
    <>
      <Fields>
        <InputField
          {...field('addressLineOne')}
          placeholder={messages.ADDRESS_LINE_ONE}
          autoComplete="address-line1"
          autoFocus={autoFocus}
          returnKeyType="next"
          onSubmitEditing={() => secondLine.current?.focus()}
        />
        <InputField
          {...lineTwo}
          value={lineTwo.value ?? ''}
          myRef={secondLine}
          placeholder={messages.ADDRESS_LINE_TWO}
          autoComplete="address-line2"
          returnKeyType="next"
          onSubmitEditing={() => lastField.current?.focus()}
        />
      </Fields>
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
