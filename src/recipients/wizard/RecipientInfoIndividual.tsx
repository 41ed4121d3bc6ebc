/*
 * Asks for a person's name, city and email, and keeps them in the app context for the summary. On
 * mounting the form is filled from the context; `personRules` then judges the typing and
 * `personErrors` the whole form. The next button writes the entries back in any case, but opens
 * the summary only if the check succeeds.
 */
import { Component, createRef } from 'react';
import { type TextInput } from 'react-native';
import recipientInfo from '#/assets/images/recipientInfo.png';
import { FormStep } from '#/chrome/FormStep';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import {
  validateCityName,
  validateEmailId,
  validateFirstName,
  validateLastName,
} from '#/recipients/recipientValidators';
import { ExplainedField } from '#/ui/ExplainedField';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { filledOf } from './wizardRecipient';
import { personErrors, type PersonEntries } from './wizardRules';

type Props = AppScreenProps<'RecipientInfoIndividual'> & ScreenWrapperProps;

/**
 * Used both for the read-only field and for the saved value, so what is shown and what is stored
 * can't differ.
 */
const COUNTRY = 'India';
/**
 * Also names the fields that `filledOf` may take from the context, which holds the bank details as
 * well.
 */
const noPerson: PersonEntries = { firstName: '', lastName: '', cityName: '', emailId: '' };
const personRules = {
  firstName: validateFirstName,
  lastName: validateLastName,
  cityName: validateCityName,
  emailId: validateEmailId,
};

class RecipientInfoIndividual extends Component<Props, { form: Form<PersonEntries> }> {
  static override contextType = AppContext;
  /**
   * Only a type, so that no field initializer can overwrite the context set by React.
   */
  declare context: AppContextValue;

  override state = { form: newForm(noPerson) };
  form = bindForm(this, personRules, ({ values }) => personErrors(values));
  lastName = createRef<TextInput>();
  city = createRef<TextInput>();
  email = createRef<TextInput>();

  /**
   * Values that are missing or empty in the context leave the empty text in place, so the inputs
   * get strings and not undefined.
   */
  override componentDidMount() {
    this.form.set(filledOf(noPerson, this.context));
  }

  /**
   * The entries are saved between the check and the decision to go on. Returning early on a failed
   * check would lose them: "Nisha Rani" is refused as a first name, yet it is still there on the
   * next visit.
   */
  showRecpAddress = () => {
    const isComplete = this.form.check();
    this.context.setContext({ ...this.state.form.values, countryname: COUNTRY });
    if (isComplete) this.props.navigation.navigate('AddRecipientDetails');
  };

  /**
   * The submit key leads from first name to last name, city and email, and there it does the same
   * as the button. The country is left out of this chain, since it can't be edited.
   */
  override render() {
    const { field } = this.form;
    return (
      <FormStep
        {...this.props}
        title={messages.ADD_RECIPIENT}
        heading={messages.RECP_INFO}
        picture={recipientInfo}
        back={{
          label: messages.BACK,
          nativeID: 'recipient_personal_details_back',
          // Going back saves nothing: entries typed since the last press of the next button don't
          // reach the context.
          onPress: () => this.props.navigation.navigate('RecipientBankDetails'),
        }}
        next={{
          label: 'Review >',
          nativeID: 'recipient_personal_details_next',
          onPress: this.showRecpAddress,
        }}
      >
        <Fields pairsFrom={768}>
          <ExplainedField
            {...field('firstName')}
            placeholder={messages.FIRST_NAME}
            maxLength={20}
            autoFocus
            returnKeyType="next"
            onSubmitEditing={() => this.lastName.current?.focus()}
            tip={messages.BENE_FIRST_NAME_TOOLTIP}
          />
          <InputField
            {...field('lastName')}
            myRef={this.lastName}
            placeholder={messages.LAST_NAME}
            maxLength={20}
            returnKeyType="next"
            onSubmitEditing={() => this.city.current?.focus()}
          />
          <InputField value={COUNTRY} placeholder={messages.COUNTRY} editable={false} />
          <InputField
            {...field('cityName')}
            myRef={this.city}
            placeholder={messages.CITY}
            maxLength={36}
            returnKeyType="next"
            onSubmitEditing={() => this.email.current?.focus()}
          />
          <InputField
            {...field('emailId')}
            myRef={this.email}
            placeholder={messages.EMAIL_ID}
            maxLength={50}
            keyboardType="email-address"
            autoCapitalize="none"
            onSubmitEditing={this.showRecpAddress}
          />
        </Fields>
      </FormStep>
    );
  }
}

export default hocComponentFetcherWithLoader()(RecipientInfoIndividual);
