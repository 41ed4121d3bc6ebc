/*
 * Offers two ways to re-verify an account and carries out the chosen one. The account comes from
 * the screen's parameters, and without it nothing but an empty page shows until the screen is
 * replaced. The instant way asks the service for a partner address, stores the hand-off and then
 * swaps the page for the partner's; a reply without a usable address falls back to the statement
 * upload. The statement way asks the service first and opens the upload dialog only on success.
 * Both requests go through one helper that turns failures into toasts, so the callers only test
 * for a missing reply.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { PartnerHandOff } from '#/core/navigation/start';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask } from '#/core/screen/ask';
import { errorToast, TECHNICAL_FAILURE } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { PageLeftError } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse, type Request } from '#/core/transport/request';
import { AppText } from '#/ui/AppText';
import { BackKey } from '#/ui/BackKey';
import { Fields } from '#/ui/Fields';
import { FormCard } from '#/ui/FormCard';
import { RadioButtons } from '#/ui/RadioButtons';
import { ReadOnlyField } from '#/ui/ReadOnlyField';
import { fontSizes, palette } from '#/ui/styles/palette';
import { laptop, responsive, variants } from '#/ui/styles/responsive';
import { partnerAddress, storeHandOff } from './handOff';
import { PartnerPages } from './PartnerPages';
import { shortToday } from './partnerResult';
import { actSimpleYodleeRedirect, yodleeNewAccBankstmtStatus } from './proofRequests';
import { StatementUpload } from './StatementUpload';

type Props = AppScreenProps<'Reverification'> & ScreenWrapperProps;
/**
 * These values are also the option values of the radio buttons, so a press passes one of them
 * straight to choose.
 */
type Method = 'instant' | 'statement';

interface State {
  /**
   * Stays set when a request fails, so the last choice remains marked.
   */
  chosen?: Method;
  /**
   * Once set, PartnerPages shows the partner's page; clearing it brings this page back.
   */
  partnerVisit?: PartnerHandOff;
  /**
   * Opens the upload dialog, either by choice or because the partner can't be visited.
   */
  isStatementWanted: boolean;
}

const REVERIFY_AT_PARTNER =
  'Kindly reverify your account.You will be redirected to our partner website through 128 bit encrypted secure channel.It may take some time to verify your account at partners  website. Please wait and do not close the browser.';

const instantLabel =
  "You will be redirected to partner's website through 128 bit encrypted secure channel - This will be instant verification";
/**
 * Shown to customers of type "newuser"; the other types get statementLabel.
 */
const newStatementLabel =
  'You will be redirected to bank statement and subdollar verification - This will take 4 to 5 working days post successful verification of your document';
const statementLabel =
  'You will be redirected to bank statement upload. Please upload your latest bank statement showing bank name, logo, Account, holder name/s and Account number (Bank statement to be uploaded only in My Accounts section by clicking Reverify tag)';

const hints = [
  'On the partners website it may take few minutes to verify your account',
  'Please wait for few minutes before closing the browser',
];

/** Milliseconds; long enough to see the chosen option before the page is left. */
const PAUSE = 300;

/** Lets the customer choose how to prove that an account is theirs. */
class Reverification extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { isStatementWanted: false };
  timer?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    // Replaces the screen instead of opening another on top, so that Back can't return to a page
    // without an account.
    if (!this.account) this.props.navigation.replace('ManageMyAccounts');
  }

  override componentWillUnmount() {
    // Cancels a partner visit that is still waiting for its pause, so that leaving the page within
    // 300 ms sends no request.
    clearTimeout(this.timer);
  }

  /**
   * An account without an id counts as no account, because the partner request can't be made
   * without one. The render and the requests both read the account here, so they agree on this.
   */
  get account(): AccountVerificationTarget | undefined {
    const { yodPostRes } = this.props.params;
    return yodPostRes?.achacnid ? yodPostRes : undefined;
  }

  leave = () => this.props.navigation.navigate('ManageMyAccounts');

  /**
   * Clears the visit before navigating, so the partner's page is gone if the customer comes back
   * to this screen. The callBack parameter sets this return apart from leave, which passes none.
   */
  onCloseWebView = () => {
    this.setState({ partnerVisit: undefined });
    this.props.navigation.navigate('ManageMyAccounts', { callBack: true });
  };

  /**
   * Clearing the timer first lets the latest choice win during the pause. If the customer picks
   * "instant" and 100 ms later "statement", the timer is dropped and only the statement request is
   * sent. Two quick presses on "instant" restart the pause and give one request.
   */
  choose = (chosen: Method) => {
    this.setState({ chosen });
    clearTimeout(this.timer);
    if (chosen === 'instant') this.timer = setTimeout(this.visitPartner, PAUSE);
    else void this.askForStatement();
  };

  /** Returns undefined if the response is lost or a refusal, which a toast reports. */
  async get<Answer extends ApiResponse>(request: Request<Answer>) {
    try {
      const reply = await ask(this.props.makeAPICall, request);
      if (isSuccess(reply.status)) return reply;
      this.context.ShowToast(errorToast('Unable to process your request'));
    } catch (failure) {
      // If the customer has left the page, the failure is no longer of interest and no toast is
      // shown.
      if (!(failure instanceof PageLeftError)) {
        this.context.ShowToast(errorToast(TECHNICAL_FAILURE));
      }
    }
    return undefined;
  }

  /**
   * Runs when the pause is over. A missing reply ends it here, since the helper has already dealt
   * with the failure.
   */
  visitPartner = async () => {
    const { account } = this;
    const reply = account && (await this.get(actSimpleYodleeRedirect(account.achacnid)));
    if (!reply) return;
    this.context.ShowToast({ message: REVERIFY_AT_PARTNER });
    if (partnerAddress(reply)) {
      // Must finish before the state changes: rendering the partner's page can take the browser
      // away from the app, and the stored account is needed later to request the result.
      await storeHandOff(reply, account);
      this.setState({ partnerVisit: reply });
    } else {
      // Without a usable address there is no page to visit, so the customer gets the statement
      // dialog directly, without the request that askForStatement makes.
      this.setState({ isStatementWanted: true });
    }
  };

  askForStatement = async () => {
    const reply = await this.get(yodleeNewAccBankstmtStatus(this.account?.achacnid));
    if (reply) this.setState({ isStatementWanted: true });
  };

  /**
   * Serves both success and failure of the upload. The customer stays here and can choose a method
   * again, whereas cancelling the dialog leaves the screen.
   */
  closeStatement = () => this.setState({ isStatementWanted: false });

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { account } = this;
    // PartnerPages wraps the whole page, because it decides whether this page, the partner's, or
    // both are rendered.
    return (
      <PartnerPages visit={this.state.partnerVisit} onClose={this.onCloseWebView}>
        <SignedInPage title="Reverification" navigation={navigation} makeAPICall={makeAPICall}>
          <BackKey onPress={this.leave} />
          {account && (
            <FormCard>
              {this.renderMethods(account)}
              {account.accStatus !== '' && this.renderAccount(account)}
            </FormCard>
          )}
          {account && this.state.isStatementWanted && (
            <StatementUpload
              account={account}
              customerType={account.yodCustType}
              onCancel={this.leave}
              onDone={this.closeStatement}
              onFail={this.closeStatement}
              makeAPICall={makeAPICall}
              measure={measure}
            />
          )}
        </SignedInPage>
      </PartnerPages>
    );
  }

  /**
   * The customer type changes only the wording: "newuser" gets the heading about a failed
   * verification and the longer statement label. The two methods and what they do are the same for
   * everyone.
   */
  renderMethods({ yodCustType }: AccountVerificationTarget) {
    const isNew = yodCustType === 'newuser';
    const methods: { method: Method; title: string; label: string }[] = [
      {
        method: 'instant',
        title: 'Instant account verification through a partners website',
        label: instantLabel,
      },
      {
        method: 'statement',
        title: 'Bank statement verification',
        label: isNew ? newStatementLabel : statementLabel,
      },
    ];
    // Each method has its own group with a single radio button, but the groups share state.chosen.
    // Choosing one therefore unmarks the other.
    return (
      <>
        <AppText role="heading" aria-level={2} style={styles.heading}>
          {isNew
            ? 'As the verification failed, request you to select any one option of reverification from the below:'
            : 'Which method of verification you would like to select?'}
        </AppText>
        <View style={responsive(styles, 'methods', this.props.measure)}>
          {methods.map(({ method, title, label }) => (
            <View key={method} style={responsive(styles, 'method', this.props.measure)}>
              <AppText style={styles.title}>{title}</AppText>
              <RadioButtons
                accessibilityLabel={title}
                options={[{ value: method, label }]}
                value={this.state.chosen}
                onPress={this.choose}
              />
            </View>
          ))}
        </View>
        {hints.map((hint) => (
          <AppText key={hint} style={styles.hint}>
            • {hint}
          </AppText>
        ))}
      </>
    );
  }

  renderAccount(account: AccountVerificationTarget) {
    const { REMITTER_BANK_NAME, ACCOUNT_NUMBER } = messages.SENDER_DETAILS;
    // Pairs of label and value in display order. The labels are also the React keys, so they must
    // differ.
    const facts: [label: string, value?: string][] = [
      [REMITTER_BANK_NAME, account.remBankName],
      [ACCOUNT_NUMBER, account.maskedAccNo],
      ['Bank Sort Code/Routing Number', account.abaRTNo],
      ['Account Register Date', account.regDate || shortToday()],
      ['Account Status', account.accStatus],
    ];
    // A missing value becomes an empty string. An account with no accStatus at all still gets this
    // table, because render skips it only for an empty string, and its status row is then blank.
    return (
      <Fields pairsFrom={1024} style={styles.account}>
        {facts.map(([label, value = '']) => (
          <ReadOnlyField key={label} label={label} value={value} />
        ))}
      </Fields>
    );
  }
}

/**
 * The methods are stacked by default. The laptop variants put them in a row, where flex 1 gives
 * both the same width.
 */
const styles = StyleSheet.create({
  heading: { fontSize: fontSizes.subtitle, fontWeight: 'bold', color: palette.darkBlue },
  methods: { gap: 24, marginVertical: 16 },
  ...variants('methods', laptop, { flexDirection: 'row', gap: 40 }),
  method: { gap: 12 },
  ...variants('method', laptop, { flex: 1 }),
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  hint: { fontSize: fontSizes.information, lineHeight: 21 },
  account: { marginTop: 16 },
});

export default hocComponentFetcherWithLoader()(Reverification);
