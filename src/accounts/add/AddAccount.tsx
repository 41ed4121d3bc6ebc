/*
 * Collects a customer's bank details, looks up the bank's name once the routing number is
 * complete, and checks the rest by the form's rules when asked to verify. The look-up is the only
 * request made here directly, and its result is display only. A successful check unlocks the way
 * onwards. That way depends on how the page was opened: as part of a sign-up it ends in the
 * section with reasons for the transfer, otherwise in back and confirm buttons.
 */
import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { tryAsk } from '#/core/screen/ask';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentWithFetcher, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { CurrencyConverterHeader } from '#/payment/confirm/CurrencyConverterHeader';
import { AppText } from '#/ui/AppText';
import { ExplainedField } from '#/ui/ExplainedField';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { ReadOnlyField } from '#/ui/ReadOnlyField';
import { StepButtons } from '#/ui/StepButtons';
import { contentStyles } from '#/ui/styles/contentStyles';
import { formStyles } from '#/ui/styles/formStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isNarrow, responsive } from '#/ui/styles/responsive';
import { WhiteButton } from '#/ui/WhiteButton';
import { AccountTypeField } from './AccountTypeField';
import {
  type LocalAccount,
  localAccountErrors,
  localAccountRules,
  lookUpCountries,
  noLocalAccount,
} from './localAccountRules';
import { retrieveBankNameByRtno } from './newAccountRequests';
import { ReasonsForTransferSection, SignUpProgress } from './SignUpSections';

type Props = AppScreenProps<'AddAccount'> & ScreenWrapperProps;

/**
 * Adds this page's parameters to the shared route table, so that `params.from` is typed in
 * `render`.
 */
declare module '#/core/navigation/types' {
  interface RouteParams {
    /** "from-signup" shows the page as the last step of a sign-up. */
    AddAccount: { from?: string };
  }
}

/**
 * The bank's name is kept apart from the form, because it comes from the service and the customer
 * can't edit it.
 */
interface State {
  form: Form<LocalAccount>;
  remitterBankName: string;
  verifySuccess: boolean;
  /** Stays true once the details were valid, whatever is changed later. */
  canSubmit: boolean;
}

const texts = messages.SENDER_DETAILS;

/** Checks the details of a bank account in the app. Other pages register accounts. */
class AddAccount extends Component<Props, State> {
  override state: State = {
    form: newForm(noLocalAccount),
    remitterBankName: '',
    verifySuccess: false,
    canSubmit: false,
  };

  /**
   * The errors are computed from the current values alone, so the bank look-up has no say in
   * whether the details are valid.
   */
  form = bindForm(this, localAccountRules, ({ values }) => localAccountErrors(values));

  /**
   * The form takes the text first, since `findBank` later compares its number with the one in the
   * form. Only exactly nine digits start a look-up: "90000001" sends nothing, "900000011" does.
   */
  onChangeNumber = (text: string) => {
    this.form.field('bankABANumber').onChangeText(text);
    if (/^\d{9}$/.test(text)) void this.findBank(text);
  };

  /**
   * Fills in the bank's name if the service knows it. In every other case it returns without
   * touching the state or showing an error, as the customer can go on without the name.
   */
  async findBank(number: string) {
    const { resCountryId } = await readCustomer();
    const request = retrieveBankNameByRtno(lookUpCountries[String(resCountryId)], number);
    const reply = await tryAsk(this.props.makeAPICall, request, { isSilent: true });
    // The customer may have typed on while the request was running. If "900000011" has become
    // "90000001" by now, the reply belongs to the old number and is dropped.
    if (number !== this.state.form.values.bankABANumber || !isSuccess(reply?.status)) return;
    const { bankName, yodleeFlag1 } = { ...reply };
    // A name is taken over only together with the flag "Y"; a blank name or the not-available
    // marker counts as no name.
    if (yodleeFlag1 !== 'Y' || !bankName || bankName === messages.FLAG_NA) return;
    this.setState({ remitterBankName: bankName });
  }

  /**
   * Runs the form's check and swaps the verify button for the success message if it passes. No
   * request is sent.
   */
  verfyAccountDetails = () => {
    const verifySuccess = this.form.check();
    // The updater form reads the latest `canSubmit`, so a failed check can't take back an earlier
    // success: true || false stays true.
    this.setState(({ canSubmit }) => ({ verifySuccess, canSubmit: canSubmit || verifySuccess }));
  };

  navigateToManageMyBankAccount = () => this.props.navigation.navigate('ManageMyAccounts');

  override render() {
    const { navigation, makeAPICall, measure, params } = this.props;
    const { verifySuccess, canSubmit } = this.state;
    const isSignUp = params.from === 'from-signup';
    const isWide = !isNarrow(measure);
    // A wide sign-up has the currency converter header instead of a title. The expression is then
    // false, which `title || undefined` turns into no title at all.
    const title = isSignUp ? !isWide && messages.SEND_MONEY : messages.ADD_BANK_ACCOUNT;
    return (
      <SignedInPage title={title || undefined} navigation={navigation} makeAPICall={makeAPICall}>
        {isSignUp && isWide && <CurrencyConverterHeader {...this.props} />}
        <View style={responsive(contentStyles, 'page', measure)}>
          {(isSignUp || Platform.OS !== 'web') && <SignUpProgress measure={measure} />}
          <View style={[contentStyles.card, responsive(formStyles, 'card', measure)]}>
            {this.renderFields()}
            {verifySuccess ? (
              <AppText role="status" style={styles.success}>
                ✓ Bank account verification successful
              </AppText>
            ) : (
              <WhiteButton containerStyle={styles.verify} onPress={this.verfyAccountDetails}>
                {messages.BUTTON_TITLE.VERIFY_BANK_ACCOUNT}
              </WhiteButton>
            )}
            {isSignUp ? (
              <ReasonsForTransferSection
                styleWidth={measure}
                pageOpacity={canSubmit ? '1' : '0.5'}
                disableButton={!canSubmit}
              />
            ) : (
              <StepButtons
                back={{ label: messages.BACK, onPress: navigation.goBack }}
                next={{
                  label: messages.CONFIRM,
                  disabled: !canSubmit,
                  onPress: this.navigateToManageMyBankAccount,
                }}
              />
            )}
          </View>
        </View>
      </SignedInPage>
    );
  }

  renderFields() {
    // In the routing number field, `onChangeText` must stay after the spread: the later prop wins,
    // and with the form's own handler no look-up would start.
    const { field, set } = this.form;
    return (
      <Fields pairsFrom={768}>
        <ExplainedField
          {...field('bankABANumber')}
          onChangeText={this.onChangeNumber}
          placeholder={texts.BANK_ABA_ROUTING_NUMBER}
          tip={texts.BANK_ABA_ROUTING_NUMBER_INFO}
          keyboardType="number-pad"
          maxLength={texts.ABA_NUMBER_LEN}
        />
        <ReadOnlyField label={texts.REMITTER_BANK_NAME} value={this.state.remitterBankName} />
        <InputField
          {...field('accountNumber')}
          placeholder={texts.ACCOUNT_NUMBER}
          maxLength={texts.ACC_NUM_MAX_LEN}
        />
        <InputField
          {...field('confirmAccountNumber')}
          placeholder={texts.CONFIRM_ACCOUNT_NUMBER}
          maxLength={texts.ACC_NUM_MAX_LEN}
        />
        <AccountTypeField
          {...field('accountType')}
          onSelect={(type) => set({ accountType: type })}
        />
        <InputField {...field('accountNickname')} placeholder={texts.NICK_NAME} />
      </Fields>
    );
  }
}

const styles = StyleSheet.create({
  verify: { alignSelf: 'flex-start', width: 200 },
  success: { paddingVertical: 12, fontSize: fontSizes.body, color: palette.success },
});

export default hocComponentWithFetcher()(AddAccount);
