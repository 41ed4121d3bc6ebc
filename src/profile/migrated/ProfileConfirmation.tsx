/*
 * Shows a customer's profile as cards that open and close, lets some of the values be corrected,
 * and reports the profile as confirmed once a code has verified the mobile number. Pressing "Save"
 * checks the form first. Errors open the cards concerned, while a valid form leads to a request
 * for a code and then to the code dialog. Only a verified code builds the record, from the
 * profile's fixed values and the form's current ones. The form is kept in this component's state,
 * so it outlives the cards when the dialog takes their place.
 */
import { Component, createRef } from 'react';
import { Platform, View } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import { ask } from '#/core/screen/ask';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { countryIds } from '#/core/tables/countries';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { Fact, Facts } from '#/profile/Facts';
import { ProfileCodeDialog } from '#/profile/mobileCode/ProfileCodeDialog';
import { ProfileCard } from '#/profile/ProfileCard';
import { ProfileHeading } from '#/profile/ProfileHeading';
import type { ProfileDetails } from '#/profile/profileRequests';
import { diallingCodeOf } from '#/profile/profileRules';
import { ResidenceField } from '#/profile/ResidenceField';
import { CitizenshipField } from '#/ui/address/CitizenshipField';
import { CityField } from '#/ui/address/CityField';
import type { Place } from '#/ui/address/PlaceField';
import { StreetLines } from '#/ui/address/StreetLines';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { MobileField } from '#/ui/MobileField';
import { StepButtons } from '#/ui/StepButtons';
import { type D2dProfileRecord, entriesOf, recordOf } from './confirmedProfile';
import { cardsWithErrors, type Entries, entryRules, saveErrors } from './confirmationRules';
import { Consents } from './Consents';
import { resendD2dCode, sendD2dCode, verifyD2dCode } from './migratedRequests';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  customer: Customer;
  profile: ProfileDetails;
  /** The values confirmed earlier, if the customer has come back to the profile. */
  confirmed?: Entries;
  /** Called with the first card that has an error, if it is above the one with the "Save" button. */
  onObjection: (card: View | null) => void;
  /** Called once the profile is confirmed and the mobile number verified. */
  onConfirmed: (record: D2dProfileRecord, entries: Entries) => void;
}

type Card = 'person' | 'account' | 'address' | 'contact' | 'consent';

interface State {
  form: Form<Entries>;
  /**
   * Can hold a card twice, as `showObjections` adds cards without looking for them. Closing a card
   * removes all its copies.
   */
  openCards: readonly Card[];
  /** The dialog for the mobile number's code is open. */
  isCodeSent: boolean;
}

/** Lets the customer correct and confirm the profile that the bank's staff entered. */
export class ProfileConfirmation extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * `declare` adds only a type. A real field here could overwrite the context that React assigns.
   */
  declare context: AppContextValue;

  /**
   * Read from the props once, on creation, so a later change of `profile` or `confirmed` doesn't
   * reset what was typed. Values confirmed earlier win over those in the profile.
   */
  override state: State = {
    form: newForm(this.props.confirmed ?? entriesOf(this.props.profile, this.residenceId)),
    openCards: [],
    isCodeSent: false,
  };
  /**
   * The actions on the form, such as `check` and `set`. The values and errors themselves are in
   * `this.state.form`.
   */
  form = bindForm(this, entryRules, saveErrors);
  once = oneAtATime();
  /**
   * Needs a ref for each card that `cardsWithErrors` can return, as `showObjections` looks them up
   * by that name.
   */
  parts = { address: createRef<View>(), contact: createRef<View>() };

  get residenceId() {
    return this.props.customer.resCountryId;
  }

  get entries() {
    return this.state.form.values;
  }

  /** The recipient of the one-time password. */
  get codeOwner() {
    // Read anew for each request, so resending and verifying use the values that `sendCode` put
    // back into the state.
    const { email, mobile } = this.entries;
    return { customer: this.props.customer, email, mobile };
  }

  /** The profile has only the citizenship's id. Its name comes from the list. */
  nameCitizenship = (places: Place[]) => {
    const { citizenship, citizenshipId, isCitizenshipPicked } = this.entries;
    // Compared as text, because an id can be a number in one place and a string in the other, such
    // as 751477 and '751477'.
    const known = places.find(({ id }) => String(id) === String(citizenshipId));
    // The list can load after the customer has started typing. Typing clears
    // `isCitizenshipPicked`, so a late list doesn't replace the typed text.
    if (known && isCitizenshipPicked && !citizenship) this.form.set({ citizenship: known.name });
  };

  toggle = (card: Card, isOpen: boolean) =>
    this.setState(({ openCards }) => ({
      openCards: isOpen ? [...openCards, card] : openCards.filter((open) => open !== card),
    }));

  onPressSave = () => {
    // The promise can be left alone, since `sendCode` handles its own failures.
    if (this.form.check()) void this.once(this.sendCode);
    else this.showObjections();
  };

  /** Opens the cards with errors, as nobody would see an error in a closed card. */
  showObjections() {
    // Works the errors out again from the form, so the result doesn't depend on whether `check`
    // has already stored them in the state.
    const cards = cardsWithErrors(this.state.form);
    this.setState(({ openCards }) => ({ openCards: [...openCards, ...cards] }));
    // The order is that of the page. With the zip code and the mobile number missing, both cards
    // open and the address card is reported. If only consents are missing, the list is empty and
    // nothing is reported.
    const [first] = cards;
    if (first) this.props.onObjection(this.parts[first].current);
  }

  sendCode = async () => {
    const { profile, makeAPICall } = this.props;
    // Taken before the request, together with the number in `codeOwner`, so both describe the same
    // moment.
    const { form } = this.state;
    try {
      const { status } = await ask(makeAPICall, sendD2dCode(this.codeOwner, profile.cid));
      // Handled by the `catch` below like a lost connection: the dialog stays closed, the typed
      // values stay, and "Save" can be pressed again.
      if (!isSuccess(status)) throw new Refusal('something went wrong');
      // The code only confirms the number that it was sent to, so drop what was typed since.
      this.setState({ form, isCodeSent: true });
    } catch (failure) {
      showFailure(this.context, failure);
    }
  };

  onVerified = () => {
    const { profile, onConfirmed } = this.props;
    this.setState({ isCodeSent: false });
    // The entries go along with the record because the record can't refill the form: its email,
    // for example, is in capitals and encoded.
    onConfirmed(recordOf(profile, this.entries, this.residenceId), this.entries);
  };

  /**
   * While a phone shows only the dialog, the cards are unmounted and the refs in `parts` are null.
   * `openCards` brings the same cards back open afterwards.
   */
  override render() {
    const { makeAPICall } = this.props;
    const { isCodeSent } = this.state;
    return (
      <>
        {isCodeSent && (
          <ProfileCodeDialog
            firstButton="resend"
            verify={(code) => ask(makeAPICall, verifyD2dCode(this.codeOwner, code))}
            resend={() => ask(makeAPICall, resendD2dCode(this.codeOwner))}
            onVerified={this.onVerified}
            onClose={() => this.setState({ isCodeSent: false })}
          />
        )}
        {/* On phones the code dialog replaces the profile. */}
        {(!isCodeSent || Platform.OS === 'web') && (
          <>
            <ProfileHeading>Please keep your profile updated</ProfileHeading>
            {this.renderPerson()}
            <View ref={this.parts.address}>{this.renderAddress()}</View>
            <View ref={this.parts.contact}>{this.renderContact()}</View>
            {this.renderAccount()}
            {this.renderConsent()}
          </>
        )}
      </>
    );
  }

  /**
   * The open state is held here and not in the card, which is what lets `showObjections` open one.
   */
  card = (card: Card) => ({
    isOpen: this.state.openCards.includes(card),
    onToggle: (isOpen: boolean) => this.toggle(card, isOpen),
  });

  /**
   * Nothing here can be edited, so `recordOf` takes these values from the profile and not from the
   * form.
   */
  renderPerson() {
    const { fname, lname, valueDate, gender } = this.props.profile;
    return (
      <ProfileCard {...this.card('person')} icon="user" title="Personal Info">
        <Facts>
          <Fact isLong label={messages.FIRST_NAME} value={fname} />
          <Fact isLong label={messages.LAST_NAME} value={lname} />
          <Fact label={messages.DATE_OF_BIRTH} value={valueDate} />
          <Fact label={messages.GENDER_D2D} value={gender === 'M' ? messages.MALE : 'Female'} />
        </Facts>
      </ProfileCard>
    );
  }

  /**
   * Picking a citizenship sets its name, id and flag in one step. Typing one clears the flag, and
   * a save is then refused until the customer picks from the list.
   */
  renderAddress() {
    const { profile, makeAPICall } = this.props;
    const { field, set } = this.form;
    // A hint that gives way to the city's own error. It isn't one of the form's errors, so it
    // doesn't stop a save. Only an empty string triggers it, not an undefined value.
    const notice = profile.city === '' || profile.state === '' ? 'Please select valid city' : '';
    return (
      <ProfileCard {...this.card('address')} icon="home" title={messages.CURRENT_ADDRESS}>
        <Fields pairsFrom={768}>
          <ResidenceField countryId={this.residenceId} />
          <CitizenshipField
            value={this.entries.citizenship}
            error={field('citizenship').error}
            onType={field('citizenship').onChangeText}
            onSelect={({ id, name }) =>
              set({ citizenship: name, citizenshipId: id, isCitizenshipPicked: true })
            }
            onLoad={this.nameCitizenship}
            makeAPICall={makeAPICall}
          />
        </Fields>
        <StreetLines
          lineOne={{
            ...field('addressLineOne'),
            multiline: Platform.OS !== 'web',
            numberOfLines: 2,
            blurOnSubmit: true,
          }}
          lineTwo={field('addressLineTwo')}
        />
        <Fields pairsFrom={768}>
          <CityField {...field('city')} error={field('city').error ?? notice} />
          <InputField
            {...field('zipCode')}
            placeholder={messages.ZIPCODE}
            autoComplete="postal-code"
            autoCapitalize="characters"
          />
        </Fields>
      </ProfileCard>
    );
  }

  renderContact() {
    const { field } = this.form;
    // The id may be text, hence `Number`. An undefined id becomes NaN, which equals nothing, so
    // the limit is then 12 digits.
    const isInAustria = Number(this.residenceId) === countryIds.COUNTRY_AUSTRIA;
    return (
      <ProfileCard {...this.card('contact')} icon="letter" title={messages.CONTACT_DETAILS}>
        <Facts>
          <Fact label={messages.COUNTRY_CODE} value={diallingCodeOf(this.props.profile)} />
        </Facts>
        <Fields pairsFrom={768}>
          <MobileField
            {...field('mobile')}
            countryCode={diallingCodeOf(this.props.profile)}
            placeholder={messages.MOBILE}
            autoComplete="tel-national"
            maxLength={isInAustria ? 13 : 12}
          />
          <InputField
            {...field('email')}
            placeholder={messages.EMAIL}
            autoComplete="email"
            keyboardType="email-address"
            autoCapitalize="none"
          />
        </Fields>
      </ProfileCard>
    );
  }

  renderAccount() {
    return (
      <ProfileCard {...this.card('account')} icon="id-card" title="Account Details">
        <Facts>
          <Fact isWide label={messages.USER_ID_VALUE} value={this.props.profile.cid} />
        </Facts>
      </ProfileCard>
    );
  }

  /**
   * Errors in the consents open no card, because the "Save" button is in this same card.
   */
  renderConsent() {
    return (
      <ProfileCard {...this.card('consent')} icon="speaker" title="Marketing Communication">
        <Consents form={this.form} />
        <StepButtons
          next={{
            label: messages.SAVE,
            nativeID: 'my_profile_marketing_save',
            onPress: this.onPressSave,
          }}
        />
      </ProfileCard>
    );
  }
}
