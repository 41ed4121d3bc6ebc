import { useRef } from 'react';
import { type TextInput, View } from 'react-native';
import type { formOf } from '#/core/screen/form';
import { messages } from '#/core/tables/messages';
import type { CityEntry } from '#/profile/profileRequests';
import type { StateEntry } from '#/recipients/recipientRequests';
import { InputField } from '#/ui/InputField';
import { SearchSelectField } from '#/ui/SearchSelectField';
import { SelectField } from '#/ui/SelectField';
import { formStyles } from '#/ui/styles/formStyles';
import type { AddressEntries, Country } from './addressForm';

interface Props {
  form: ReturnType<typeof formOf<AddressEntries>>;
  country: Country;
  states: StateEntry[];
  cities: CityEntry[];
  onChangeState: (text: string) => void;
  onSelectState: (state: StateEntry) => void;
  onChangeCity: (text: string) => void;
  onSelectCity: (city: CityEntry) => void;
  onSelectCountry: (country: Country) => void;
}

/** The fields of an address whose state and city are chosen from lists of the service. */
export function AddressFields({ form: { field }, country, states, cities, ...on }: Props) {
  const secondLine = useRef<TextInput>(null);
  const zipCode = useRef<TextInput>(null);
  return (
    <View style={formStyles.fields}>
      <InputField
        {...field('addressLineOne')}
        placeholder={messages.ADDRESS_LINE_ONE}
        autoFocus
        returnKeyType="next"
        onSubmitEditing={() => secondLine.current?.focus()}
        style={formStyles.field}
      />
      <InputField
        {...field('addressLineTwo')}
        value={field('addressLineTwo').value ?? ''}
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
        maxLength={5}
        keyboardType="number-pad"
        style={formStyles.field}
      />
      <SelectField
        label={messages.COUNTRY}
        value={country.name}
        choices={[country]}
        renderChoice={({ name }) => name}
        onSelect={on.onSelectCountry}
        style={formStyles.field}
      />
      <SearchSelectField
        {...field('state')}
        onChangeText={on.onChangeState}
        placeholder={messages.STATE}
        maxLength={50}
        choices={states}
        renderChoice={({ STATEDESC }) => STATEDESC}
        onSelect={on.onSelectState}
        style={formStyles.field}
      />
      <SearchSelectField
        {...field('city')}
        onChangeText={on.onChangeCity}
        placeholder={messages.CITY}
        maxLength={50}
        choices={cities}
        renderChoice={({ CITYDESC }) => CITYDESC}
        onSelect={on.onSelectCity}
        style={formStyles.field}
      />
    </View>
  );
}
