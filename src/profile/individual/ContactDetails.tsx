/*
 * Shows the customer's phone number and email address, either as plain facts or as fields,
 * depending on `isEditing`. The entries live in the form that the parent passes in, so nothing is
 * kept here when the card switches between the two. The buttons below are the same component in
 * both modes.
 */
import { Platform } from 'react-native';
import type { ServiceId } from '#/core/store/deviceStore';
import { countryCodeArray, countryIds } from '#/core/tables/countries';
import { messages } from '#/core/tables/messages';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { MobileField } from '#/ui/MobileField';
import { SelectField } from '#/ui/SelectField';
import { Fact, Facts } from '../Facts';
import { buttonIds, CardButtons, type Editing } from '../ProfileCard';
import type { ProfileForm, ProfileValues } from './profileValues';

interface Props extends Editing {
  values: ProfileValues;
  form: ProfileForm;
  /** The country of residence. */
  countryId?: ServiceId;
}

export const ContactDetails = (props: Props) => (
  <>
    {props.isEditing ? <ContactFields {...props} /> : <Contact {...props} />}
    <CardButtons {...props} isCancelFirst ids={buttonIds('contact')} />
  </>
);

const Contact = ({ values }: Props) => (
  <Facts>
    <Fact label={messages.COUNTRY_CODE} value={values.countryCode} />
    <Fact label={messages.MOBILE} value={values.mobileNumber} />
    <Fact isWide label={messages.EMAIL} value={values.email} />
  </Facts>
);

function ContactFields({ values, form, countryId, onSave }: Props) {
  // A missing country id becomes NaN, which equals nothing, so the shorter limit of 12 applies.
  const isInAustria = Number(countryId) === countryIds.COUNTRY_AUSTRIA;
  // Whichever key is shown, pressing it in either input calls `onSave`.
  const returnKeyType = Platform.OS === 'ios' ? 'done' : 'next';
  // The proof is reset along with the number, so that it can't be carried over to a number that
  // hasn't been verified.
  const chooseCountryCode = (countryCode: string) => {
    // The old number doesn't belong to the new dialling code.
    form.set({ countryCode, mobileNumber: '', isMobileProved: false });
    // Marks the emptied number as missing at once, without waiting for a save.
    form.show({ mobileNumber: messages.ENTER_MOBILE_NO });
  };
  return (
    <Fields pairsFrom={768}>
      <SelectField
        label={messages.COUNTRY_CODE}
        value={values.countryCode}
        choices={countryCodeArray}
        renderChoice={({ value }) => value}
        onSelect={({ value }) => chooseCountryCode(value)}
      />
      <MobileField
        {...form.field('mobileNumber')}
        countryCode={values.countryCode}
        placeholder={messages.MOBILE}
        autoComplete="tel-national"
        maxLength={isInAustria ? 13 : 12}
        returnKeyType={returnKeyType}
        onSubmitEditing={onSave}
      />
      <InputField
        {...form.field('email')}
        placeholder={messages.EMAIL}
        autoComplete="email"
        keyboardType="email-address"
        autoCapitalize="none"
        maxLength={50}
        returnKeyType={returnKeyType}
        onSubmitEditing={onSave}
      />
    </Fields>
  );
}
