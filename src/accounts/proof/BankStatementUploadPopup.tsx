/*
 * Popup that collects a bank statement file and hands it to its owner. The chosen file and the
 * errors live in the component's state: choosing a file clears the errors, and submitting without
 * one sets an error instead of calling `onSubmit`. The upload block is drawn either in the footer
 * or in the content, depending on the width, while `isNew` selects the introduction and adds the
 * explanation of the test deposits.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { FileField } from '#/ui/FileField';
import type { PickedFile } from '#/ui/pickFile';
import { ExternalLink } from '#/ui/ExternalLink';
import { PopupCard } from '#/ui/PopupCard';
import { StepButtons } from '#/ui/StepButtons';
import { fontSizes, palette } from '#/ui/styles/palette';
import { PopupLayoutStyles } from '#/ui/styles/PopupLayoutStyles';
import { isNarrow, responsive } from '#/ui/styles/responsive';
import { SubDollarProcessInfo } from './SubDollarProcessInfo';

interface Props {
  /** The account was never verified: two test deposits follow an accepted statement. */
  isNew: boolean;
  /** Why the last statement was refused. */
  refusal?: string;
  /**
   * Runs for the card's own close control and for "Cancel"; a chosen file isn't passed on.
   */
  onClose: () => void;
  /**
   * Called only with a chosen file. The popup neither closes itself nor clears its state
   * afterwards, so the owner decides what follows.
   */
  onSubmit: (file: PickedFile) => void;
  measure: Measure;
}

interface State {
  file?: PickedFile;
  /**
   * Starts as a copy of the prop so that choosing another file can clear it without the owner's
   * help.
   */
  refusal?: string;
  /** "Submit" was pressed without a file. */
  isFileMissing?: boolean;
}

/**
 * Shown when `isNew` is false; new accounts get two lines from the message table instead.
 */
const otherIntroduction =
  'To initiate the account verification process, upload your bank account statement of atleast 1 month and click "Submit". On successful verification of your bank account statement, the account will be enabled.';

/** Asks for a statement of one of the customer's own accounts. */
export class BankStatementUploadPopup extends Component<Props, State> {
  /**
   * The prop is read once, when the component is constructed. A refusal that arrives later shows
   * only if the popup is mounted anew, for example under another key.
   */
  override state: State = { refusal: this.props.refusal };

  /** A new file clears the errors about the last one. */
  choose = (file: PickedFile) => this.setState({ file, refusal: undefined, isFileMissing: false });

  /**
   * An arrow function keeps `this` bound when it is passed on as `onPress`.
   */
  submit = () => {
    const { file } = this.state;
    // setState merges, so a refusal already on show stays next to the new error until a file is
    // chosen.
    if (file) this.props.onSubmit(file);
    else this.setState({ isFileMissing: true });
  };

  override render() {
    const { isNew, onClose, measure } = this.props;
    const { refusal, isFileMissing } = this.state;
    // Either entry may be false or undefined, and the filter in the footer drops those. With a
    // refusal and no file, pressing "Submit" gives two lines, the missing file first; with neither
    // error the text is empty.
    const errors = [isFileMissing && messages.ERROR_EMPTY_UPLOAD_DOCUMENT, refusal];
    // The footer doesn't scroll. On narrow screens, the text would push the upload out of sight.
    const staysInSight = isNarrow(measure);
    return (
      <PopupCard
        title={messages.ACCOUNT_VERIFICATION}
        cardStyle={responsive(PopupLayoutStyles, 'popup_width_height', measure)}
        onClose={onClose}
        footer={
          <>
            {staysInSight && this.renderUpload()}
            <AppText aria-live="polite" style={[PopupLayoutStyles.error, styles.error]}>
              {errors.filter(Boolean).join('\n')}
            </AppText>
            <StepButtons
              back={{ label: messages.BUTTON_TITLE.CANCEL, onPress: onClose }}
              next={{ label: messages.BUTTON_TITLE.SUBMIT, onPress: this.submit }}
            />
          </>
        }
      >
        <View style={styles.content}>
          <AppText role="heading" aria-level={3} style={styles.heading}>
            {messages.BANK_ACCOUNT_STATEMENT_VERIFICATION}
          </AppText>
          {isNew ? (
            <>
              <AppText style={styles.text}>
                {messages.BANK_ACCOUNT_STATEMNT_VERIFICATION_LINE_1}
              </AppText>
              <AppText style={styles.text}>
                {messages.BANK_ACCOUNT_STATEMNT_VERIFICATION_LINE_2}
              </AppText>
            </>
          ) : (
            <AppText style={styles.text}>{otherIntroduction}</AppText>
          )}
          <AppText style={[styles.text, styles.note]}>{messages.PLEASE_NOTE}</AppText>
          {!staysInSight && this.renderUpload()}
          {isNew && (
            <>
              <AppText role="heading" aria-level={3} style={styles.heading}>
                {messages.SUB_DOLLAR_VERIFICATION_PROCESS}
              </AppText>
              <SubDollarProcessInfo measure={measure} />
            </>
          )}
          <AppText style={styles.text}>
            {messages.TIMELINE_EXCLUDE}
            <ExternalLink url={webPages.bankingHolidays} style={styles.text}>
              {messages.BANKING_HOLIDAYS_LIST_TITLE}
            </ExternalLink>
          </AppText>
        </View>
      </PopupCard>
    );
  }

  /**
   * `render` calls this from two places under opposite conditions, so exactly one upload field
   * exists at a time. Because the file is kept in this component's state and not in the field, the
   * choice survives when a change of width moves the block between footer and content. Removing
   * the file needs no clearing of errors, since `choose` has already done that.
   */
  renderUpload() {
    const { file } = this.state;
    return (
      <View>
        <AppText style={[styles.text, styles.bold]}>{messages.UPLOAD_REQUEST}</AppText>
        <View
          style={[responsive(PopupLayoutStyles, 'uploadRow', this.props.measure), styles.upload]}
        >
          <View style={styles.document}>
            <AppText style={styles.text}>{messages.BANK_ACCOUNT_STATEMENT}</AppText>
            <AppText style={styles.formats}>{messages.UPLOAD_NOTE}</AppText>
          </View>
          <View style={!isNarrow(this.props.measure) && styles.file}>
            <FileField
              label={messages.BANK_ACCOUNT_STATEMENT}
              file={file}
              onChoose={this.choose}
              onRemove={() => this.setState({ file: undefined })}
            />
          </View>
        </View>
      </View>
    );
  }
}

/**
 * The `file` limit of 260 applies on wider screens only; `renderUpload` passes false instead on
 * narrow ones, which React Native ignores as a style.
 */
const styles = StyleSheet.create({
  content: { gap: 16 },
  heading: {
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: palette.orange,
    fontSize: fontSizes.body,
    fontWeight: 'bold',
    color: palette.orange,
  },
  text: { fontSize: fontSizes.information, lineHeight: 21 },
  bold: { fontWeight: 'bold' },
  note: { fontWeight: 'bold', color: palette.orange },
  upload: { marginTop: 12 },
  document: { flexGrow: 1, flexShrink: 1 },
  formats: { fontSize: fontSizes.note, color: palette.noteText },
  file: { maxWidth: 260 },
  error: { textAlign: 'center' },
});
