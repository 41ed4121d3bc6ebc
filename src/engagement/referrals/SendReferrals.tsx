/*
 * Collects the addresses of friends, sends them as one invitation, and shows the customer's own
 * referral code beside the form. Typed or pasted text runs through `invitationRules`, which moves
 * complete addresses into `tags` and leaves the rest in `email`; `endEmail` does the same for the
 * Enter key. `onSendReferral` checks the form, joins both parts into one text and reports the
 * outcome in a toast. The code is loaded once on mount, independently of the form.
 */
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import picture from '#/assets/images/referral.png';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { tryAsk } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { AppText } from '#/ui/AppText';
import { InputField } from '#/ui/InputField';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { SelectedFileChip } from '#/ui/SelectedFileChip';
import { contentStyles } from '#/ui/styles/contentStyles';
import { formStyles } from '#/ui/styles/formStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { laptop, responsive, variants } from '#/ui/styles/responsive';
import {
  checkInvitations,
  emailsOf,
  invitationRules,
  type Invitations,
  noInvitations,
  withTag,
} from './invitations';
import { myReferralsUniqueCode, sendReferal } from './referralRequests';

type Props = Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'>;

interface State {
  form: Form<Invitations>;
  referralCode: string;
}

/** Invites friends by email, and shows the customer's referral code. */
export class SendReferrals extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  /**
   * An empty `referralCode` means that the request is still running; `loadCode` replaces it with
   * the code or with "NA".
   */
  override state: State = { form: newForm(noInvitations), referralCode: '' };

  /**
   * Not to be confused with `this.state.form`: this one has the operations (`check`, `set`,
   * `field`), the state has the values they work on.
   */
  form = bindForm(this, invitationRules, checkInvitations);

  override componentDidMount() {
    void this.loadCode();
  }

  async loadCode() {
    const { custId } = await readCustomer();
    const request = myReferralsUniqueCode(custId);
    const reply = await tryAsk(this.props.makeAPICall, request, { isSilent: true });
    // Only the first row counts. If the request failed or the list is empty, `row` is undefined
    // and the code becomes "NA".
    const [row] = rowsOf(reply?.result, ['REFERCODE']);
    this.setState({ referralCode: row?.REFERCODE ?? 'NA' });
  }

  /** Enter completes an address too. */
  endEmail = () => {
    const { email, tags } = this.state.form.values;
    if (email && this.form.check()) this.form.set({ email: '', tags: withTag(tags, email) });
  };

  onSendReferral = async () => {
    // Passes with an empty field as long as there are tags, but not with an unfinished address in
    // the field, even if there are tags.
    if (!this.form.check()) return;
    const request = sendReferal(await readCustomer(), emailsOf(this.state.form.values));
    const reply = await tryAsk(this.props.makeAPICall, request, { outlivesPage: true });
    if (!reply) return;
    // This service reports success in `message`, where the reminder service uses `status`. On
    // failure, the same `message` is what the toast shows.
    const isSent = isSuccess(reply.message);
    this.context.ShowToast(
      isSent
        ? { message: 'Referral successfully sent', align: 'center' }
        : errorToast(reply.message),
    );
  };

  override render() {
    const { measure } = this.props;
    return (
      <View style={responsive(styles, 'blocks', measure)}>
        <View
          style={[
            contentStyles.card,
            responsive(formStyles, 'card', measure),
            responsive(styles, 'block', measure),
          ]}
        >
          <AppText role="heading" aria-level={2} style={styles.heading}>
            {messages.BETTER_RATE}
          </AppText>
          <AppText style={styles.text}>{messages.BETTER_RATE_INFO}</AppText>
          {this.renderEntry()}
          <OrangeGradientButton style={styles.caption} onPress={this.onSendReferral}>
            Send Referral
          </OrangeGradientButton>
        </View>
        <View style={[styles.code, responsive(styles, 'block', measure)]}>
          <Image
            source={picture}
            resizeMode="contain"
            style={responsive(styles, 'picture', measure)}
          />
          <AppText style={styles.codeText}>{messages.UNIQUE_CODE}</AppText>
          <AppText selectable aria-live="polite" style={[styles.codeText, styles.ownCode]}>
            {this.state.referralCode}
          </AppText>
        </View>
      </View>
    );
  }

  /**
   * Shows the complete addresses as removable chips above the field. A tag can serve as the key,
   * and removing it drops just one chip, because `withTag` lets no address in twice. Chips show
   * the trimmed text, since a tag keeps the space that completed it. The field has to pass that
   * trailing space on, as it is what tells the rule that an address is complete. `blurOnSubmit` is
   * off so that the next address can be typed right after Enter.
   */
  renderEntry() {
    const { tags } = this.state.form.values;
    return (
      <View>
        <View style={tags.length > 0 && styles.tags}>
          {tags.map((tag) => (
            <SelectedFileChip
              key={tag}
              text={tag.trim()}
              onCancel={() => this.form.set({ tags: tags.filter((other) => other !== tag) })}
              containerStyle={styles.tag}
              textStyle={styles.tagText}
              iconColor={palette.text}
            />
          ))}
        </View>
        <InputField
          {...this.form.field('email')}
          placeholder="Enter Email Address"
          autoFocus
          canSelect
          canPaste
          keepsTrailingSpaces
          autoCapitalize="none"
          returnKeyType="next"
          blurOnSubmit={false}
          onSubmitEditing={this.endEmail}
        />
      </View>
    );
  }
}

/**
 * On a laptop, both blocks start from 40% of the width and share what is left equally. The
 * `minHeight` of `ownCode` holds its place while the code is still empty, so the block doesn't
 * jump when it arrives.
 */
const styles = StyleSheet.create({
  // Puts the code above the invitation if there is no room beside it.
  blocks: { flexDirection: 'column-reverse', gap: 24 },
  ...variants('blocks', laptop, { flexDirection: 'row' }),
  block: {},
  ...variants('block', laptop, { flexGrow: 1, flexBasis: '40%' }),
  heading: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
  text: { fontSize: fontSizes.information, lineHeight: 22 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginVertical: 8 },
  tag: { maxWidth: '100%', paddingVertical: 6, backgroundColor: palette.greyButton },
  tagText: { fontSize: fontSizes.information, color: palette.text },
  caption: { fontWeight: 'bold' },
  code: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#fcf2ec',
  },
  picture: { width: 146, height: 100 },
  ...variants('picture', laptop, { width: 220, height: 150 }),
  codeText: { fontSize: fontSizes.subtitle, textAlign: 'center' },
  ownCode: { minHeight: 28, fontSize: fontSizes.title, fontWeight: 'bold' },
});
