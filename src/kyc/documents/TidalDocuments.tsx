/*
 * Asks for a single document about the source of funds and uploads it. The shared list and form
 * helpers expect several rows, so the one row in the state is wrapped in an array wherever they
 * are used. Nothing is loaded beforehand, and there is no closing message: a successful upload
 * leads straight to the account selection.
 */
import { Component } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { errorToast } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { InfoTipMenu } from '#/ui/InfoTipMenu';
import { type DocumentRow, fileNote } from './documentRows';
import { DocumentList } from './DocumentList';
import { DocumentsPage } from './DocumentsPage';
import { DocumentTitle } from './DocumentTitle';
import { sendDocuments } from './sendDocuments';
import { byRow, documentForm, uploadTidalDocument } from './uploadRequests';

type Props = AppScreenProps<'TidalDocuments'> & ScreenWrapperProps;

interface State {
  row: DocumentRow;
}

/**
 * Passed to the sending helper in place of the general upload message that the business pages use.
 */
const thanks =
  'Thank you for submitting documents. Your documents will be verified within 2 business days. Kindly proceed with initiating the transaction.';

/** Asks for the document that proves where the money of a wire transfer comes from. */
class TidalDocuments extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  /**
   * The name appears as the document's title and also labels the file control.
   */
  override state: State = { row: { name: 'Source of Funds document' } };

  /**
   * The index can be ignored, as there is only one row. A removal arrives as an undefined file,
   * which overwrites the old one when spread, while the name is kept.
   */
  change = (_index: number, change: Partial<DocumentRow>) =>
    this.setState(({ row }) => ({ row: { ...row, ...change } }));

  submit = async () => {
    const rows = [this.state.row];
    // Checked before the customer is read and the form is built, so an empty submission ends with
    // the toast.
    if (!this.state.row.file) {
      this.context.ShowToast(errorToast('Please upload document'));
      return;
    }
    const { userId, custId } = await readCustomer();
    // Later keys override earlier ones, so the login and the customer id take precedence over the
    // row's fields.
    const form = documentForm(rows, { ...byRow(rows), login: encodeBase64(userId), custId });
    const { makeAPICall, navigation } = this.props;
    const request = uploadTidalDocument(form);
    // An unsuccessful upload keeps the customer here, with the file still selected.
    if (!(await sendDocuments(makeAPICall, this.context, request, { thanks }))) return;
    // The upload takes time, and the customer may have gone elsewhere by then; replacing the page
    // would pull them away from it. If no visits are tracked, they count as present. Replacing,
    // unlike navigating, doesn't leave the finished form behind in the history.
    if (!makeAPICall.visits?.isAway) navigation.replace('SelectAccountDetails');
  };

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    // The limit is stated twice, in the note and for the list, and both have to stay at the same
    // number.
    return (
      <DocumentsPage
        {...{ navigation, makeAPICall, measure }}
        title="Tidal Document"
        heading="Please upload proof of the Source of your funds"
        notes={['*Please ignore if documents have already been shared before', fileNote(5)]}
        next={{
          label: messages.BUTTON_TITLE.SUBMIT,
          nativeID: 'paystub_document_upload_button',
          onPress: this.submit,
        }}
      >
        <DocumentList rows={[this.state.row]} megabytes={5} onChange={this.change}>
          {({ name }) => (
            <DocumentTitle name={name} tip={<InfoTipMenu OptionsField={messages.PayStub_Info} />} />
          )}
        </DocumentList>
      </DocumentsPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(TidalDocuments);
