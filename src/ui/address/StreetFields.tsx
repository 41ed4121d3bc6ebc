import { useRef } from 'react';
import type { TextInput } from 'react-native';
import type { formOf } from '#/core/screen/form';
import { messages } from '#/core/tables/messages';
import { InputField, type InputFieldProps } from '../InputField';
import { formStyles } from '../styles/formStyles';

interface StreetEntries {
  addressLineOne: string;
  addressLineTwo?: string;
  zipcode: string;
}

interface Props extends Pick<InputFieldProps, 'autoFocus' | 'style'> {
  form: ReturnType<typeof formOf<StreetEntries>>;
  /** Each form takes ZIP codes of its own kind. */
  zipCode: Pick<InputFieldProps, 'maxLength' | 'keyboardType' | 'autoCapitalize'>;
}

/** The first fields of an address, up to the ZIP code. */
export function StreetFields({
  form: { field },
  zipCode,
  autoFocus,
  style = formStyles.field,
}: Props) {
  const secondLine = useRef<TextInput>(null);
  const lastField = useRef<TextInput>(null);
  const lineTwo = field('addressLineTwo');
  return (
    <>
      <InputField
        {...field('addressLineOne')}
        placeholder={messages.ADDRESS_LINE_ONE}
        autoFocus={autoFocus}
        returnKeyType="next"
        onSubmitEditing={() => secondLine.current?.focus()}
        style={style}
      />
      <InputField
        {...lineTwo}
        value={lineTwo.value ?? ''}
        myRef={secondLine}
        placeholder={messages.ADDRESS_LINE_TWO}
        returnKeyType="next"
        onSubmitEditing={() => lastField.current?.focus()}
        style={style}
      />
      <InputField
        {...field('zipcode')}
        {...zipCode}
        myRef={lastField}
        placeholder={messages.ZIPCODE}
        style={style}
      />
    </>
  );
}
