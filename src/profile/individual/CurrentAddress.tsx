/*
 * Shows the customer's address and citizenship as facts, or as fields while editing. The values
 * and errors belong to the form that the parent passes in. Each way to save from here goes through
 * `saveChosen`, which holds the save back while the citizenship has an error and hands the group
 * of fields to the parent instead. The country of residence comes from `countryId` and not from
 * the form.
 */
import { use, useRef } from 'react';
import { View } from 'react-native';
import { AppContext } from '#/core/AppContext';
import { errorToast } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import type { ServiceId } from '#/core/store/deviceStore';
import { residenceOf } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { CitizenshipField } from '#/ui/address/CitizenshipField';
import { CityField } from '#/ui/address/CityField';
import { StreetLines } from '#/ui/address/StreetLines';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { Fact, Facts } from '../Facts';
import { buttonIds, CardButtons, type Editing } from '../ProfileCard';
import { ResidenceField } from '../ResidenceField';
import { cityError } from './profileFormRules';
import type { ProfileForm, ProfileValues } from './profileValues';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'>, Editing {
  values: ProfileValues;
  form: ProfileForm;
  /** The country of residence. */
  countryId?: ServiceId;
  /** Called with the fields if the citizenship, which is at their top, has an error. */
  onObjection: (fields: View | null) => void;
}

/** The customer's address and citizenship. */
export function CurrentAddress(props: Props) {
  const { form, isEditing, onSave, onObjection } = props;
  // Attached only while the fields are drawn, so it is null when the card shows facts. This is why
  // `onObjection` has to accept null.
  const fields = useRef<View>(null);
  // Replaces `onSave` both for the button and for the return key of the zip code. In both places
  // it is passed after `{...props}`, since the spread would otherwise put the unchecked `onSave`
  // back.
  const saveChosen = () => {
    // A citizenship that was typed but not chosen from the list has an error.
    if (!form.field('citizenship').error) return onSave();
    onObjection(fields.current);
  };
  return (
    <>
      {isEditing ? (
        <View ref={fields}>
          <AddressFields {...props} onSave={saveChosen} />
        </View>
      ) : (
        <Address {...props} />
      )}
      <CardButtons
        {...props}
        onSave={saveChosen}
        ids={{ ...buttonIds('address'), edit: 'my_profile_contact_edit' }}
      />
    </>
  );
}

/**
 * An unknown country leaves its row without a value or flag, whereas an empty second address line
 * drops its row altogether.
 */
function Address({ values, countryId }: Props) {
  const residence = residenceOf(countryId);
  return (
    <Facts>
      <Fact label={messages.COUNTRY} value={residence?.value} flag={residence?.image_source} />
      <Fact label={messages.CITIZENSHIP} value={values.citizenship} />
      <Fact isWide label={messages.ADDRESS_LINE_ONE} value={values.addressLineOne} />
      {values.addressLineTwo !== '' && (
        <Fact isWide label={messages.ADDRESS_LINE_TWO} value={values.addressLineTwo} />
      )}
      <Fact label={messages.CITY} value={values.city} />
      <Fact label={messages.ZIPCODE} value={values.zipCode} />
    </Facts>
  );
}

/**
 * Choosing a citizenship sets the name and the id together, so the two match. For the city, an
 * error computed from the current values wins over the one stored for the field, which is used
 * only if `cityError` gives null or undefined.
 */
function AddressFields({ values, form, countryId, onSave, makeAPICall }: Props) {
  const { ShowToast } = use(AppContext);
  const { field, set } = form;
  return (
    <>
      <Fields pairsFrom={768}>
        <ResidenceField countryId={countryId} />
        <CitizenshipField
          value={values.citizenship}
          error={field('citizenship').error}
          onType={field('citizenship').onChangeText}
          onSelect={({ id, name }) => set({ citizenship: name, citizenshipId: id })}
          onLost={(wish) => {
            // Only a lost "list" is reported to the customer; the other kinds are passed over
            // silently.
            if (wish === 'list') ShowToast(errorToast('Not able to load state details'));
          }}
          makeAPICall={makeAPICall}
        />
      </Fields>
      <StreetLines lineOne={field('addressLineOne')} lineTwo={field('addressLineTwo')} />
      <Fields pairsFrom={768}>
        <CityField {...field('city')} error={cityError(values) ?? field('city').error} />
        <InputField
          {...field('zipCode')}
          placeholder={messages.ZIPCODE}
          autoComplete="postal-code"
          autoCapitalize="characters"
          returnKeyType="done"
          onSubmitEditing={onSave}
        />
      </Fields>
    </>
  );
}
