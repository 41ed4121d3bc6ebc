/*
 * Keeps the values of all cards in one form and sends them to the bank. State holds two sets of
 * values: those in the form, and those last saved, which refill a cancelled card. A save runs from
 * a card's button through `once` to `save`, which checks the form, closes the card and sends the
 * request, then shows the new values or reopens a card. The contact card takes a detour, as a new
 * number must first be proved with a code. A profile that arrives later is merged with the values
 * still being edited.
 */
import { Component } from 'react';
import { Platform, type View } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import type { ScreenNavigation } from '#/core/navigation/types';
import { ask, tryAsk, RequestFailure } from '#/core/screen/ask';
import { sendChange } from '#/core/screen/changes';
import { errorToast, Refusal, showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { isUnidentified, postLoginCalculation } from '#/sendmoney/postLoginCalculation';
import { Fact, Facts } from '../Facts';
import { MarketingChoice } from '../MarketingChoice';
import { ProfileCodeDialog } from '../mobileCode/ProfileCodeDialog';
import { buttonIds, CardButtons, ProfileCard } from '../ProfileCard';
import { ProfileHeading } from '../ProfileHeading';
import { PROFILE_NOT_SAVED, type ProfileDetails } from '../profileRequests';
import { ContactDetails } from './ContactDetails';
import { CurrentAddress } from './CurrentAddress';
import { editCard, leaveCard, saveCard, type Card, type EditedCards } from './editedCards';
import { resendMobileCode, sendMobileCode, verifyMobileCode } from './mobileChange';
import { OccupationNotice } from './OccupationNotice';
import { newMobileError, profileRules, saveObjection, valuesToSave } from './profileFormRules';
import { ProfileInformation } from './ProfileInformation';
import {
  cardValues,
  lacksOccupation,
  mobileOf,
  valuesOf,
  type Mobile,
  type ProfileValues,
} from './profileValues';
import { saveProfile } from './saveRequest';

/**
 * Declaration merging adds the key to the store's types and has no effect at run time.
 */
declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** The outcome of the customer's identity check. */
    ln_status: string;
  }
}

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  customer: Customer;
  /**
   * A new object counts as a fresh load, because updates are detected by identity and not by
   * content.
   */
  profile: ProfileDetails;
  navigation: ScreenNavigation;
  /** Fetches the profile again. */
  reload: () => void;
  /** Called with the part that has an error, if it may be out of view. */
  onObjection: (part: View | null) => void;
}

interface State {
  form: Form<ProfileValues>;
  /** The values that the bank has. */
  saved: ProfileValues;
  /**
   * The one unfolded card, or undefined if all are folded. It is independent of `edited`: a card
   * can be folded while it is being edited.
   */
  openCard?: Card;
  edited: EditedCards;
  /** Whether "Profile Information" was the last card opened for editing, and not cancelled. */
  isPersonEdited: boolean;
  /**
   * Read from the device after mounting. Only if it is true does the account card get its edit
   * action.
   */
  hasFailedCheck: boolean;
  /** The missing occupation has just been saved. */
  isOccupationNew: boolean;
  /** The number that the code was sent to, whatever was typed since. */
  newMobile?: Mobile;
}

/** The service's message for an email address that belongs to another customer. */
const emailTaken = 'This Email ID (UserID) is already registered with us.';

/** An individual's profile in five cards. Each has its own "Save", which sends all of them. */
export class ProfileCards extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    form: newForm(valuesOf(this.props.profile)),
    saved: valuesOf(this.props.profile),
    openCard: 'profile',
    edited: [],
    isPersonEdited: false,
    hasFailedCheck: false,
    isOccupationNew: false,
  };
  /**
   * Changes the form in state through `set` and `show`. The data itself is in `this.state.form`.
   */
  form = bindForm(this, profileRules);
  /** Enter can submit again while a save is pending. */
  once = oneAtATime();
  /**
   * Used for the first sending of a code, so that cancelling the contact card can drop a pending
   * answer. Resending and verifying use plain `ask`.
   */
  codes = new LatestRequest(this.props.makeAPICall);

  override componentDidMount() {
    void this.loadCheck();
    void this.loadIdentity();
  }

  override componentDidUpdate({ profile }: Props) {
    // The state change below leads to another update with the same profile, which ends here
    // instead of looping.
    if (profile === this.props.profile) return;
    const saved = valuesOf(this.props.profile, this.values);
    // If the response to a save was lost, only this reload brings the new number.
    storePrefData(StorageKey.MOBILE_MPIN, saved.mobileNumber);
    // Keeps the values of the cards being edited.
    this.setState(({ form, edited }) => {
      // Starts from the saved values and lays the form's values of each edited card over them.
      // With `edited` as ['profile', 'account'], the parts of those two cards come from the form
      // and the rest from the bank; with no edited card the result is `saved` itself.
      const values = edited.reduce(
        (all, card) => ({ ...all, ...cardValues[card](form.values) }),
        saved,
      );
      // Only the values are replaced, so the rest of the form, such as its errors, stays.
      return { saved, form: { ...form, values } };
    });
  }

  get values() {
    return this.state.form.values;
  }

  async loadCheck() {
    // Any other stored value, or none, counts as no failed check.
    this.setState({ hasFailedCheck: (await getPrefData(StorageKey.LN_STATUS)) === 'FAILURE' });
  }

  /**
   * Loads whether the customer is still to be identified: only then can the address be edited.
   * Usually the home page has done that, but not after a browser reload.
   */
  async loadIdentity() {
    // Undefined means not yet known; both true and false are answers and need no request.
    if (this.context.kycVerified !== undefined) return;
    const { customer, makeAPICall } = this.props;
    const { custId, userId, resCountryCode } = customer;
    const request = postLoginCalculation(custId, userId, resCountryCode);
    const reply = await tryAsk(makeAPICall, request, { isSilent: true });
    // Holds the result of `isUnidentified`, so true means that the customer is still to be
    // identified. Without a reply it stays undefined, and the address can't be edited.
    if (reply) this.context.setContext({ kycVerified: isUnidentified(reply) });
  }

  /**
   * Makes the given values both the form's and the saved ones, with a fresh form and no card in
   * editing.
   */
  showSaved(saved: ProfileValues) {
    this.setState({ form: newForm(saved), saved, edited: [] });
  }

  edit = (card: Card) =>
    this.setState(({ edited }) => ({
      edited: editCard(edited, card),
      isPersonEdited: card === 'profile',
    }));

  cancel = (card: Card) => {
    // Otherwise an answer that comes after the cancelling would still open the code dialog.
    if (card === 'contact') this.codes.discardPending();
    // Puts back this card's part of the values only.
    this.form.set(cardValues[card](this.state.saved));
    this.setState(({ edited, isPersonEdited }) => ({
      edited: leaveCard(edited, card),
      isPersonEdited: isPersonEdited && card !== 'profile',
    }));
  };

  /**
   * Sends the values of all cards, whichever card's button was pressed; `card` decides what closes
   * now and what reopens after a failure.
   */
  save = async (card: Card) => {
    const { customer, profile, makeAPICall, reload } = this.props;
    const { form, saved, isPersonEdited } = this.state;
    // Checked before anything changes, so an objection leaves the card open with what was typed.
    const objection = saveObjection(form, this.context.kycVerified);
    if (objection) {
      this.context.ShowToast(errorToast(objection));
      return;
    }
    const values = valuesToSave(form, saved);
    // Closes the card before the response is there; the catch block opens it again if the save
    // fails.
    this.setState(({ edited }) => ({ edited: saveCard(edited, card) }));
    const request = saveProfile({ customer, profile, values, isPersonEdited });
    // The card to reopen on failure: the saved one, unless the service refuses the email address,
    // which is on the contact card.
    let toMend = card;
    try {
      const { status, message, email } = await sendChange(makeAPICall, request);
      if (!isSuccess(status)) {
        // Both refusals go to the catch block below, which reopens a card and shows the message.
        if (message !== emailTaken) throw new Refusal('something went wrong');
        toMend = 'contact';
        throw new Refusal('Email ID is already registered');
      }
      // The service's spelling of the address wins, in lower case; if it sends none or an empty
      // one, the submitted address stays.
      this.showSaved({ ...values, email: email?.toLowerCase() || values.email });
      // The code for a new MPIN is sent to this number.
      storePrefData(StorageKey.MOBILE_MPIN, values.mobileNumber);
      // `profile` was taken before the save, so it still shows whether the occupation was missing.
      // The comparison with null lets an id of 0 count as an occupation.
      if (lacksOccupation(profile) && values.occupId != null) {
        this.setState({ isOccupationNew: true });
      }
      this.context.ShowToast({ message: messages.PROFILE_INFO_SUCCESS_MSG });
      // Brings a new profile object, which `componentDidUpdate` then merges.
      reload();
    } catch (failure) {
      // Unsaved values must not look like the saved profile.
      this.reopen(toMend);
      showFailure(this.context, failure, PROFILE_NOT_SAVED);
      // Without a response, the bank may have saved the profile anyway.
      if (failure instanceof RequestFailure) reload();
    }
  };

  /**
   * Also unfolds the card, since the customer may have folded it or opened another one in the
   * meantime.
   */
  reopen(card: Card) {
    this.setState(({ edited }) => ({ edited: editCard(edited, card), openCard: card }));
  }

  /** A new mobile number is only saved after the customer has entered its code. */
  async saveContact() {
    // There are three ways on: a proved number is saved at once, a wrong one gets its error shown,
    // and any other is sent a code. In the last case the save only follows from `onMobileProved`.
    const { form } = this.state;
    if (form.errors.email) return;
    const error = newMobileError(form);
    if (form.values.isMobileProved) await this.save('contact');
    else if (error) this.form.show({ mobileNumber: error });
    else await this.sendCode();
  }

  async sendCode() {
    // Taken before the request, so that typing during the wait can't change which number counts as
    // proved.
    const newMobile = mobileOf(this.values);
    try {
      const request = sendMobileCode(this.props.customer, newMobile.mobileNumber);
      const answer = await this.codes.ask(request);
      // A discarded request gives no answer, and then nothing may change.
      if (!answer) return;
      if (isSuccess(answer.status)) {
        // Setting this opens the code dialog.
        this.setState({ newMobile });
        return;
      }
      // A refused number is replaced by the saved one. If the request itself fails, this line
      // isn't reached and the typed number stays.
      this.form.set({ ...mobileOf(this.state.saved), isMobileProved: false });
      throw new Refusal(answer.message);
    } catch (failure) {
      showFailure(this.context, failure);
    }
  }

  /**
   * Puts the number that received the code into the form, in case another was typed meanwhile.
   */
  onMobileProved = () => {
    this.form.set({ ...this.state.newMobile, isMobileProved: true });
    // The save reads the form from state, so it waits until the update has been applied.
    this.setState({ newMobile: undefined }, () => void this.once(() => this.save('contact')));
  };

  /**
   * Without a proved code the saved number returns to the form.
   */
  onCodeClosed = () => {
    this.form.set(mobileOf(this.state.saved));
    this.setState({ newMobile: undefined });
  };

  override render() {
    const { customer, profile, navigation, makeAPICall } = this.props;
    const { newMobile, isOccupationNew } = this.state;
    return (
      <>
        <OccupationNotice
          profile={profile}
          isSaved={isOccupationNew}
          onLeave={() => this.setState({ isOccupationNew: false })}
          navigation={navigation}
        />
        {newMobile && (
          <ProfileCodeDialog
            verify={(code) => ask(makeAPICall, verifyMobileCode(customer, code))}
            resend={() => ask(makeAPICall, resendMobileCode(customer, newMobile.mobileNumber))}
            onVerified={this.onMobileProved}
            onClose={this.onCodeClosed}
          />
        )}
        {/* On phones the code dialog replaces the cards. */}
        {(!newMobile || Platform.OS === 'web') && this.renderCards()}
      </>
    );
  }

  panel = (card: Card) => ({
    isOpen: this.state.openCard === card,
    // Unfolding a card folds the one open before, as there is only one `openCard`.
    onToggle: (isOpen: boolean) => this.setState({ openCard: isOpen ? card : undefined }),
  });

  editing = (card: Card) => ({
    isEditing: this.state.edited.includes(card),
    onEdit: () => this.edit(card),
    onCancel: () => this.cancel(card),
    // All cards share the same `once`, so a second card can't start a save while the first is
    // pending.
    onSave: () => this.once(() => (card === 'contact' ? this.saveContact() : this.save(card))),
  });

  renderCards() {
    const { customer, profile, makeAPICall, onObjection } = this.props;
    const { form, saved, hasFailedCheck } = this.state;
    const { values } = form;
    // `form` is the object with the methods here, not the form in state; the values are passed
    // beside it.
    const shared = { values, form: this.form, makeAPICall, countryId: customer.resCountryId };
    // These three are kept in variables because the address and account cards may have to withhold
    // `onEdit`, and the marketing card needs `isEditing` twice.
    const address = this.editing('address');
    const account = this.editing('account');
    const marketing = this.editing('marketing');
    return (
      <>
        <ProfileHeading>Keep your profile updated</ProfileHeading>
        <ProfileCard {...this.panel('profile')} icon="user" title="Profile Information">
          <ProfileInformation
            {...shared}
            {...this.editing('profile')}
            profile={profile}
            saved={saved}
          />
        </ProfileCard>
        <ProfileCard {...this.panel('address')} icon="home" title={messages.CURRENT_ADDRESS}>
          <CurrentAddress
            {...shared}
            {...address}
            onEdit={this.context.kycVerified ? address.onEdit : undefined}
            onObjection={onObjection}
          />
        </ProfileCard>
        <ProfileCard {...this.panel('contact')} icon="letter" title={messages.CONTACT_DETAILS}>
          <ContactDetails {...shared} {...this.editing('contact')} />
        </ProfileCard>
        <ProfileCard {...this.panel('account')} icon="id-card" title="Account Details">
          <Facts>
            <Fact isWide label={messages.USER_ID_VALUE} value={profile.cid} />
          </Facts>
          <CardButtons
            {...account}
            ids={buttonIds('ssn')}
            onEdit={hasFailedCheck ? account.onEdit : undefined}
          />
        </ProfileCard>
        <ProfileCard {...this.panel('marketing')} icon="speaker" title="Marketing Communication">
          <MarketingChoice
            isEditing={marketing.isEditing}
            wantsNews={values.wantsNews}
            onChange={(wantsNews) => this.form.set({ wantsNews })}
          />
          <CardButtons {...marketing} ids={buttonIds('marketing')} />
        </ProfileCard>
      </>
    );
  }
}
