/*
 * Shows the personal details and address from the route params and, once the terms are accepted,
 * registers the customer with them. A press on the sign-up button runs one chain: build the
 * payload, register, sign in, ask for the state of the identity check, store parts of the reply,
 * then navigate. The awaited steps share one try block, so their failures end in explain.
 * RequireSignUp supplies the begun sign-up, whose customer joins the entries in the payload. The
 * entries stay in the route params, while the state holds just the consent and its message.
 */
import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { getNativeDeviceInfo } from '#/core/platform/deviceInfo';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { checkLN } from '#/core/serviceIds';
import { getPrefData, storeValues } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { expressDelivery } from '#/login/loginRequests';
import type { TransferTypeRecord } from '#/login/signIn';
import { RequireSignUp, type SignUpStepProps } from '#/onboarding/RequireSignUp';
import {
  customerOf,
  explain,
  register,
  signInRegistered,
  type Registered,
} from '#/onboarding/registration';
import { SignUpStep, StepHeading } from '#/onboarding/SignUpStep';
import { Fact, Facts } from '#/profile/Facts';
import { AppText } from '#/ui/AppText';
import { BackKey } from '#/ui/BackKey';
import { CheckBox } from '#/ui/CheckBox';
import { getParsedFullDate } from '#/ui/dateFormat';
import { FieldNote } from '#/ui/FieldFace';
import { Fields } from '#/ui/Fields';
import { ExternalLink } from '#/ui/ExternalLink';
import { ReadMoreText } from '#/ui/ReadMoreText';
import { StepButtons } from '#/ui/StepButtons';
import { isBelowLaptop } from '#/ui/styles/responsive';
import type { AddressEntries } from './addressForm';
import { longRegistrationOf } from './longRegistration';
import { transactionNotice } from './transactionNotice';

type PageProps = AppScreenProps<'PersonalDetailReview'> & ScreenWrapperProps;
type Props = PageProps & SignUpStepProps;

interface State {
  isAccepted: boolean;
  /**
   * Set by a press without consent, and cleared by the next toggle of the checkbox.
   */
  error?: string;
}

/** Shows the entries of the long sign-up, and registers the customer. */
class PersonalDetailReview extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * A type only: declare emits no field, so the value that React provides through contextType is
   * not shadowed.
   */
  declare context: AppContextValue;

  override state: State = { isAccepted: false };

  /**
   * A field, so that each press goes through the same wrapper. One made inside onSignUp would know
   * nothing of an earlier press that is still running.
   */
  once = oneAtATime();

  override componentDidMount() {
    // Without personal details there is nothing to review, and replace keeps this page out of the
    // way back. A missing address is not caught here but in registration().
    if (!this.props.params.personalDetails) this.props.navigation.replace('PersonalDetail');
  }

  /**
   * Toggling also clears the message, which would otherwise stay beside a box that has just been
   * ticked.
   */
  onChangeCheckBox = () =>
    this.setState(({ isAccepted }) => ({ isAccepted: !isAccepted, error: undefined }));

  onSignUp = () =>
    this.once(async () => {
      // Checked outside the try block, because a missing consent is reported at the checkbox and
      // not through explain.
      if (!this.state.isAccepted) {
        this.setState({ error: messages.ERROR_TERMS_AND_CONDITIONS });
        return;
      }
      const { makeAPICall, signUp } = this.props;
      try {
        // The payload is awaited before register is called, so nothing is sent if registration()
        // throws.
        const registered = await register(makeAPICall, signUp, await this.registration());
        const login = encodeBase64(registered.login);
        // The encoded login must follow the spread to replace the plain one. The object registered
        // itself stays as it was for openFirstPage.
        await signInRegistered(makeAPICall, this.context, signUp, { ...registered, login });
        // Awaited inside the try block so that a failed request is explained too. By then the
        // customer is already registered and signed in.
        await this.openFirstPage(registered);
      } catch (failure) {
        explain(makeAPICall, this.context, signUp, failure);
      }
    });

  async registration() {
    const { personalDetails, personalAddress } = this.props.params;
    // Refuses when either step is missing, and thereby narrows both types to what
    // longRegistrationOf requires.
    if (!personalDetails || !personalAddress) throw new Refusal();
    return longRegistrationOf({
      customer: customerOf(this.props.signUp),
      device: await getNativeDeviceInfo(),
      campaign: await getPrefData(StorageKey.UTM_ARRAY),
      partner: await getPrefData(StorageKey.SSO_REG_DATA),
      personalDetails,
      personalAddress,
    });
  }

  /** Opens the upload of documents or the first transfer, depending on the identity check. */
  async openFirstPage({ custId, resCountryId }: Registered) {
    const request = expressDelivery(custId, Number(resCountryId));
    const reply = await ask(this.props.makeAPICall, request);
    // A reply without validateExpress becomes an empty object, so that reading LNSTATUS below
    // gives undefined instead of throwing.
    const identity = reply.validateExpress ?? {};
    const isUnproved = checkLN(identity);
    // The same word goes into the stored transfer_type and into the params of the upload page.
    const lnStatus = isUnproved ? 'tidalTransfer' : 'defaultTransfer';
    const transfer: TransferTypeRecord = { lnStatus, loginType: 'signup' };
    storeValues({
      ach_verify: reply.yodleeReverifyCount?.YODLEEREVERIFYCOUNT,
      customer_reward_info: reply.categoryCode?.CUSTCATGCODE,
      validation_transaction_flag: transactionNotice(reply),
      transfer_type: transfer,
    });
    this.context.ShowToast({ message: 'Signed Up Successfully' });
    const { navigate } = this.props.navigation;
    // If checkLN returns true, LNSTATUS 'FAILURE' leads to the upload page, whereas 'PENDING'
    // leads to the account selection with 'tidalTransfer' still stored as the status.
    if (isUnproved && identity.LNSTATUS !== 'PENDING') navigate('UploadDocumentLN', { lnStatus });
    else navigate('SelectAccountDetails');
  }

  override render() {
    const { isAccepted, error } = this.state;
    return (
      <SignUpStep {...this.props} title={messages.REVIEW_}>
        {this.renderSections()}
        <CheckBox
          isChecked={isAccepted}
          onClick={this.onChangeCheckBox}
          accessibilityLabel="I agree to the terms and disclosures"
          error={error}
          errorId="terms_error"
          rightTextView={<ReadMoreText lines={3}>{consent}</ReadMoreText>}
        />
        <FieldNote id="terms_error" error={error} />
        <StepButtons
          next={{
            label: messages.SIGNUP,
            nativeID: 'signup_individaul_register',
            onPress: this.onSignUp,
          }}
        />
      </SignUpStep>
    );
  }

  renderSections() {
    const { measure, navigation, params } = this.props;
    const { personalDetails, personalAddress } = params;
    // The first render comes before componentDidMount can redirect, so missing details must be
    // tolerated here.
    if (!personalDetails) return null;
    // Narrow windows have no room for the edit buttons.
    const isWide = measure === 'XXXHDPI' || !isBelowLaptop(measure);
    // The details page takes the entries as personalDetail, in the singular, while the address
    // page takes this page's params unchanged. The address goes along so that it is not lost on
    // the way back.
    const editDetails = () =>
      navigation.navigate('PersonalDetail', { personalDetail: personalDetails, personalAddress });
    const editAddress = () => navigation.navigate('PersonalDetailAddress', params);
    return (
      <>
        <BackKey onPress={editAddress} />
        <Fields pairsFrom={640} style={styles.sections}>
          <View style={styles.section}>
            <StepHeading glyph="user" onEdit={isWide ? editDetails : undefined}>
              {messages.ABOUT_YOURSELF}
            </StepHeading>
            <Facts>
              <Fact label={messages.MY_AGE} value={personalDetails.age} />
              <Fact label={messages.DATE_OF_BIRTH} value={getParsedFullDate(personalDetails.dob)} />
              <Fact label={messages.GENDER} value={personalDetails.gender} />
              <Fact label={messages.SECURITY_NUMBER} value={personalDetails.ssn} />
            </Facts>
          </View>
          <View style={styles.section}>
            <StepHeading glyph="location" onEdit={isWide ? editAddress : undefined}>
              {messages.MY_CURRENT_ADDRESS}
            </StepHeading>
            <AppText>{personalAddress && addressText(personalAddress)}</AppText>
          </View>
        </Fields>
      </>
    );
  }
}

/**
 * Without a second line the test address becomes '4 Garden Street, ,Lindau, Leinster, CAN 60311'.
 * The test looks for exactly this text, so the spacing matters.
 */
const addressText = (address: AddressEntries) =>
  `${address.addressLineOne}, ${address.addressLineTwo ?? ''},${address.city}, ${address.state}, ${address.country} ${address.zipcode}`;

const isWeb = Platform.OS === 'web';

/**
 * Built once when the module loads, since nothing in it depends on props or state. The explicit
 * spaces are needed because JSX drops line breaks between elements.
 */
const consent = (
  <AppText>
    {messages.I_AGREE_TO}{' '}
    <ExternalLink url={webPages.termsUsa}>
      {isWeb ? messages.TERMS_AND_CONDITIONS : 'Terms & Conditions'}
    </ExternalLink>{' '}
    {isWeb
      ? messages.PRIVACY_PART_ONE
      : 'and authorize Quorlan Bank Tarvelo to verify details provided by me. I also agree to the'}{' '}
    <ExternalLink url={webPages.disclosureUsa}>
      {isWeb ? messages.ESIGN_ACT_DISCLOSURE.trim() : 'E-sign Act Disclosure.'}
    </ExternalLink>
    {isWeb ? '. ' : ' '}
    {messages.DISCLOSURE}
    <ExternalLink url={webPages.privacyUsa}>
      {isWeb ? messages.PRIVACY_POLICY.trim() : 'Privacy policy.'}
    </ExternalLink>
  </AppText>
);

const styles = StyleSheet.create({ sections: { marginBottom: 24 }, section: { gap: 16 } });

/**
 * The step props are spread last, so they win over page props of the same name.
 */
const PersonalDetailReviewPage = (props: PageProps) => (
  <RequireSignUp {...props}>
    {(step) => <PersonalDetailReview {...props} {...step} />}
  </RequireSignUp>
);

export default hocComponentFetcherWithLoader()(PersonalDetailReviewPage);
