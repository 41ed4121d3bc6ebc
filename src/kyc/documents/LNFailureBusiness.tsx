/*
 * Loads the list of documents that a business must supply after a failed check, collects the files
 * and uploads them. Mounting starts the load, whose reply is turned into rows; a failure shows a
 * retry notice that runs the same load again. Files chosen in the list are merged into those rows,
 * and submitting checks them, builds a form and sends it. Afterwards the customer is either taken
 * onward or shown the closing message.
 */
import { Component } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { PageLeftError } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess } from '#/core/transport/request';
import { RetryNotice } from '#/ui/RetryNotice';
import {
  allRemedies,
  lnBusinessFailureCheck,
  missingFiles,
  remediesFor,
  type BusinessRow,
} from './businessDocuments';
import { changeRow, type DocumentRow } from './documentRows';
import { DocumentList } from './DocumentList';
import { DocumentsPage } from './DocumentsPage';
import { DocumentTitle } from './DocumentTitle';
import { goOnAfterSignIn, sendDocuments, UPLOADED } from './sendDocuments';
import { byRow, documentForm, lnFailureKYC } from './uploadRequests';

type Props = AppScreenProps<'LNFailureBusiness'> & ScreenWrapperProps;

interface State {
  /** Undefined until the service has said what it needs. */
  rows?: BusinessRow[];
  /**
   * Set when the check was refused or threw an error. It also ends the loading state, so the
   * buttons appear beside the retry notice.
   */
  hasFailed: boolean;
  isDone: boolean;
}

/** Asks for the documents that can remedy a business's failed identity check. */
class LNFailureBusiness extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * Only gives the inherited context a type; it creates no field.
   */
  declare context: AppContextValue;

  override state: State = { hasFailed: false, isDone: false };

  override componentDidMount() {
    void this.load();
  }

  load = async () => {
    // Takes the notice away during a retry. As long as there are no rows, this also hides the
    // buttons again.
    this.setState({ hasFailed: false });
    const { custId } = await readCustomer();
    try {
      const reply = await ask(this.props.makeAPICall, lnBusinessFailureCheck(custId));
      if (isSuccess(reply.status)) this.setState({ rows: remediesFor(reply) });
      else this.setState({ hasFailed: true });
    } catch (failure) {
      // Leaving the page ends the request with this error, which is no failure to report.
      if (!(failure instanceof PageLeftError)) this.setState({ hasFailed: true });
    }
  };

  /**
   * Works from the latest rows, because a file is reported only after an asynchronous check and
   * another row may have changed in the meantime.
   */
  change = (index: number, change: Partial<DocumentRow>) =>
    this.setState(({ rows = [] }) => ({ rows: changeRow(rows, index, change) }));

  submit = async () => {
    const { makeAPICall } = this.props;
    // Rows are undefined if the check failed, though the buttons are visible then. The full set of
    // remedies is judged in that case.
    const { rows = allRemedies } = this.state;
    const objection = missingFiles(rows);
    if (objection) {
      this.context.ShowToast(errorToast(objection));
      return;
    }
    const { userId, custId } = await readCustomer();
    // The login and the customer id come after the fields made from the rows, so they win if a key
    // occurs twice.
    const form = documentForm(rows, { ...byRow(rows), login: encodeBase64(userId), custId });
    const request = lnFailureKYC(form);
    // If sending didn't succeed, the state stays as it is and the chosen files are kept for
    // another attempt.
    if (!(await sendDocuments(makeAPICall, this.context, request, { thanks: UPLOADED }))) return;
    // The closing message appears only if this call didn't take the customer onward.
    if (!(await goOnAfterSignIn(this.props, 'SendMoneyForRegUser'))) {
      this.setState({ isDone: true });
    }
  };

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { rows, hasFailed, isDone } = this.state;
    return (
      <DocumentsPage
        {...{ navigation, makeAPICall, measure, isDone }}
        isLoading={!rows && !hasFailed}
        title="Upload Documents"
        heading="Kindly upload below documents to expedite the ongoing profile verification process"
        next={{
          label: messages.BUTTON_TITLE.SUBMIT,
          nativeID: 'ln_failure_business_upload_document_submit',
          onPress: this.submit,
        }}
      >
        <DocumentList
          rows={rows ?? []}
          megabytes={5}
          nativeID="ln_failure_business_document_upload"
          onChange={this.change}
        >
          {({ name }) => <DocumentTitle name={name} />}
        </DocumentList>
        {hasFailed && <RetryNotice onPress={() => void this.load()} />}
      </DocumentsPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(LNFailureBusiness);
