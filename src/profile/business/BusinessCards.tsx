/*
 * Keeps three copies of the editable values: `values` is what the cards show and a save sends,
 * `before` is what an address card returns to on "Cancel", and `saved` is what the bank is known
 * to have. `edited` names the one card that shows fields. Edits flow into `values` at once, a
 * successful save copies them to `saved`, and a profile fetched again comes in through
 * `componentDidUpdate`.
 */
import { Component, createRef } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import { RequestFailure } from '#/core/screen/ask';
import { sendChange } from '#/core/screen/changes';
import { errorToast, Refusal, showFailure } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { MarketingChoice } from '../MarketingChoice';
import { buttonIds, CardButtons, ProfileCard } from '../ProfileCard';
import { PROFILE_NOT_SAVED } from '../profileRequests';
import { AddressEditor } from './AddressEditor';
import { addressErrors } from './addressRules';
import { type BusinessDetails, type Editable, editableOf } from './businessDetails';
import { AddressFacts, BusinessFacts, PersonFacts } from './BusinessFacts';
import { saveBusinessDetails } from './businessRequests';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  customer: Customer;
  details: BusinessDetails;
  /** Fetches the profile again. */
  reload: () => void;
}

/**
 * A card goes by the key of its value in `Editable`, so that `values[edited]` is the value of the
 * card being edited.
 */
type Card = keyof Editable;

interface State {
  values: Editable;
  /** The card being edited, and the values from before the edit. */
  edited?: Card;
  /**
   * The address cards go back to this on "Cancel", but the marketing card goes back to `saved`.
   */
  before: Editable;
  /** The values that the bank has. */
  saved: Editable;
  /**
   * The titles of the collapsed cards. All cards start open, as the list starts empty.
   */
  closedPanels: readonly string[];
}

/** The profile of a business in five cards, three of which can be edited, one at a time. */
export class BusinessCards extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  /**
   * Has to stand above `state`, as fields are initialized in order. The three copies can start as
   * the same object because updates replace them and don't modify them.
   */
  loaded = editableOf(this.props.details);
  override state: State = {
    values: this.loaded,
    before: this.loaded,
    saved: this.loaded,
    closedPanels: [],
  };
  once = oneAtATime();
  /** Shared by both addresses, as only one is edited at a time. */
  editor = createRef<AddressEditor>();

  override componentDidUpdate({ details }: Props) {
    // Updates of the own state end here. Without this check, the `setState` below would trigger
    // itself without end.
    if (details === this.props.details) return;
    // Example: while the person's address is being edited, a reload replaces an unsaved business
    // address with the bank's, but leaves the person's as typed. "Cancel" then returns to the
    // newly loaded address.
    const saved = editableOf(this.props.details);
    // Keeps the values of the card being edited.
    this.setState(({ values, edited }) => ({
      saved,
      values: edited ? { ...saved, [edited]: values[edited] } : saved,
      before: saved,
    }));
  }

  /**
   * Merges into the latest values, not those of the last render, so that several changes in a row
   * don't undo each other.
   */
  change = (change: Partial<Editable>) =>
    this.setState(({ values }) => ({ values: { ...values, ...change } }));

  /** Unsaved changes in the card edited before are kept, and sent with the next save. */
  edit = (edited: Card) => this.setState(({ values }) => ({ edited, before: values }));

  /**
   * Puts one card's value back and closes the card. Unsaved changes in the other cards stay in
   * `values`.
   */
  leave = (change: Partial<Editable>) => {
    this.change(change);
    this.setState({ edited: undefined });
  };

  save = () =>
    this.once(async () => {
      // Takes the props and values as they are at the start, so that `saved` later gets exactly
      // what was sent, even if a field changes during the request.
      const { makeAPICall, customer, details, reload } = this.props;
      const { values } = this.state;
      // A response with a failing status is thrown as a `Refusal`, so that it is shown in the same
      // way as a request that fails. In both cases `edited` stays set, and the customer can try
      // again from the open card.
      try {
        const wish = await saveBusinessDetails(customer, details, values);
        const { status } = await sendChange(makeAPICall, wish);
        if (!isSuccess(status)) throw new Refusal('Something went wrong');
        this.setState({ values, saved: values, edited: undefined });
        this.context.ShowToast({ message: messages.PROFILE_INFO_SUCCESS_MSG });
      } catch (failure) {
        showFailure(this.context, failure, PROFILE_NOT_SAVED);
        // Without a response, the bank may have saved the profile anyway.
        if (failure instanceof RequestFailure) reload();
      }
    });

  /**
   * The ref is empty unless an address is being edited, and then there is nothing to check or
   * save. The toast shows the first error in the order in which `addressErrors` lists the fields.
   * It is worked out from the form again, as `state` was read before the check ran.
   */
  saveAddress = () => {
    const { form, state } = this.editor.current ?? {};
    if (!form || !state) return undefined;
    if (form.check()) return this.save();
    // The field with the error may be out of view, far above the button.
    const objection = Object.values(addressErrors(state.form)).find(Boolean);
    this.context.ShowToast(errorToast(objection));
    return undefined;
  };

  /**
   * The title is also the key by which a card is remembered as closed, so two cards with the same
   * title would open and close together.
   */
  panel = (title: string) => ({
    title,
    isOpen: !this.state.closedPanels.includes(title),
    onToggle: (isOpen: boolean) =>
      this.setState(({ closedPanels }) => ({
        closedPanels: isOpen
          ? closedPanels.filter((closed) => closed !== title)
          : [...closedPanels, title],
      })),
  });

  override render() {
    return (
      <>
        <ProfileCard {...this.panel('About the Business')} icon="office">
          <BusinessFacts details={this.props.details} />
        </ProfileCard>
        <ProfileCard {...this.panel('Address of the Business')} icon="location">
          {this.renderAddress('business')}
        </ProfileCard>
        <ProfileCard {...this.panel('About the Authorized Person')} icon="user">
          <PersonFacts details={this.props.details} />
        </ProfileCard>
        <ProfileCard {...this.panel('Current Address of the Authorized Person')} icon="home">
          {this.renderAddress('person')}
        </ProfileCard>
        <ProfileCard {...this.panel('Marketing Communication')} icon="speaker">
          {this.renderMarketing()}
        </ProfileCard>
      </>
    );
  }

  /**
   * While editing, `values` and the fields can differ: with a postcode cut to "60", the fields
   * keep the "60", but `values` goes back to the saved address. If the customer then opens another
   * card, this one shows the saved address again. A complete edit stays in `values` and is shown
   * as edited.
   */
  renderAddress(card: 'business' | 'person') {
    const { makeAPICall, customer } = this.props;
    const { values, before, saved, edited } = this.state;
    const isEditing = edited === card;
    return (
      <>
        {isEditing ? (
          <AddressEditor
            ref={this.editor}
            address={before[card]}
            countryId={customer.resCountryId}
            makeAPICall={makeAPICall}
            // While the fields hold no complete address, a save sends the one that the bank has.
            onChange={(address = saved[card]) => this.change({ [card]: address })}
          />
        ) : (
          <AddressFacts address={values[card]} countryId={customer.resCountryId} />
        )}
        <CardButtons
          isRowOnTablets
          isEditing={isEditing}
          ids={addressIds[card]}
          onEdit={() => this.edit(card)}
          onCancel={() => this.leave({ [card]: before[card] })}
          onSave={this.saveAddress}
        />
      </>
    );
  }

  /**
   * "Cancel" goes back to the bank's answer, so it also drops a choice that was left unsaved when
   * another card was opened. There is no form to check here, so "Save" calls `save` directly.
   */
  renderMarketing() {
    const { values, saved, edited } = this.state;
    const isEditing = edited === 'wantsNews';
    return (
      <>
        <MarketingChoice
          wantsNews={values.wantsNews}
          isEditing={isEditing}
          onChange={(wantsNews) => this.change({ wantsNews })}
        />
        <CardButtons
          isRowOnTablets
          isEditing={isEditing}
          ids={marketingIds}
          onEdit={() => this.edit('wantsNews')}
          onCancel={() => this.leave({ wantsNews: saved.wantsNews })}
          onSave={this.save}
        />
      </>
    );
  }
}

/**
 * Used by the person's address card too, for "Cancel" and "Save": both of its ids begin with
 * `my_profile_business_marketing`. They don't appear twice on the page, as one card is edited at a
 * time.
 */
const marketingIds = buttonIds('business_marketing');
const addressIds = {
  business: { ...buttonIds('business_auth_address'), edit: 'my_profile_business_address_edit' },
  person: { ...marketingIds, edit: 'my_profile_business_auth_address_edit' },
};
