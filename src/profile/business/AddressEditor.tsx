/*
 * Holds the address being edited in a form of its own and reports it to the parent after each
 * change of that form. Typed text goes through the form's rules, while places picked from a list
 * go through `chooseState` and `chooseCity`, which mark them as chosen. The id of the state links
 * the two lists, as the full list of cities can be requested only once that id is known. The
 * parent reaches the form through a ref to check it before saving.
 */
import { Component } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { errorToast } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import type { ServiceId } from '#/core/store/deviceStore';
import { appConstants } from '#/core/tables/appConstants';
import { messages } from '#/core/tables/messages';
import { type Place, PlaceField } from '#/ui/address/PlaceField';
import { getUSCity, getUSState } from '#/ui/address/placeRequests';
import { StreetLines } from '#/ui/address/StreetLines';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { ResidenceField } from '../ResidenceField';
import { addressErrors, addressRules, chooseCity, chooseState, isComplete } from './addressRules';
import type { Address } from './businessDetails';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  address: Address;
  /** The country of residence. */
  countryId?: ServiceId;
  /** Called on every change, without an address while the fields can't be saved. */
  onChange: (address?: Address) => void;
}

interface State {
  form: Form<Address>;
  /** The state last found in the list or chosen from it. */
  stateId?: ServiceId;
}

/** Edits an address; the state and the city are chosen from the bank's lists. */
export class AddressEditor extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  /**
   * The address is read once, when the editor is created. A later `address` prop doesn't replace
   * what is in the fields.
   */
  override state: State = { form: newForm(this.props.address) };
  form = bindForm(this, addressRules, addressErrors);

  override componentDidUpdate(_props: Props, { form: earlier }: State) {
    const { form } = this.state;
    // Form objects are compared by identity. `onChange` makes the parent render this editor again,
    // so reporting without this check would go round in an endless loop. A change of `stateId`
    // alone isn't reported either.
    if (form !== earlier) this.props.onChange(isComplete(form) ? form.values : undefined);
  }

  /**
   * A saved address has the name of its state but not the id, so the id is looked up here by the
   * exact name once the list has arrived. If the name isn't listed, the id stays as it was.
   */
  onLoadStates = (states: Place[]) => {
    const known = states.find(({ name }) => name === this.state.form.values.state);
    if (known) this.setState({ stateId: known.id });
  };

  /**
   * Typed text no longer stands for the state chosen before, so its id is dropped, and with it the
   * list of cities. That holds even if the text spells a listed name in full.
   */
  onTypeState = (text: string) => {
    this.form.field('state').onChangeText(text);
    this.setState({ stateId: undefined });
  };

  /**
   * The name and the id are set in one update, so that the city field is never rendered with the
   * id of a different state.
   */
  onSelectState = ({ id: stateId, name }: Place) =>
    this.setState(({ form }) => ({ form: chooseState(form, name), stateId }));

  onSelectCity = ({ name }: Place) =>
    this.setState(({ form }) => ({ form: chooseCity(form, name) }));

  /**
   * Called with a search term for a search, and without one for the whole list of a state. A
   * search also works without a state: `Number(undefined)` is NaN, which `||` turns into null. The
   * whole list needs the state, so there is no request without it.
   */
  findCities = (searchTerm?: string) => {
    const { stateId } = this.state;
    if (searchTerm !== undefined)
      return getUSCity({ stateId: Number(stateId) || null, searchTerm });
    return stateId === undefined ? undefined : getUSCity({ stateId });
  };

  /**
   * The city field calls this for whatever it fails to load, the state field just for its full
   * list, so a failed search for a state shows no toast from here.
   */
  tellLost = (places: 'state' | 'city') =>
    this.context.ShowToast(errorToast(`Not able to load ${places} details`));

  override render() {
    const { makeAPICall, countryId } = this.props;
    const { field } = this.form;
    const list = {
      makeAPICall,
      searchLength: appConstants.SEARCH_FREQUENCY,
    };
    return (
      <>
        <StreetLines lineOne={field('addressLineOne')} lineTwo={field('addressLineTwo')} />
        <Fields pairsFrom={768}>
          <InputField
            {...field('zipcode')}
            placeholder={messages.ZIPCODE}
            autoComplete="postal-code"
            autoCapitalize="characters"
            returnKeyType="done"
          />
          <PlaceField
            {...list}
            {...field('city')}
            kind="city"
            placeholder={messages.CITY}
            find={this.findCities}
            within={this.state.stateId}
            emptyText={this.state.stateId ? undefined : 'Please choose the state first.'}
            onLost={() => this.tellLost('city')}
            onType={field('city').onChangeText}
            onSelect={this.onSelectCity}
          />
          <PlaceField
            {...list}
            {...field('state')}
            kind="state"
            placeholder="State"
            find={(searchTerm) => getUSState({ searchTerm })}
            onLoad={this.onLoadStates}
            onLost={(wish) => wish === 'list' && this.tellLost('state')}
            onType={this.onTypeState}
            onSelect={this.onSelectState}
          />
          <ResidenceField countryId={countryId} />
        </Fields>
      </>
    );
  }
}
