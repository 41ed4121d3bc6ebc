/*
 * Shows two address inputs and links them by a ref. The props set here follow the spread, so a
 * caller cannot replace line one's Enter handling, while line two keeps the caller's own.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { messages } from '#/core/tables/messages';
import { Fields } from '../Fields';
import { InputField, type InputFieldProps } from '../InputField';

interface Props {
  lineOne: InputFieldProps;
  lineTwo: InputFieldProps;
}

/** The two lines of an address. Enter moves from the first to the second. */
export function StreetLines({ lineOne, lineTwo }: Props) {
  // Empty until the second input is mounted, hence the optional call.
  const secondLine = useRef<TextInput>(null);
  return (
    <Fields>
      <InputField
        {...lineOne}
        placeholder={messages.ADDRESS_LINE_ONE}
        autoComplete="address-line1"
        returnKeyType="next"
        onSubmitEditing={() => secondLine.current?.focus()}
      />
      <InputField
        {...lineTwo}
        myRef={secondLine}
        placeholder={messages.ADDRESS_LINE_TWO}
        autoComplete="address-line2"
      />
    </Fields>
  );
}
