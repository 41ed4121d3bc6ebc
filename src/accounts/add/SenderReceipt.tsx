/*
 * Shows the collected details, registers the account once the ACH box is checked, and then picks a
 * way to prove ownership. Pressing verify runs `register` and then `goOn`, which opens the consent
 * popup, opens the statement upload or leaves the page. After consent, `askPartner` opens the
 * partner's pages or falls back to the upload. Because a reply can get lost, `sent` remembers a
 * registration with an unknown outcome, and the next attempt searches the customer's accounts
 * before sending again. `registered` marks a known success, after which nothing is registered any
 * more.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { MyBankAccountList } from '#/accounts/list/accountListRequests';
import { partnerAddress, storeHandOff } from '#/accounts/proof/handOff';
import { AccountVerificationPopup } from '#/accounts/proof/AccountVerificationPopup';
import { InstantVerificationConsentPopup } from '#/accounts/proof/InstantVerificationConsentPopup';
import { PartnerPages } from '#/accounts/proof/PartnerPages';
import { StatementUpload } from '#/accounts/proof/StatementUpload';
import { FormStep } from '#/chrome/FormStep';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { PartnerHandOff } from '#/core/navigation/start';
import { ask } from '#/core/screen/ask';
import { sendChange } from '#/core/screen/changes';
import { errorToast, TECHNICAL_FAILURE } from '#/core/screen/failures';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { PageLeftError } from '#/core/screen/PageVisits';
import { waitForCheck } from '#/core/screen/waitForCheck';
import {
  getPrefData,
  removePrefData,
  storePrefData,
  type ServiceId,
} from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { isBelowLaptop } from '#/ui/styles/responsive';
import { SummarySection } from '#/ui/SummarySection';
import { AchAuthorisation } from './AchAuthorisation';
import {
  findAccount,
  forgetNewAccount,
  noteNewAccount,
  targetOfNew,
  type SentAccount,
} from './newAccount';
import { readCurrencyId, verifyBankDetails, verifyData } from './newAccountRequests';
import { newAccountStep, type NewAccountStepProps } from './newAccountStep';

interface State {
  isChecked: boolean;
  /** Why "Verify Account" did nothing. */
  checkError?: string;
  /** The service's reason for refusing the account. */
  refusal?: string;
  /** How the registered account is verified next. */
  proof?: 'consent' | 'statement';
  /**
   * The service's reply with the partner's address; while it is set, it is passed to
   * `PartnerPages` as the visit.
   */
  partnerVisit?: PartnerHandOff;
}

const texts = messages.SENDER_DETAILS;
const ACCOUNT_ADDED = { message: 'Account Added Successfully' };
/** Shown if the customer has corrected an account that the service had already registered. */
const ADDED_BEFORE =
  'This account was already added with the earlier details. To change them, please delete the account and add it again.';

/** The latest registration. It outlives the page, and another attempt waits for it. */
let registration: Promise<unknown> | undefined;

/** Shows a new bank account for review, registers it, and starts its verification. */
class SenderReceipt extends Component<NewAccountStepProps, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { isChecked: false };
  /**
   * Shared by `onPressVerify` and `askPartner`, so both go through the same guard.
   */
  once = oneAtATime();
  /** Set once the account is registered, so that another press doesn't register it again. */
  registered?: { id?: ServiceId };
  /**
   * Taken from the noted account, so that a page opened anew still knows of a registration whose
   * outcome was never learnt.
   */
  sent?: SentAccount = this.props.account.sent;

  get target() {
    return targetOfNew(this.props.account, this.registered?.id);
  }

  /**
   * Unchecking the box brings the error up at once, and checking it clears the error.
   */
  toggleCheck = () =>
    this.setState(({ isChecked }) => ({
      isChecked: !isChecked,
      checkError: isChecked ? messages.ERROR_TERMS_AND_CONDITIONS : undefined,
    }));

  onPressVerify = () =>
    this.once(async () => {
      if (!this.state.isChecked) {
        this.setState({ checkError: messages.ERROR_TERMS_AND_CONDITIONS });
        return;
      }
      // Once registered, another press skips straight to the verification. This lets the customer
      // reopen a popup that was closed.
      if (!this.registered && !(await this.register())) return;
      // Asked only now, as the customer may have left while the registration was running. Popups
      // would then open on a page nobody sees.
      if (this.isLeft) this.context.ShowToast(ACCOUNT_ADDED);
      else await this.goOn();
    });

  /** If the customer has left the page, a toast reports the result of the registration. */
  get isLeft() {
    // Undefined, and so treated as not left, if `makeAPICall` has no `visits`.
    return this.props.makeAPICall.visits?.isAway;
  }

  /** Returns true once the account is registered. */
  async register() {
    const { account, makeAPICall } = this.props;
    try {
      const customer = await readCustomer();
      // An earlier attempt was sent and not refused, so the account may exist already. If it isn't
      // in the list, the code goes on and sends it again.
      if (this.sent) {
        // The earlier request may still be running. A list fetched before it ends could lack the
        // account, which would then be registered twice.
        await waitForCheck(this, registration);
        const known = findAccount(await ask(makeAPICall, MyBankAccountList(customer)), account);
        if (known) {
          // Kept as registered even if the details differ, so that `closeRefusal` leads to the
          // list of accounts and no further attempt is sent.
          this.keepRegistered(known.ACHACNID);
          if (this.isAsSent) return true;
          this.setState({ refusal: ADDED_BEFORE });
          return false;
        }
      }
      const request = verifyData(customer, await readCurrencyId(), account);
      // Must come before sending: if the reply is lost, the mark is what makes the next attempt
      // look in the list first.
      this.noteSent(true);
      const answer = sendChange(makeAPICall, request);
      // The copy swallows failures, so a later attempt can wait for it without failing itself. The
      // failure still reaches the `catch` below through `await answer`.
      registration = answer.catch(() => {});
      const { status, achacnid, message } = await answer;
      if (!isSuccess(status?.toLowerCase())) {
        // A refusal is a definite outcome: nothing was registered, so the next attempt needs no
        // search.
        this.noteSent(false);
        // An empty message is replaced too, as an empty `refusal` would open no popup.
        const refusal = message || TECHNICAL_FAILURE;
        if (this.isLeft) this.context.ShowToast(errorToast(refusal));
        else this.setState({ refusal });
        return false;
      }
      this.keepRegistered(achacnid);
      return true;
    } catch (failure) {
      // `sent` isn't cleared here, because the service may have registered the account although no
      // answer arrived.
      this.tellOf(failure);
      return false;
    }
  }

  /**
   * Tells whether nickname and type are still those that were sent. The types are compared by key,
   * since one restored from storage needn't be the same object.
   */
  get isAsSent() {
    const { nickName, selectedAccountType } = this.props.account;
    return (
      this.sent?.nickName === nickName &&
      this.sent?.selectedAccountType?.key === selectedAccountType?.key
    );
  }

  /**
   * Keeps the mark both here and in the noted account, so that it outlives this page. Passing
   * false clears both.
   */
  noteSent(isSent: boolean) {
    const { bankABANumber, accountNumber, nickName, selectedAccountType } = this.props.account;
    this.sent = isSent
      ? { bankABANumber, accountNumber, nickName, selectedAccountType }
      : undefined;
    noteNewAccount({ sent: this.sent });
  }

  /**
   * The id is wrapped in an object, so the account counts as registered even if the service
   * returned no id. The flag is noted last, after the entries have been forgotten.
   */
  keepRegistered(id?: ServiceId) {
    this.registered = { id };
    forgetNewAccount();
    // Sends customers who come back to this or the previous step to the list of accounts.
    noteNewAccount({ isRegistered: true });
  }

  /**
   * "N" leads to the statement upload and the not-available marker ends the flow, both after a
   * toast. Any other value, even an empty one, asks for consent to instant verification.
   */
  async goOn() {
    const { yodleeFlag, bankABANumber } = this.props.account;
    const { ShowToast } = this.context;
    if (yodleeFlag === 'N' || yodleeFlag === messages.FLAG_NA) {
      ShowToast(ACCOUNT_ADDED);
      if (yodleeFlag === 'N') this.setState({ proof: 'statement' });
      else await this.leaveForStart();
      return;
    }
    storePrefData(StorageKey.ABA_ROUTING_NO, bankABANumber);
    this.setState({ proof: 'consent' });
  }

  /** Returns to the page where the customer started to add the account. */
  async leaveForStart() {
    const isFromList = await this.forgetStart();
    this.props.navigation.navigate(isFromList ? 'ManageMyAccounts' : 'SelectAccountDetails');
  }

  /**
   * Reads where the customer started before removing the entry, so the origin can be used only
   * once.
   */
  async forgetStart() {
    const start = await getPrefData(StorageKey.FROM_SCREEN);
    void removePrefData(StorageKey.FROM_SCREEN);
    return start === 'manage-my-account';
  }

  /**
   * Runs after consent. The account is registered by now, so no outcome here undoes that.
   */
  askPartner = () =>
    this.once(async () => {
      // Closes the consent popup before the request starts.
      this.setState({ proof: undefined });
      const { account, makeAPICall, navigation } = this.props;
      try {
        const customer = await readCustomer();
        const currencyId = await readCurrencyId();
        const request = verifyBankDetails(customer, currencyId, account, this.registered?.id);
        const reply = await ask(makeAPICall, request);
        // Only the verification was refused. The toast says that the account was added, and the
        // customer stays on the page.
        if (!isSuccess(reply.status)) {
          this.context.ShowToast(errorToast(messages.BANK_ACCOUNT_ADDED_SUCCESS));
          return;
        }
        this.context.ShowToast({ message: messages.VERIFIED_ADDED_SUCCESS });
        // The result isn't needed, as both ways from here end at the list of accounts.
        await this.forgetStart();
        if (partnerAddress(reply)) {
          // Stored before the visit begins, so that the hand-off is in place when the partner's
          // pages open.
          await storeHandOff(reply, this.target);
          this.setState({ partnerVisit: reply });
        } else {
          this.setState({ proof: 'statement' });
        }
      } catch (failure) {
        // Customers who have already gone elsewhere aren't pulled to another page.
        if (this.tellOf(failure)) navigation.navigate('SelectAccountDetails');
      }
    });

  /** Reports a failure in a toast. Returns false if the page was left: nobody is waiting. */
  tellOf(failure: unknown) {
    if (failure instanceof PageLeftError) return false;
    this.context.ShowToast(errorToast(TECHNICAL_FAILURE));
    return true;
  }

  /**
   * After a refusal by the service the customer stays and can correct the details. If the account
   * exists already, correcting it here is pointless, so the list opens.
   */
  closeRefusal = () => {
    this.setState({ refusal: undefined });
    if (this.registered) this.showAccounts();
  };

  showAccounts = () => this.props.navigation.navigate('ManageMyAccounts');

  onCloseWebView = () => {
    this.setState({ partnerVisit: undefined });
    this.props.navigation.navigate('ManageMyAccounts', { callBack: true });
  };

  override render() {
    // A bank without a name is shown with the not-available text, since the first step lets such
    // accounts through.
    const { account, measure, navigation } = this.props;
    const { isChecked, checkError } = this.state;
    const isWide = !isBelowLaptop(measure);
    const half = isWide && styles.half;
    return (
      <PartnerPages visit={this.state.partnerVisit} onClose={this.onCloseWebView}>
        <FormStep
          {...this.props}
          title={messages.BANK_ACCOUNT_REVIEW}
          back={{
            label: messages.BUTTON_TITLE.BACK,
            nativeID: 'remitter_review_account_back',
            onPress: () => navigation.navigate('AccountDetails'),
          }}
          next={{
            label: messages.BUTTON_TITLE.VERIFY_ACCOUNT,
            nativeID: 'remitter_review_account_verify',
            onPress: this.onPressVerify,
          }}
        >
          <View style={isWide && styles.sections}>
            <SummarySection
              title={texts.BASIC_BANK_DETAILS}
              rows={[
                [texts.BANK_ABA_ROUTING_NUMBER, account.bankABANumber],
                [texts.REMITTER_BANK_NAME, account.remitterBankName || messages.FLAG_NA],
                [texts.ACCOUNT_TYPE, account.selectedAccountType?.value],
              ]}
              onEdit={() => navigation.navigate('NewAddAccount')}
              style={half}
            />
            <SummarySection
              title={messages.MY_ACCOUNT_DEATILS}
              rows={[
                [texts.ACCOUNT_NUMBER, account.accountNumber],
                [texts.NICK_NAME, account.nickName],
              ]}
              onEdit={() => navigation.navigate('AccountDetails')}
              style={half}
            />
          </View>
          <AchAuthorisation isChecked={isChecked} error={checkError} onPress={this.toggleCheck} />
        </FormStep>
        {this.renderDialog()}
      </PartnerPages>
    );
  }

  /**
   * Shows one dialog at a time, and a refusal comes before any proof. With neither set, the result
   * is false, which React renders as nothing.
   */
  renderDialog() {
    const { makeAPICall, measure } = this.props;
    const { refusal, proof } = this.state;
    if (refusal) {
      return (
        <AccountVerificationPopup message={refusal} onClose={this.closeRefusal} measure={measure} />
      );
    }
    if (proof === 'consent') {
      return (
        <InstantVerificationConsentPopup
          onCancel={this.showAccounts}
          onAccept={this.askPartner}
          measure={measure}
        />
      );
    }
    // A failed upload only closes the dialog; pressing verify again goes through `goOn` once more.
    return (
      proof === 'statement' && (
        <StatementUpload
          account={this.target}
          customerType="newuser"
          onCancel={this.showAccounts}
          onDone={this.showAccounts}
          onFail={() => this.setState({ proof: undefined })}
          makeAPICall={makeAPICall}
          measure={measure}
        />
      )
    );
  }
}

const styles = StyleSheet.create({
  sections: { flexDirection: 'row', gap: 64 },
  half: { flex: 1 },
});

export default newAccountStep('SenderReceipt', SenderReceipt);
