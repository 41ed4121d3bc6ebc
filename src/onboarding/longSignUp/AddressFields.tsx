/*
 * Renders the fields of an address for a parent that owns the form, the country and the lookups.
 * Typed text goes to the form through `field`, while a choice from a list writes a name together
 * with its id through `set`. The city list depends on the chosen state's id, and the state list on
 * `statesOf`. Loaded lists are handed back to the parent, which can match typed names against
 * them.
 */
import { type ComponentProps, useRef } from 'react';
import { type TextInput, View } from 'react-native';
import type { formOf } from '#/core/screen/form';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { appConstants } from '#/core/tables/appConstants';
import { messages } from '#/core/tables/messages';
import { type Place, PlaceField } from '#/profile/PlaceField';
import { InputField } from '#/ui/InputField';
import { SelectField } from '#/ui/SelectField';
import { formStyles } from '#/ui/styles/formStyles';
import type { AddressEntries, Country } from './addressForm';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  /**
   * The bound form, of which only `field` and `set` are used here; checking and sending stay with
   * the parent.
   */
  form: ReturnType<typeof formOf<AddressEntries>>;
  /**
   * The country shown, which is also the only choice in its list. It is separate from `statesOf`,
   * so showing a country doesn't by itself change the states on offer.
   */
  country: Country;
  /** The country whose states are offered. */
  statesOf: string;
  findStates: Find;
  findCities: Find;
  onLoadStates: (states: Place[]) => void;
  onLoadCities: (cities: Place[]) => void;
  onSelectCountry: (country: Country) => void;
}

/**
 * Taken from the props of `PlaceField`, so the lookups of the parent can't drift from what that
 * field accepts.
 */
type Find = ComponentProps<typeof PlaceField>['find'];

/** The fields of an address whose state and city are chosen from lists of the service. */
export function AddressFields({ form: { field, set }, country, makeAPICall, ...lists }: Props) {
  // The two refs let the keyboard's "next" key move from the first line to the second and on to
  // the zip code, where the chain ends.
  const secondLine = useRef<TextInput>(null);
  const zipCode = useRef<TextInput>(null);
  // Shared by the state and city fields, so both search with the same settings.
  const list = {
    makeAPICall,
    searchLength: appConstants.SEARCH_FREQUENCY,
    style: formStyles.field,
  };
  // Choosing a state empties the city and its id, since they belonged to the state before;
  // choosing a city leaves the state alone. The second address line may be undefined in the form,
  // so it is shown as an empty text.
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
        onSelect={lists.onSelectCountry}
        style={formStyles.field}
      />
      <PlaceField
        {...list}
        placeholder={messages.STATE}
        value={field('state').value}
        error={field('state').error}
        find={lists.findStates}
        within={lists.statesOf}
        onLoad={lists.onLoadStates}
        onType={field('state').onChangeText}
        onSelect={({ id: stateId, name: state }) =>
          set({ state, stateId, city: '', cityId: undefined })
        }
      />
      <PlaceField
        {...list}
        placeholder={messages.CITY}
        value={field('city').value}
        error={field('city').error}
        find={lists.findCities}
        within={field('stateId').value}
        onLoad={lists.onLoadCities}
        onType={field('city').onChangeText}
        onSelect={({ id: cityId, name: city }) => set({ city, cityId })}
      />
    </View>
  );
}
