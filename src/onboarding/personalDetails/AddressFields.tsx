/*
 * Renders the address part of the form from the shared form binding. Typed text passes through the
 * handlers that `field` supplies, whereas a choice from the citizenship list is written with
 * `set`. The country is read-only here, so the page has to fill it in.
 */
import { messages } from '#/core/tables/messages';
import type { MakeAPICall } from '#/core/transport/request';
import { CitizenshipField } from '#/ui/address/CitizenshipField';
import { CityField } from '#/ui/address/CityField';
import { StreetFields } from '#/ui/address/StreetFields';
import { InputField } from '#/ui/InputField';
import type { PersonalForm } from './personalForm';

interface Props {
  form: PersonalForm;
  makeAPICall: MakeAPICall;
}

/** Asks for the customer's address and citizenship. */
export function AddressFields({ form, makeAPICall }: Props) {
  const { field, set } = form;
  // A choice stores the name and its id together; typing another letter afterwards makes the entry
  // an error again.
  const citizenship = field('Citizenship');
  return (
    <StreetFields form={form} zipCode={{ autoCapitalize: 'characters' }} pairsFrom={640}>
      <CityField {...field('city')} />
      <InputField value={field('country').value} placeholder={messages.COUNTRY} editable={false} />
      <CitizenshipField
        makeAPICall={makeAPICall}
        value={citizenship.value}
        error={citizenship.error}
        onType={citizenship.onChangeText}
        onSelect={({ id, name }) => set({ Citizenship: name, nationality: id })}
      />
    </StreetFields>
  );
}
