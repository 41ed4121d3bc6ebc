/*
 * Gathers the details of a business and passes them to the address step in the route parameters,
 * not in the app context. The incoming `data` fills the form only if `from` names a page that
 * comes after the details were entered. `businessRules` judges the typing, and `businessErrors`
 * decides whether the user may go on. `showRecpAddress` then lays the form's values over the
 * incoming data, so fields this page doesn't know travel along.
 */
import { Component, createRef } from 'react';
import { FormStep } from '#/chrome/FormStep';
import { StyleSheet, type TextInput, View } from 'react-native';
import recipientInfo from '#/assets/images/recipientInfo.png';
import type { AppScreenProps } from '#/core/navigation/types';
import { type Form, bindForm, newForm, type Rules } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import {
  validateAreaCode,
  validateEmailId,
  validateEntityName,
  validateIECode,
  validateMobileNumber,
  validatePhoneNumber,
} from '#/recipients/recipientValidators';
import { ExplainedField } from '#/ui/ExplainedField';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { MobileField } from '#/ui/MobileField';
import { SelectField } from '#/ui/SelectField';
import { type BusinessDetails, type DialCodeOption, filledOf } from './wizardRecipient';
import { businessErrors } from './wizardRules';

type Props = AppScreenProps<'RecipientInfoBusiness'> & ScreenWrapperProps;

const india: DialCodeOption = { value: '+91', key: '0' };
const dialCodes: DialCodeOption[] = [india, { value: '+1', key: '1' }];

/**
 * Also the template for `filledOf`, which copies only the names found here. A field added to the
 * form needs an entry here, or it won't be filled in when the user comes back.
 */
const noBusiness: BusinessDetails = {
  entityName: '',
  areaCodeValue: '',
  phoneNumber: '',
  countryCode: india,
  mobileNumber: '',
  emailId: '',
  ieCode: '',
};

/**
 * The country code has no rule, because it is picked from a list and set directly.
 */
const businessRules: Rules<BusinessDetails> = {
  entityName: validateEntityName,
  areaCodeValue: validateAreaCode,
  phoneNumber: validatePhoneNumber,
  // The dial code is taken from the form's current values, so a number typed after switching to +1
  // is judged by that code.
  mobileNumber: (text, { values }) => validateMobileNumber(text, values.countryCode.value),
  emailId: validateEmailId,
  ieCode: validateIECode,
};

/** Clears what only a person has. */
const noPerson = { firstName: undefined, lastName: undefined };
/**
 * The keys are spelled out with undefined on purpose: spread over older data, they overwrite its
 * address, while leaving a key out would let the old value through.
 */
const noAddress = {
  addressLineOne: undefined,
  addressLineTwo: undefined,
  pinCode: undefined,
  cityName: undefined,
  stateName: undefined,
  countryName: undefined,
};

/** Coming from these pages, the recipient has all the details entered before. */
const filledFrom = ['receipt', 'bankDetailsBus', 'recpAddress'];

class RecipientInfoBusiness extends Component<Props, { form: Form<BusinessDetails> }> {
  /**
   * The getters can be used here because the constructor of `Component` sets the props before the
   * fields are initialized. With `from` as "receipt" the form starts with the values in `data`;
   * with a page outside the list it starts empty, even if `data` has values.
   */
  override state = {
    form: newForm(this.isFilled ? filledOf(noBusiness, this.data) : noBusiness),
  };
  form = bindForm(this, businessRules, ({ values }) => businessErrors(values));
  areaCode = createRef<TextInput>();
  landline = createRef<TextInput>();
  mobile = createRef<TextInput>();
  email = createRef<TextInput>();
  ieCode = createRef<TextInput>();

  /** Empty if the page was opened by its address. */
  get data() {
    return this.props.params.data ?? {};
  }

  /**
   * A missing `from` matches none of the pages, so the form starts empty.
   */
  get isFilled() {
    return filledFrom.includes(this.props.params.from ?? '');
  }

  /**
   * Nothing is passed on until the form's check succeeds. The handler serves both the button and
   * the submit key of the last field.
   */
  showRecpAddress = () => {
    if (!this.form.check()) return;
    // Later spreads win, so the order matters: old data first, then what must be cleared, then the
    // values just entered. For a filled form `!this.isFilled` is false, and spreading false adds
    // no keys, so the old address stays. Data with the first name "Old" and a city, coming from
    // "recpAddress", leaves without the name but with the city.
    const data = {
      ...this.data,
      ...noPerson,
      ...(!this.isFilled && noAddress),
      ...this.state.form.values,
    };
    // Set only if the address in `data` was kept; for a new recipient it has just been cleared.
    const from = this.isFilled ? 'recpInfoBus' : undefined;
    this.props.navigation.navigate('RecipientAddress', { data, from });
  };

  /**
   * Goes back with the data as it arrived, without what was typed on this page.
   */
  onCancel = () =>
    this.props.navigation.navigate('RecipientBankDetails', {
      data: this.data,
      from: 'recpInfoBusiness',
    });

  override render() {
    const { field, set } = this.form;
    // A missing bank shows the field too. While it is hidden its ref stays null, so submitting the
    // email moves the focus nowhere, thanks to the `?.` there.
    const hasIeCode = this.data.recpBank !== 'QUORLAN';
    return (
      <FormStep
        {...this.props}
        title={messages.ADD_RECIPIENT}
        heading={messages.RECP_INFO}
        picture={recipientInfo}
        back={{
          label: messages.BACK,
          nativeID: 'recipient_business_info_back',
          onPress: this.onCancel,
        }}
        next={{
          label: 'Recipient Address >',
          nativeID: 'recipient_business_info_next',
          onPress: this.showRecpAddress,
        }}
      >
        <Fields pairsFrom={1024}>
          <ExplainedField
            {...field('entityName')}
            placeholder={messages.ENTITY_NAME}
            maxLength={100}
            autoFocus
            returnKeyType="next"
            onSubmitEditing={() => this.areaCode.current?.focus()}
            tip={messages.ENTITY_NAME_INFOTIP}
          />
          <View style={styles.pair}>
            <InputField
              {...field('areaCodeValue')}
              myRef={this.areaCode}
              placeholder={messages.AREA_CODE}
              maxLength={6}
              keyboardType="number-pad"
              onSubmitEditing={() => this.landline.current?.focus()}
              style={styles.code}
            />
            <InputField
              {...field('phoneNumber')}
              myRef={this.landline}
              placeholder={messages.PHONE_LANDLINE}
              maxLength={8}
              keyboardType="number-pad"
              onSubmitEditing={() => this.mobile.current?.focus()}
              style={styles.fill}
            />
          </View>
          <View style={styles.pair}>
            <SelectField
              label={messages.COUNTRY_CODE}
              value={field('countryCode').value.value}
              choices={dialCodes}
              renderChoice={({ value }) => value}
              onSelect={(countryCode) => set({ countryCode })}
              style={styles.code}
            />
            <MobileField
              {...field('mobileNumber')}
              countryCode={field('countryCode').value.value}
              myRef={this.mobile}
              placeholder={messages.MOBILE_NUMBER}
              maxLength={10}
              onSubmitEditing={() => this.email.current?.focus()}
              style={styles.fill}
            />
          </View>
          <InputField
            {...field('emailId')}
            myRef={this.email}
            placeholder={messages.EMAIL_ID}
            keyboardType="email-address"
            autoCapitalize="none"
            returnKeyType="next"
            onSubmitEditing={() => this.ieCode.current?.focus()}
          />
          {hasIeCode && (
            <ExplainedField
              {...field('ieCode')}
              myRef={this.ieCode}
              placeholder={messages.IE_CODE}
              maxLength={10}
              onSubmitEditing={this.showRecpAddress}
              tip={messages.IE_CODE_INFOTIP}
            />
          )}
        </Fields>
      </FormStep>
    );
  }
}

/**
 * A pair needs 100 + 16 + 170 = 286 units to stay on one row, and spare width is shared 3 to 1. In
 * a row of 326 units the 40 left over give the number 30, making 200, and the code 10, making 110.
 */
const styles = StyleSheet.create({
  // Wraps on the narrowest phones, where the number's label doesn't fit next to the code.
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  fill: { flexGrow: 3, flexBasis: 170 },
  code: { flexGrow: 1, flexBasis: 100 },
});

export default hocComponentFetcherWithLoader()(RecipientInfoBusiness);
