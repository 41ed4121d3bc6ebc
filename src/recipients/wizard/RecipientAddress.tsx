/*
 * Asks for an Indian address as one step of the wizard. What earlier steps collected arrives in
 * the route's parameters; the form's values are merged into it for the review page, while going
 * back returns it as it came. The states are loaded on mounting, and `stateList` tells three cases
 * apart: undefined while loading, empty if the list was lost, and filled once it can be used. An
 * empty list is requested again when the customer opens the field.
 */
import { Component, createRef } from 'react';
import { FormStep } from '#/chrome/FormStep';
import { type TextInput } from 'react-native';
import recipientInfo from '#/assets/images/recipientInfo.png';
import type { AppScreenProps } from '#/core/navigation/types';
import { tryAsk } from '#/core/screen/ask';
import { type Form, bindForm, newForm, type Rules } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { appConstants } from '#/core/tables/appConstants';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { getRecipientState, type StateEntry } from '#/recipients/recipientRequests';
import {
  validateAddressOne,
  validateAddressTwo,
  validateCityName,
  validatePinCode,
} from '#/recipients/recipientValidators';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { SelectField } from '#/ui/SelectField';
import { filledOf, type RecipientAddressFields } from './wizardRecipient';
import { addressErrors } from './wizardRules';

type Props = AppScreenProps<'RecipientAddress'> & ScreenWrapperProps;

interface State {
  form: Form<RecipientAddressFields>;
  /** Undefined while loading. */
  stateList?: StateEntry[];
}

/**
 * The country is preset because its field can't be edited.
 */
const noAddress: RecipientAddressFields = {
  addressLineOne: '',
  addressLineTwo: '',
  pinCode: '',
  cityName: '',
  stateName: '',
  countryName: 'India',
  stateId: '',
};

/**
 * The state and the country have no rule here, as neither is typed. Checks on the form as a whole
 * come from `addressErrors`, which is passed to `bindForm`.
 */
const addressRules: Rules<RecipientAddressFields> = {
  addressLineOne: validateAddressOne,
  addressLineTwo: validateAddressTwo,
  pinCode: validatePinCode,
  cityName: validateCityName,
};

/** Coming from these pages, the recipient already has an address. */
const filledFrom = ['receipt', 'recpInfoInd', 'recpInfoBus', 'recpReceipt'];

/** Asks for the recipient's address in India. */
class RecipientAddress extends Component<Props, State> {
  /**
   * Data in the parameters isn't enough to fill the form: `from` must also be one of the listed
   * pages. A missing `from` becomes '', which isn't listed, so the form starts blank. The `data`
   * getter can be used this early because the props are set before the fields are initialised.
   */
  override state: State = {
    form: newForm(
      filledFrom.includes(this.props.params.from ?? '')
        ? filledOf(noAddress, this.data)
        : noAddress,
    ),
  };
  /**
   * Stands after `state`, as fields are initialised in order and the component passed here should
   * already have its form.
   */
  form = bindForm(this, addressRules, ({ values }) => addressErrors(values));
  /**
   * These three references let the submit key move from the first line to the second, then to the
   * pin code and the city. Submitting the city does the same as the review button.
   */
  secondLine = createRef<TextInput>();
  pinCode = createRef<TextInput>();
  city = createRef<TextInput>();

  override componentDidMount() {
    void this.getState();
  }

  /** Empty if the page was opened by its address. */
  get data() {
    // The fallback lets the other methods read and spread the data without testing for it.
    return this.props.params.data ?? {};
  }

  /**
   * The first load isn't silent; the one after a lost list is.
   */
  async getState({ isSilent = false } = {}) {
    const request = getRecipientState(appConstants.INDIA_COUNTRY_ID);
    const answer = await tryAsk(this.props.makeAPICall, request, { isSilent });
    // A reply that failed or never came counts as an empty list, even if it carries rows.
    const rows = isSuccess(answer?.status) ? answer?.result : [];
    // Sets a list in every case, as the field would otherwise go on showing that it is loading.
    this.setState({ stateList: rowsOf(rows, ['STATEDESC']) });
  }

  /** Loads the list again if it was lost. */
  onOpenStates = () => {
    // Goes on only for an empty list. While loading, the length is undefined, which also differs
    // from 0, so opening the field again doesn't start a second request.
    if (this.state.stateList?.length !== 0) return;
    // Shows the field as loading and, until the answer comes, makes further openings return early.
    this.setState({ stateList: undefined });
    void this.getState({ isSilent: true });
  };

  onReview = () => {
    // Nothing is passed on until the whole form is valid.
    if (!this.form.check()) return;
    // The form's values come last, so an edited address replaces one already in the data.
    const data = { ...this.data, ...this.state.form.values };
    this.props.navigation.navigate('AddRecipientDetails', { data });
  };

  onCancel = () => {
    // Anything but 'Business', including a missing value, leads back to the page for individuals.
    const isBusiness = this.data.recpAs === 'Business';
    this.props.navigation.navigate(
      isBusiness ? 'RecipientInfoBusiness' : 'RecipientInfoIndividual',
      { data: this.data, from: 'recpAddress' },
    );
  };

  override render() {
    // `field` supplies the properties of an input by the name of its value, and `set` changes
    // several values at once. Choosing a state uses `set` to store its name and id together, so
    // that the two can't come from different rows. The state and country fields take single
    // properties from `field`, because neither is typed into.
    const { field, set } = this.form;
    return (
      <FormStep
        {...this.props}
        title={messages.ADD_RECIPIENT}
        heading={messages.RECP_ADDRESS}
        picture={recipientInfo}
        back={{
          label: messages.BACK,
          nativeID: 'recipient_address_back',
          onPress: this.onCancel,
        }}
        next={{ label: 'Review >', nativeID: 'recipient_address_next', onPress: this.onReview }}
      >
        <Fields>
          <InputField
            {...field('addressLineOne')}
            placeholder={messages.ADDRESS_LINE1}
            maxLength={100}
            autoFocus
            returnKeyType="next"
            onSubmitEditing={() => this.secondLine.current?.focus()}
          />
          <InputField
            {...field('addressLineTwo')}
            myRef={this.secondLine}
            placeholder={messages.ADDRESS_LINE2}
            maxLength={100}
            returnKeyType="next"
            onSubmitEditing={() => this.pinCode.current?.focus()}
          />
        </Fields>
        <Fields pairsFrom={1024}>
          <InputField
            {...field('pinCode')}
            myRef={this.pinCode}
            placeholder={messages.PIN_CODE}
            maxLength={6}
            keyboardType="number-pad"
            onSubmitEditing={() => this.city.current?.focus()}
          />
          <InputField
            {...field('cityName')}
            myRef={this.city}
            placeholder={messages.CITY}
            maxLength={36}
            onSubmitEditing={this.onReview}
          />
          <SelectField
            label={messages.STATE}
            value={field('stateName').value}
            error={field('stateName').error}
            choices={this.state.stateList ?? []}
            isLoading={!this.state.stateList}
            emptyText="The states could not be loaded."
            onOpen={this.onOpenStates}
            renderChoice={({ STATEDESC }) => STATEDESC}
            onSelect={({ STATEDESC = '', STATEID = '' }) =>
              set({ stateName: STATEDESC, stateId: STATEID })
            }
          />
          <InputField
            value={field('countryName').value}
            placeholder={messages.COUNTRY}
            editable={false}
          />
        </Fields>
      </FormStep>
    );
  }
}

export default hocComponentFetcherWithLoader()(RecipientAddress);
