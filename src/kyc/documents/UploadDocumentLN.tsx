/*
 * Collects an individual's proofs of birth date, address and social security number and sends the
 * files in one request. On mounting, it reads the customer and the stored transfer type, which
 * settle whether the risk question appears and whether the documents are required or free. The
 * isFree flag then steers the checks, the fields drawn, the details and the request. After a
 * successful upload the customer is either taken onward or the page is marked as done.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageHandle } from '#/chrome/PageFrame';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { rateRisk } from '#/sendmoney/home/customerAnswers';
import { RiskRatingPopup } from '#/sendmoney/home/RiskRatingPopup';
import { AppText } from '#/ui/AppText';
import { FieldNote } from '#/ui/FieldFace';
import { InputField } from '#/ui/InputField';
import { SelectField } from '#/ui/SelectField';
import { fontSizes } from '#/ui/styles/palette';
import { changeRow, type DocumentRow, fileNote } from './documentRows';
import { DocumentList } from './DocumentList';
import { DocumentsPage } from './DocumentsPage';
import {
  chooseKind,
  freeDocuments,
  freeDocumentsError,
  identityDocuments,
  kindsFor,
  typedNumberError,
  withIdentityErrors,
  type IdentityRow,
} from './identityDocuments';
import { goOnAfterSignIn, sendDocuments } from './sendDocuments';
import {
  byDocumentName,
  byFileName,
  documentForm,
  uploadDocuments,
  uploadDocumentsIndividual,
} from './uploadRequests';

type Props = AppScreenProps<'UploadDocumentLN'> & ScreenWrapperProps;

interface State {
  rows: IdentityRow[];
  /** No documents are due. The customer then also types the number of the social security card. */
  isFree: boolean;
  number: string;
  numberError?: string;
  /** The service still needs to know whether the customer works in a cash-intensive occupation. */
  asksForRisk: boolean;
  /**
   * Set when the upload succeeded but goOnAfterSignIn gave a falsy result, so the customer stays
   * on this page.
   */
  isDone: boolean;
}

/** Asks for the documents that an individual's identity check requires. */
class UploadDocumentLN extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    rows: identityDocuments,
    isFree: false,
    number: '',
    asksForRisk: false,
    isDone: false,
  };

  once = oneAtATime();
  page = createRef<PageHandle>();

  override componentDidMount() {
    void this.load();
  }

  async load() {
    const { riskFlag } = await readCustomer();
    this.setState({ asksForRisk: riskFlag === 'NA' });
    // The parameters are lost when the browser reloads the page.
    const transfer = await getPrefData(StorageKey.TRANSFER_TYPE);
    // The stored status wins over the route parameter, which counts only when the stored one is
    // null or undefined.
    const lnStatus = transfer?.lnStatus ?? this.props.params.lnStatus;
    // Only "defaultTransfer" makes the documents free. With another status or none, the page keeps
    // the required rows it started with.
    if (lnStatus === 'defaultTransfer') this.setState({ rows: freeDocuments, isFree: true });
  }

  /**
   * Inside this method the bare name rateRisk means the imported function, so the call below is
   * not recursive.
   */
  rateRisk = async (answer: 'Y' | 'N') => {
    const { details } = await readCustomer();
    await rateRisk(this.props.makeAPICall, this.context, answer, details?.emailId);
  };

  /**
   * Builds on the newest rows through the updater form, so a change that arrives late doesn't undo
   * other edits.
   */
  change = (index: number, change: Partial<DocumentRow>) =>
    this.setState(({ rows }) => ({ rows: changeRow(rows, index, change) }));

  /**
   * Choosing an address kind clears the errors of all rows, while choosing an identity kind such
   * as Passport clears only its own row's error.
   */
  chooseKind = (index: number, kind: string) =>
    this.setState(({ rows }) => ({ rows: chooseKind(rows, index, kind) }));

  /**
   * Text with anything but digits is ignored as a whole, so typing "12a" leaves "12". The message
   * is renewed with each accepted change: it stays through the eighth digit and goes at the ninth.
   */
  onChangeNumber = (number: string) => {
    if (/^\d*$/.test(number)) this.setState({ number, numberError: typedNumberError(number) });
  };

  submit = () => this.once(this.upload);

  upload = async () => {
    if (!this.check()) return;
    // The check alters nothing in the rows but their errors, so the names and files read here are
    // right even if its setState is still pending.
    const { rows, isFree, number } = this.state;
    const { custId, details } = await readCustomer();
    // Free documents are described by their kinds, as doc1 and doc2, and required ones by their
    // file names, as file1 and file2. The request chosen below has to match.
    const form = documentForm(rows, {
      ...(isFree ? byDocumentName(rows) : byFileName(rows)),
      login: encodeBase64(details?.emailId),
      custId,
      srNumber: number,
    });
    const { makeAPICall } = this.props;
    const request = isFree ? uploadDocuments(form) : uploadDocumentsIndividual(form);
    // A failed send ends here with the rows and the number untouched, so the customer can submit
    // again.
    if (!(await sendDocuments(makeAPICall, this.context, request, { isBrief: true }))) return;
    if (!(await goOnAfterSignIn(this.props, 'SendMoneyForRegUser'))) {
      this.setState({ isDone: true });
    }
  };

  /** Shows the errors; returns true if there are none. */
  check() {
    const { rows, isFree, number } = this.state;
    if (isFree) {
      // Looks at the last row's file first, then at the number; files in the other rows are
      // optional. The single message appears at the number field, even when it is the file that is
      // missing.
      const numberError = freeDocumentsError(rows, number);
      this.setState({ numberError });
      return !numberError;
    }
    // Each row needs a file and a kind. The social security row has its name from the start, so it
    // can lack only the file.
    const checked = withIdentityErrors(rows);
    this.setState({ rows: checked });
    // The first document may be out of view, far above the button.
    if (checked[0]?.error) this.page.current?.scrollToTop();
    return checked.every(({ error }) => !error);
  }

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { rows, isFree, asksForRisk, isDone } = this.state;
    return (
      <>
        <DocumentsPage
          ref={this.page}
          {...{ navigation, makeAPICall, measure, isDone }}
          title="Upload Documents"
          heading="Kindly upload below documents to expedite the ongoing profile verification process"
          notes={[`${fileNote(5)} Please ensure that the documents are not password protected.`]}
          back={
            isFree
              ? {
                  label: messages.BUTTON_TITLE.CANCEL,
                  nativeID: 'ln_failure_individual_upload_document_cancel',
                  onPress: () => navigation.navigate('SendMoneyForRegUser'),
                }
              : undefined
          }
          next={{
            label: messages.BUTTON_TITLE.SUBMIT,
            nativeID: 'ln_failure_individual_upload_document_submit',
            onPress: this.submit,
          }}
        >
          <DocumentList
            rows={rows}
            megabytes={5}
            nativeID="individual_ln_document_upload"
            onChange={this.change}
          >
            {this.renderKind}
          </DocumentList>
          {isFree && this.renderNumber()}
        </DocumentsPage>
        <RiskRatingPopup
          visible={asksForRisk}
          measure={measure}
          onPressClose={() => this.setState({ asksForRisk: false })}
          accountVerify={({ riskRateValue }) => void this.rateRisk(riskRateValue)}
        />
      </>
    );
  }

  /**
   * The required social security row has a fixed kind, so its name is plain text with any error
   * below it. The other rows offer a choice, and kindsFor needs the whole list to leave out
   * address kinds already taken. As an arrow property, this method keeps its "this" when
   * DocumentList calls it.
   */
  renderKind = (row: IdentityRow, index: number) => {
    const { rows, isFree } = this.state;
    if (row.label === 'ssn' && !isFree) {
      return (
        <>
          <View style={styles.name}>
            <AppText style={styles.text}>{row.name}</AppText>
          </View>
          <FieldNote error={row.error} />
        </>
      );
    }
    return (
      <SelectField
        label={row.label === 'dob' ? 'Date Of Birth' : 'Address Proof'}
        value={row.name}
        error={row.error}
        choices={kindsFor(rows, row)}
        renderChoice={(kind) => kind}
        onSelect={(kind) => this.chooseKind(index, kind)}
      />
    );
  };

  /**
   * The limit of nine characters and the digits-only filter mean that the checks need to test only
   * for a length below nine.
   */
  renderNumber() {
    const { number, numberError } = this.state;
    return (
      <InputField
        placeholder="Social Security Card"
        value={number}
        error={numberError}
        keyboardType="numeric"
        maxLength={9}
        returnKeyType="done"
        onChangeText={this.onChangeNumber}
        onSubmitEditing={this.submit}
      />
    );
  }
}

const styles = StyleSheet.create({
  // Aligns the text with the fields above it.
  name: { justifyContent: 'flex-end', minHeight: 70, paddingBottom: 12 },
  text: { fontSize: fontSizes.body },
});

export default hocComponentFetcherWithLoader()(UploadDocumentLN);
