/*
 * Lets customers name documents themselves, attach files and send them in one request. The rows
 * live in the component's state: edits from the list and the name fields replace them through one
 * method, and a submission checks them, reads the customer, builds a form and sends it. Whether
 * the sign-in asked for documents decides both the shape of the details and the request that
 * carries them, so those two choices must change together.
 */
import { Component, createRef } from 'react';
import type { PageHandle } from '#/chrome/PageFrame';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { InputField } from '#/ui/InputField';
import { changeRow, fileNote, type DocumentRow } from './documentRows';
import { DocumentList } from './DocumentList';
import { DocumentsPage } from './DocumentsPage';
import { namedDocuments, withNamingErrors } from './namedDocuments';
import { sendDocuments } from './sendDocuments';
import {
  byDocumentName,
  byFileName,
  documentForm,
  uploadDocuments,
  uploadDocumentsIndividual,
} from './uploadRequests';

type Props = AppScreenProps<'UploadDocument'> & ScreenWrapperProps;

interface State {
  rows: DocumentRow[];
  /** The sign-in has asked for documents. In the phone apps, later visits to the page keep this. */
  areDue: boolean;
}

/** Asks for documents that the customer names. */
class UploadDocument extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  /**
   * React calls this before each render, and the OR makes the flag stick: after one visit with
   * lnStatus, new params without it leave areDue true for as long as the component stays mounted.
   */
  static getDerivedStateFromProps({ params }: Props, { areDue }: State) {
    return { areDue: areDue || Boolean(params.lnStatus) };
  }

  /**
   * Edits go through changeRow, which copies the row instead of mutating it, so this shared
   * constant stays unchanged and can also reset the form after an upload.
   */
  override state: State = { rows: namedDocuments, areDue: false };

  /**
   * Shared by the button and the name field's submit key, so neither can start a second upload
   * while one is running.
   */
  once = oneAtATime();
  page = createRef<PageHandle>();

  override componentDidMount() {
    this.context.setContext({ lastLoginTime: '' });
  }

  change = (index: number, change: Partial<DocumentRow>) =>
    this.setState(({ rows }) => ({ rows: changeRow(rows, index, change) }));

  /**
   * Accepts ASCII letters, digits, spaces and an empty text. Any other character drops the whole
   * change: pasting "Tax-2024" leaves the old name in the field. An accepted name also clears the
   * row's error.
   */
  onChangeName = (name: string, index: number) => {
    if (/^[0-9a-zA-Z ]*$/.test(name)) this.change(index, { name, error: undefined });
  };

  submit = () => this.once(this.upload);

  upload = async () => {
    // The checked rows stay in a local variable because this.state may not hold them yet when the
    // lines below need them.
    const rows = withNamingErrors(this.state.rows);
    this.setState({ rows });
    // The first document may be out of view, far above the button.
    if (rows[0]?.error) this.page.current?.scrollToTop();
    if (rows.some(({ error }) => error)) return;

    const { areDue } = this.state;
    const { custId, details } = await readCustomer();
    // With a first row named "Tax return" that holds a.pdf, documents that are due give file1 as
    // "a.pdf"; otherwise the details give doc1Text as "Tax_return".
    const form = documentForm(rows, {
      ...(areDue ? byFileName(rows) : byDocumentName(rows, 'Text')),
      login: encodeBase64(details?.emailId),
      custId,
      srNumber: '',
    });
    const request = areDue ? uploadDocumentsIndividual(form) : uploadDocuments(form);
    const isSent = await sendDocuments(this.props.makeAPICall, this.context, request, {
      isBrief: true,
    });
    // Empty the form, so that the same files aren't sent twice.
    if (isSent) this.setState({ rows: namedDocuments });
  };

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    return (
      <DocumentsPage
        ref={this.page}
        {...{ navigation, makeAPICall, measure }}
        title="Upload Documents"
        heading="Kindly upload below documents to expedite the ongoing profile verification process"
        notes={[`${fileNote(3)} Please ensure that the documents are not password protected.`]}
        back={{
          label: messages.BUTTON_TITLE.CANCEL,
          nativeID: 'upload_document_cancel',
          onPress: () => navigation.navigate('SendMoneyForRegUser'),
        }}
        next={{
          label: messages.BUTTON_TITLE.SUBMIT,
          nativeID: 'upload_document_submit',
          onPress: this.submit,
        }}
      >
        <DocumentList
          rows={this.state.rows}
          megabytes={3}
          nativeID="profile_document_upload"
          onChange={this.change}
        >
          {({ name, error }, index) => (
            <InputField
              placeholder="Enter Document Name"
              value={name}
              error={error}
              maxLength={100}
              onChangeText={(text) => this.onChangeName(text, index)}
              onSubmitEditing={this.submit}
            />
          )}
        </DocumentList>
      </DocumentsPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(UploadDocument);
