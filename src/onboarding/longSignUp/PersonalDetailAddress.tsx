import { Component } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask, askOrNothing } from '#/core/screen/ask';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, formOf, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { SignUpStep, StepHeading } from '#/onboarding/SignUpStep';
import { type CityEntry, getUSCity } from '#/profile/profileRequests';
import { getRecipientState, type StateEntry } from '#/recipients/recipientRequests';
import { StepButtons } from '#/ui/StepButtons';
import { isNarrow } from '#/ui/styles/responsive';
import { AddressFields } from './AddressFields';
import {
  addressErrors,
  addressRules,
  countryOf,
  isName,
  noAddress,
  usa,
  type AddressEntries,
  type Country,
} from './addressForm';
import { getCurrentAddress, searchStates, setCurrentAddress } from './addressRequests';
import './longSignUp';

type Props = AppScreenProps<'PersonalDetailAddress'> & ScreenWrapperProps;

interface State {
  form: Form<AddressEntries>;
  country: Country;
  states: StateEntry[];
  cities: CityEntry[];
}

/** From so many letters on the service searches a list. */
const SEARCH_LENGTH = 2;

/** Takes the current address of whoever signs up in three steps. */
class PersonalDetailAddress extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    form: newForm(this.props.params.personalAddress ?? noAddress),
    country: usa,
    states: [],
    cities: [],
  };

  isForLater = false;
  form = formOf(this, addressRules, (form) => addressErrors(form, this.isForLater));
  stateLists = new LatestRequest(this.props.makeAPICall);
  cityLists = new LatestRequest(this.props.makeAPICall);
  once = oneAtATime();
  /** What the lists offer before anything is searched. */
  allStates: StateEntry[] = [];
  allCities: CityEntry[] = [];

  override componentDidMount() {
    void this.loadData();
  }

  async loadData() {
    const { personalAddress } = this.props.params;
    const { custId, resCountryId } = await readCustomer();
    const partner = personalAddress ? undefined : await getPrefData(StorageKey.SSO_REG_DATA);
    if (partner) {
      const { zipcode: zip, countryofresidance: country } = partner;
      this.fill({ ...partner, zip, country });
    }
    this.showCountry(partner ? partner.countryres : resCountryId);
    const states = await this.loadStates(usa.id, true);
    if (!states) return;
    this.allStates = states;
    if (!personalAddress) await this.loadAddress(custId);
    else if (personalAddress.stateId) await this.loadCities(personalAddress.stateId, true);
  }

  fill(told: {
    [Name in 'address1' | 'address2' | 'zip' | 'city' | 'state' | 'country']?: unknown;
  }) {
    const text = (value: unknown) => (value == null ? '' : String(value));
    this.form.set({
      addressLineOne: text(told.address1),
      addressLineTwo: text(told.address2),
      zipcode: text(told.zip),
      city: text(told.city),
      state: text(told.state),
      country: text(told.country),
    });
  }

  showCountry(id?: ServiceId | null) {
    const country = countryOf(id);
    if (!country) return;
    this.setState({ country });
    this.form.set({ country: country.code });
  }

  async loadAddress(custId?: ServiceId) {
    const address = await askOrNothing(this.props.makeAPICall, getCurrentAddress(custId));
    if (!address || !isSuccess(address.status)) return;
    this.fill(address);
    this.showCountry(address.countryid);
    const stateId = this.allStates.find(({ STATEDESC }) => STATEDESC === address.state);
    if (!stateId) return;
    this.form.set({ stateId });
    await this.loadCities(stateId, true);
    const cityId = this.allCities.findLast(({ CITYDESC }) => CITYDESC === address.city);
    if (cityId) this.form.set({ cityId });
  }

  async loadStates(countryId: ServiceId, isSilent = false) {
    const request = getRecipientState(countryId);
    const reply = await this.stateLists.ask(request, { isSilent }).catch(() => undefined);
    if (!reply) return undefined;
    const states = isSuccess(reply.status) ? rowsOf(reply.result, ['STATEDESC']) : [];
    this.setState({ states });
    return states;
  }

  async loadCities({ STATEID }: StateEntry, isSilent = false) {
    const request = getUSCity({ stateId: Number(STATEID) });
    const reply = await this.cityLists.ask(request, { isSilent }).catch(() => undefined);
    if (!reply) return;
    this.allCities = isSuccess(reply.status) ? rowsOf(reply.result, ['CITYDESC']) : [];
    this.setState({ cities: this.allCities });
  }

  onChangeState = async (text: string) => {
    this.form.field('state').onChangeText(text);
    if (!isName(text)) return;
    this.allCities = [];
    this.stateLists.overtake();
    this.setState({ cities: [], states: this.allStates });
    if (text.length < SEARCH_LENGTH) return;
    const search = this.stateLists.ask(searchStates(text), { isSilent: true });
    const reply = await search.catch(() => undefined);
    if (isSuccess(reply?.status)) this.setState({ states: rowsOf(reply?.result, ['STATEDESC']) });
  };

  onSelectState = (stateId: StateEntry) => {
    this.form.set({ state: stateId.STATEDESC, stateId, city: '', cityId: undefined });
    this.setState({ states: this.allStates });
    void this.loadCities(stateId);
  };

  onChangeCity = async (text: string) => {
    this.form.field('city').onChangeText(text);
    if (!isName(text)) return;
    this.cityLists.overtake();
    this.setState({ cities: this.allCities });
    if (text.length < SEARCH_LENGTH) return;
    const { stateId } = this.state.form.values;
    const request = getUSCity({
      stateId: stateId ? Number(stateId.STATEID) : null,
      searchTerm: text,
    });
    const reply = await this.cityLists.ask(request, { isSilent: true }).catch(() => undefined);
    if (reply)
      this.setState({ cities: isSuccess(reply.status) ? rowsOf(reply.result, ['CITYDESC']) : [] });
  };

  onSelectCity = (cityId: CityEntry) => {
    this.form.set({ city: cityId.CITYDESC, cityId });
    this.setState({ cities: this.allCities });
  };

  onSelectCountry = (country: Country) => {
    this.form.set({ country: country.name });
    void this.loadStates(country.id);
  };

  save = (isForLater: boolean) =>
    this.once(async () => {
      this.isForLater = isForLater;
      if (!this.form.check()) return;
      try {
        await this.send();
      } catch (failure) {
        showFailure(this.context, failure);
        return;
      }
      const message = 'You have successfully saved your registration details';
      this.context.ShowToast({ message });
      const { navigation, params } = this.props;
      const { personalDetails } = params;
      const personalAddress = this.state.form.values;
      if (!isForLater)
        navigation.navigate('PersonalDetailReview', { personalAddress, personalDetails });
    });

  async send() {
    const { custId, accountType } = await readCustomer();
    const { addressLineOne, addressLineTwo, city, state, zipcode } = this.state.form.values;
    const request = setCurrentAddress({
      custId,
      address1: addressLineOne,
      address2: addressLineTwo,
      city,
      state,
      userType: accountType,
      zip: zipcode,
    });
    const { status, message } = await ask(this.props.makeAPICall, request);
    if (!isSuccess(status)) throw new Refusal(message);
  }

  goBack = () => {
    const { navigation, params } = this.props;
    navigation.navigate('PersonalDetail', { personalDetail: params.personalDetails });
  };

  override render() {
    return (
      <SignUpStep {...this.props}>
        <StepHeading glyph="location">{messages.MY_CURRENT_ADDRESS}</StepHeading>
        <AddressFields
          {...this.state}
          form={this.form}
          onChangeState={this.onChangeState}
          onSelectState={this.onSelectState}
          onChangeCity={this.onChangeCity}
          onSelectCity={this.onSelectCity}
          onSelectCountry={this.onSelectCountry}
        />
        <StepButtons
          isStacked={isNarrow(this.props.measure)}
          back={{
            label: messages.BACK,
            nativeID: 'signup_individaul_address_back',
            onPress: this.goBack,
          }}
          later={{
            label: messages.SAVE_FOR_LATER,
            nativeID: 'signup_individaul_address_save_for_later',
            onPress: () => this.save(true),
          }}
          next={{
            label: messages.REVIEW,
            nativeID: 'signup_individaul_address_next',
            onPress: () => this.save(false),
          }}
        />
      </SignUpStep>
    );
  }
}

export default hocComponentFetcherWithLoader()(PersonalDetailAddress);
