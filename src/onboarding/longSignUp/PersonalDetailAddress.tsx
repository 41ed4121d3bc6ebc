/*
 * Lets a new customer enter the current address, saves it with the service and leads on to the
 * review. On mounting, the form starts from the address that another step returned, or is filled
 * first from a partner's record and then from the service, as long as the customer has changed
 * nothing. State and city hold a name and an id, which are matched whenever a list loads. Both
 * save buttons take the same path through the check and the request, and differ in the rules and
 * in what follows.
 */
import { Component } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask, tryAsk } from '#/core/screen/ask';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { appConstants } from '#/core/tables/appConstants';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { RequireSignUp, type SignUpStepProps } from '#/onboarding/RequireSignUp';
import { customerOf } from '#/onboarding/registration';
import { SignUpStep, StepHeading } from '#/onboarding/SignUpStep';
import { getRecipientState } from '#/recipients/recipientRequests';
import { type Place, PlaceField } from '#/ui/address/PlaceField';
import { getUSCity, getUSState } from '#/ui/address/placeRequests';
import { StreetFields } from '#/ui/address/StreetFields';
import { BackKey } from '#/ui/BackKey';
import { SelectField } from '#/ui/SelectField';
import { StepButtons } from '#/ui/StepButtons';
import { isSmall } from '#/ui/styles/responsive';
import {
  addressErrors,
  addressRules,
  countryOf,
  isSameAddress,
  noAddress,
  usa,
  type AddressEntries,
  type Country,
} from './addressForm';
import { type CurrentAddress, getCurrentAddress, setCurrentAddress } from './addressRequests';

type PageProps = AppScreenProps<'PersonalDetailAddress'> & ScreenWrapperProps;
/**
 * `RequireSignUp` adds the sign-up, and a `makeAPICall` that carries the sign-up's token.
 */
type Props = PageProps & SignUpStepProps;

interface State {
  form: Form<AddressEntries>;
  /**
   * The country shown. `showCountry` changes it without touching `statesOf`, which changes only
   * when the customer selects a country.
   */
  country: Country;
  /** The id of the country whose states are offered. */
  statesOf: string;
}

/** Asks for the current address in the long sign-up. */
class PersonalDetailAddress extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * Only declares the type of what React provides; a normal field would be initialised over it
   * during construction.
   */
  declare context: AppContextValue;

  override state: State = {
    form: newForm(this.props.params.personalAddress ?? noAddress),
    country: usa,
    statesOf: usa.id,
  };

  /**
   * Read by the form's check below, so `save` has to set it before calling `check`. It isn't in
   * the state because nothing rendered depends on it.
   */
  isForLater = false;
  form = bindForm(this, addressRules, (form) => addressErrors(form, this.isForLater));
  /**
   * Both buttons save through this one instance, so they share its guard.
   */
  once = oneAtATime();
  /** The address with which the fields were filled in. */
  known = noAddress;
  /**
   * The states loaded last, kept so that `fill` can find the id for a state it knows only by name.
   */
  states: Place[] = [];

  override componentDidMount() {
    void this.loadData();
  }

  /**
   * Reads the state anew each time, so code that runs after an `await` sees what the customer has
   * typed meanwhile.
   */
  get entries() {
    return this.state.form.values;
  }

  /** Fills in an address that a partner or the service knows, unless a later step returned one. */
  async loadData() {
    const { custId, resCountryId } = customerOf(this.props.signUp);
    // Comes before the check for a returned address, because `country` in the state starts as the
    // USA in that case too.
    this.showCountry(resCountryId);
    if (this.props.params.personalAddress) return;
    const partner = await getPrefData(StorageKey.SSO_REG_DATA);
    if (partner) {
      // The partner's record names three fields differently, so they are mapped after the spread
      // to what `fill` reads.
      this.fill({
        ...partner,
        zip: partner.zipcode,
        country: partner.countryofresidance,
        countryid: partner.countryres,
      });
    }
    // Asked last, so the service's address replaces the partner's. If the request fails or is
    // refused, the fields stay as they are.
    const address = await tryAsk(this.props.makeAPICall, getCurrentAddress(custId));
    if (address && isSuccess(address.status)) this.fill(address);
  }

  /** Replaces the whole address, but only while the customer has typed nothing. */
  fill(told: CurrentAddress) {
    // Compares the form with what was last filled in. If the partner gave "12 Main St" and the
    // customer has made it "14 Main St", the service's later answer is dropped as a whole.
    if (!isSameAddress(this.entries, this.known)) return;
    // Null and undefined become an empty text, while a number is kept as its digits: 30301 becomes
    // "30301".
    const text = (value: unknown) => (value == null ? '' : String(value));
    const state = text(told.state);
    this.known = {
      addressLineOne: text(told.address1),
      addressLineTwo: text(told.address2),
      zipcode: text(told.zip),
      city: text(told.city),
      state,
      stateId: this.states.find(({ name }) => name === state)?.id,
      country: text(told.country),
    };
    // The form gets the very values that `known` holds, so the next `fill` can tell whether the
    // customer has changed them.
    this.form.set(this.known);
    // Runs after the form is set, since it replaces the country's text with the code of a country
    // found by its id. Without a match the text stays.
    this.showCountry(told.countryid);
  }

  showCountry(id?: ServiceId | null) {
    const country = countryOf(id);
    // An id without a matching country leaves both the shown country and the form unchanged.
    if (!country) return;
    this.setState({ country });
    this.form.set({ country: country.code });
  }

  /**
   * Changing `statesOf` gives the state field another country to list; the state and city already
   * entered are kept.
   */
  onSelectCountry = (country: Country) => {
    this.form.set({ country: country.name });
    this.setState({ statesOf: country.id });
  };

  /**
   * Without a term this lists the states of the selected country, with one it searches the US
   * states. An empty text counts as a term, since only undefined asks for the list.
   */
  findStates = (searchTerm?: string) =>
    searchTerm === undefined ? getRecipientState(this.state.statesOf) : getUSState({ searchTerm });

  findCities = (searchTerm?: string) => {
    const { stateId } = this.entries;
    // There is no city list without a state, so no request is made. A typed term is still
    // searched, with null in place of the state's id.
    if (searchTerm === undefined && stateId === undefined) return undefined;
    return getUSCity({ stateId: stateId === undefined ? null : Number(stateId), searchTerm });
  };

  /** A name that wasn't chosen from the list still counts if the list contains it. */
  onLoadStates = (states: Place[]) => {
    // The list and the address may arrive in either order. If the list is first, `fill` looks up
    // the id in it; if the address is first, the lines below add the id. Names must match exactly,
    // so "texas" doesn't find "Texas".
    this.states = states;
    const known = states.find(({ name }) => name === this.entries.state);
    if (known) this.form.set({ stateId: known.id });
  };

  /**
   * Adds the id to a city that was typed or filled in by name. Without a match the form is left as
   * it is.
   */
  onLoadCities = (cities: Place[]) => {
    const known = cities.find(({ name }) => name === this.entries.city);
    if (known) this.form.set({ cityId: known.id });
  };

  save = (isForLater: boolean) =>
    this.once(async () => {
      this.isForLater = isForLater;
      // A form with errors ends the save here, before any request.
      if (!this.form.check()) return;
      try {
        await this.send();
      } catch (failure) {
        // Catches both a failed request and the `Refusal` thrown by `send`; the customer stays on
        // this step with the entries intact.
        showFailure(this.context, failure);
        return;
      }
      const message = 'You have successfully saved your registration details';
      this.context.ShowToast({ message });
      // Saving for later shows the same message but stays on this page.
      if (isForLater) return;
      const { navigation, params } = this.props;
      navigation.navigate('PersonalDetailReview', {
        personalDetails: params.personalDetails,
        personalAddress: this.entries,
      });
    });

  /**
   * Returns normally only if the service accepted the address, so `save` can report success right
   * after it. A second line that is undefined is sent as null, but an empty one is sent as empty
   * text.
   */
  async send() {
    const { custId, accountType } = customerOf(this.props.signUp);
    const { addressLineOne, addressLineTwo, city, state, zipcode } = this.entries;
    const request = setCurrentAddress({
      custId,
      address1: addressLineOne,
      address2: addressLineTwo ?? null,
      city,
      state,
      userType: accountType,
      zip: zipcode,
    });
    const { status, message } = await ask(this.props.makeAPICall, request);
    if (!isSuccess(status)) throw new Refusal(message);
  }

  /**
   * Hands over the entries unchecked and unsaved, so that they can come back as `personalAddress`.
   * The details travel as `personalDetail` here, but as `personalDetails` to the review.
   */
  goBack = () => {
    const { navigation, params } = this.props;
    navigation.navigate('PersonalDetail', {
      personalDetail: params.personalDetails,
      personalAddress: this.entries,
    });
  };

  override render() {
    return (
      <SignUpStep {...this.props}>
        <BackKey onPress={this.goBack} />
        <StepHeading glyph="location">{messages.MY_CURRENT_ADDRESS}</StepHeading>
        {this.renderFields()}
        <StepButtons
          isStacked={isSmall(this.props.measure)}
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

  /**
   * Draws the country, state and city inside the street fields. Choosing a state clears the city
   * and its id, because the cities are looked up within the state's id; choosing a city changes
   * nothing else.
   */
  renderFields() {
    const { country, statesOf } = this.state;
    const { field, set } = this.form;
    const [state, city] = [field('state'), field('city')];
    const list = {
      makeAPICall: this.props.makeAPICall,
      searchLength: appConstants.SEARCH_FREQUENCY,
    };
    return (
      <StreetFields
        form={this.form}
        zipCode={{ maxLength: 5, keyboardType: 'number-pad' }}
        pairsFrom={1024}
        autoFocus
      >
        <SelectField
          label={messages.COUNTRY}
          value={country.name}
          choices={[country]}
          renderChoice={({ name }) => name}
          onSelect={this.onSelectCountry}
        />
        <PlaceField
          {...list}
          kind="state"
          placeholder={messages.STATE}
          value={state.value}
          error={state.error}
          find={this.findStates}
          within={statesOf}
          onLoad={this.onLoadStates}
          onType={state.onChangeText}
          onSelect={({ id, name }) =>
            set({ state: name, stateId: id, city: '', cityId: undefined })
          }
        />
        <PlaceField
          {...list}
          kind="city"
          placeholder={messages.CITY}
          value={city.value}
          error={city.error}
          find={this.findCities}
          within={this.entries.stateId}
          onLoad={this.onLoadCities}
          onType={city.onChangeText}
          onSelect={({ id, name }) => set({ city: name, cityId: id })}
        />
      </StreetFields>
    );
  }
}

/**
 * The step is spread after the page's props, so its `makeAPICall` replaces the page's own. Without
 * `needsPassword`, a sign-up restored after a reload is enough to open this page.
 */
const PersonalDetailAddressPage = (props: PageProps) => (
  <RequireSignUp {...props}>
    {(step) => <PersonalDetailAddress {...props} {...step} />}
  </RequireSignUp>
);

/**
 * Wraps the page from outside, because `RequireSignUp` already needs the `makeAPICall` among the
 * wrapper's props.
 */
export default hocComponentFetcherWithLoader()(PersonalDetailAddressPage);
