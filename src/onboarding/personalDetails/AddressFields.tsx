import { useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import type { MakeAPICall } from '#/core/transport/request';
import { CitizenshipField } from '#/profile/CitizenshipField';
import { InputField } from '#/ui/InputField';
import { formStyles } from '#/ui/styles/formStyles';
import type { PersonalForm } from './personalForm';

interface Props {
  form: PersonalForm;
  makeAPICall: MakeAPICall;
}

/** Where the customer lives, and the citizenship. */
export function AddressFields({ form, makeAPICall }: Props) {
  const secondLine = useRef<TextInput>(null);
  const zipCode = useRef<TextInput>(null);
  const { field, set } = form;
  const lineTwo = field('addressLineTwo');
  const citizenship = field('Citizenship');
  return (
    <View style={formStyles.fields}>
      <InputField
        {...field('addressLineOne')}
        placeholder={messages.ADDRESS_LINE_ONE}
        returnKeyType="next"
        onSubmitEditing={() => secondLine.current?.focus()}
        style={formStyles.field}
      />
      <InputField
        {...lineTwo}
        value={lineTwo.value ?? ''}
        myRef={secondLine}
        placeholder={messages.ADDRESS_LINE_TWO}
        returnKeyType="next"
        onSubmitEditing={() => zipCode.current?.focus()}
        style={formStyles.field}
      />
      <InputField
        {...field('zipcode')}
        myRef={zipCode}
        placeholder={messages.ZIPCODE}
        maxLength={7}
        autoCapitalize="characters"
        style={formStyles.field}
      />
      <InputField
        {...field('city')}
        placeholder={messages.CITY}
        maxLength={50}
        style={formStyles.field}
      />
      <InputField
        value={field('country').value}
        placeholder={messages.COUNTRY}
        editable={false}
        style={formStyles.field}
      />
      <CitizenshipField
        makeAPICall={makeAPICall}
        value={citizenship.value}
        error={citizenship.error}
        onType={citizenship.onChangeText}
        onSelect={({ id, name }) => set({ Citizenship: name, nationality: id })}
        style={formStyles.field}
      />
    </View>
  );
}
