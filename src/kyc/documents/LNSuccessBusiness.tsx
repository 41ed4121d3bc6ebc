/*
 * Collects the documents a business still owes after a successful check, and lets the customer
 * postpone them unless the service has frozen the account's state. The list is usable at once with
 * the standard company documents; the reply and the statuses stored on the device then refine it.
 * The owners flag from that reply is kept in the state because submitting needs it again. After an
 * upload the customer moves on or sees the closing message.
 */
import { Component } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { tryAsk } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess } from '#/core/transport/request';
import {
  companyDocuments,
  flagOf,
  lnBusinessSucessCheck,
  withStatuses,
  type BusinessRow,
} from './businessDocuments';
import { changeRow, type DocumentRow, fileNote } from './documentRows';
import { DocumentList } from './DocumentList';
import { DocumentsPage } from './DocumentsPage';
import { DocumentTitle } from './DocumentTitle';
import { goOnAfterSignIn, sendDocuments, UPLOADED } from './sendDocuments';
import { byRow, documentForm, lnSuccessKYC } from './uploadRequests';

type Props = AppScreenProps<'LNSuccessBusiness'> & ScreenWrapperProps;

interface State {
  /**
   * Never undefined, so the page needs no loading state.
   */
  rows: BusinessRow[];
  /** "N" for a business without owners to declare; undefined until the service has responded. */
  ownersFlag?: string;
  /** The documents can't be postponed any longer. */
  isFrozen: boolean;
  isDone: boolean;
}

/** Asks for the documents that a business still owes after passing its identity check. */
class LNSuccessBusiness extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { rows: companyDocuments, isFrozen: false, isDone: false };

  override componentDidMount() {
    void this.load();
  }

  async load() {
    const { custId } = await readCustomer();
    const reply = await tryAsk(this.props.makeAPICall, lnBusinessSucessCheck(custId));
    // Without a reply the initial rows stay, and postponing remains possible.
    if (!reply) return;
    const isKnown = isSuccess(reply.status);
    if (!isKnown) {
      this.context.ShowToast(errorToast('Unable to process your request please try again'));
    }
    // A refused reply still leads to the update below: the stored statuses are applied, but with
    // an undefined flag and without freezing.
    const ownersFlag = isKnown ? reply.BENEFIOWNERSFLAG : undefined;
    const statuses = await getPrefData(StorageKey.LN_SUCCESS_FILE_STATUS);
    // The customer may have picked a file while the request was running. Starting from the current
    // rows keeps that choice, where rows read before the request would lose it.
    this.setState(({ rows }) => ({
      rows: withStatuses(rows, statuses, ownersFlag),
      ownersFlag,
      isFrozen: isKnown && reply.KYCSTATUS_BUS === 'FREEZE',
    }));
  }

  /**
   * Merges into the latest rows, as the load and the file checks finish in no fixed order.
   */
  change = (index: number, change: Partial<DocumentRow>) =>
    this.setState(({ rows }) => ({ rows: changeRow(rows, index, change) }));

  submit = async () => {
    const { makeAPICall } = this.props;
    const { rows, ownersFlag } = this.state;
    // One file is enough: with three rows and a file in the second, the form is sent. The
    // remaining documents can follow later.
    if (!rows.some(({ file }) => file)) {
      this.context.ShowToast(errorToast('Please upload atleast one document'));
      return;
    }
    const { userId, custId } = await readCustomer();
    // The flag is derived from both the rows being sent and the owners flag of the last load,
    // which is undefined if that load brought no successful reply.
    const form = documentForm(rows, {
      ...byRow(rows),
      login: encodeBase64(userId),
      custId,
      flag: flagOf(rows, ownersFlag),
    });
    const request = lnSuccessKYC(form);
    // Stops here after an unsuccessful upload, leaving the rows and their files in place.
    if (!(await sendDocuments(makeAPICall, this.context, request, { thanks: UPLOADED }))) return;
    // Names the same page as "Submit Later" does, so both ways out of the form agree on the
    // destination.
    if (!(await goOnAfterSignIn(this.props, 'SelectAccountDetails'))) {
      this.setState({ isDone: true });
    }
  };

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { rows, isFrozen, isDone } = this.state;
    // A frozen state removes the back button altogether, leaving submission as the only step
    // button. The 5 in the note and the list's limit of 5 megabytes are separate values and must
    // be changed together.
    return (
      <DocumentsPage
        {...{ navigation, makeAPICall, measure, isDone }}
        title="KYC"
        heading="Kindly upload all the below documents within 30 days of registration to avoid suspension of your account"
        notes={[fileNote(5)]}
        back={
          isFrozen
            ? undefined
            : {
                label: 'Submit Later',
                onPress: () => navigation.navigate('SelectAccountDetails'),
              }
        }
        next={{
          label: messages.BUTTON_TITLE.SUBMIT,
          nativeID: 'ln_success_business_upload_document_submit',
          onPress: this.submit,
        }}
      >
        <DocumentList
          rows={rows}
          megabytes={5}
          nativeID="ln_success_business_document_upload"
          onChange={this.change}
        >
          {({ name, note }) => <DocumentTitle name={name} note={note} />}
        </DocumentList>
      </DocumentsPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(LNSuccessBusiness);
