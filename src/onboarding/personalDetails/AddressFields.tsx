import { View } from 'react-native';
import { messages } from '#/core/tables/messages';
import type { MakeAPICall } from '#/core/transport/request';
import { CitizenshipField } from '#/ui/address/CitizenshipField';
import { StreetFields } from '#/ui/address/StreetFields';
import { InputField } from '#/ui/InputField';
import { formStyles } from '#/ui/styles/formStyles';
import type { PersonalForm } from './personalForm';

interface Props {
  form: PersonalForm;
  makeAPICall: MakeAPICall;
}

/** Where the customer lives, and the citizenship. */
export function AddressFields({ form, makeAPICall }: Props) {
  const { field, set } = form;
  const citizenship = field('Citizenship');
  return (
    <View style={formStyles.fields}>
      <StreetFields form={form} zipCode={{ maxLength: 7, autoCapitalize: 'characters' }} />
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
