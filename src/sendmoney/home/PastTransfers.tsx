/*
 * Shows the customer's past transfers and runs the steps that repeat one of them. A press on
 * "Repeat" first obtains the customer's details, then `mayRepeat` decides whether the confirmation
 * or the missing-details notice opens, and only the confirmation's OK button starts the
 * transaction. Which list is open and which transfer was chosen are kept here, and both are reset
 * when the screen loses focus.
 */
import { use, useEffect, useState } from 'react';
import { AppContext } from '#/core/AppContext';
import type { ScreenNavigation } from '#/core/navigation/types';
import { showFailure } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { fetchDetails, type CustomerDetails } from '#/sendmoney/customerDetails';
import { FixedRupeeAlert } from '#/sendmoney/FixedRupeeAlert';
import { doRepeatTransaction } from '#/sendmoney/repeatTransfer';
import type { PastTransfer } from '#/sendmoney/sendMoneyRequests';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { AlertDialog } from '#/ui/AlertDialog';
import { MissingDetailsNotice } from './MissingDetailsNotice';
import { PastTransferPanels } from './PastTransferPanels';
import { usePastTransfers } from './usePastTransfers';
import { mayRepeat, type PastTransferList } from './pastTransferRows';

/**
 * `showLoader`, `hideLoader` and `measure` aren't used here directly: they travel in `props` to
 * the panels and to `doRepeatTransaction`.
 */
interface Props extends Pick<
  ScreenWrapperProps,
  'makeAPICall' | 'showLoader' | 'hideLoader' | 'measure'
> {
  navigation: Pick<ScreenNavigation, 'addListener'>;
  /** The code of the sending currency. */
  curVal: string;
  /** While this is undefined, pressing "Repeat" requests it. */
  standing?: CustomerDetails;
}

/** The past transfers on the home page, with everything needed to repeat one. */
export function PastTransfers({ standing, ...props }: Props) {
  const context = use(AppContext);
  const { makeAPICall, navigation } = props;
  // Taken out of `navigation` so that the effect below depends on this function alone. A new
  // `navigation` object with the same function doesn't subscribe again.
  const { addListener } = navigation;
  const isInFront = useIsInFront();
  const { lists, tryAgain } = usePastTransfers(makeAPICall, isInFront);
  const [openList, setOpenList] = useState<PastTransferList>();
  // Undefined means that neither dialog shows. `isAllowed` is settled at the press, so a later
  // change of `standing` can't swap an open dialog for the other one.
  const [chosen, setChosen] = useState<{ transfer: PastTransfer; isAllowed: boolean }>();
  const close = () => setChosen(undefined);
  // In the phone app the page stays mounted below the next one, so an open list or question would
  // otherwise still be there on return. The listener's own return value serves as the effect's
  // cleanup.
  useEffect(
    () =>
      addListener('blur', () => {
        setOpenList(undefined);
        setChosen(undefined);
      }),
    [addListener],
  );

  /** The loader blocks the page during the request, so the question can't interrupt typing. */
  const choose = async (transfer: PastTransfer, list: PastTransferList) => {
    try {
      // Details fetched here aren't stored, so another press requests them again for as long as
      // `standing` is undefined.
      const details = standing ?? (await fetchDetails(makeAPICall, context));
      setChosen({ transfer, isAllowed: mayRepeat(list, details) });
    } catch (failure) {
      showFailure(context, failure);
    }
  };

  const repeat = ({ TRACKNO = '', BENEID }: PastTransfer) => {
    // Closing first removes the OK button, so it can't be pressed again while the transaction is
    // being repeated.
    close();
    void doRepeatTransaction(TRACKNO, BENEID, props, context);
  };

  return (
    <>
      <PastTransferPanels
        {...props}
        lists={lists}
        openList={openList}
        onTryAgain={tryAgain}
        onOpenList={setOpenList}
        onPressRepeat={(transfer, list) => void choose(transfer, list)}
      />
      {chosen?.isAllowed === false && <MissingDetailsNotice onClose={close} />}
      {chosen?.isAllowed && (
        <AlertDialog
          title="Confirm Repeat Transaction"
          text="Promotion applied to the original transaction will not be applied to the new transaction"
          onClose={close}
        >
          <OrangeGradientButton onPress={() => repeat(chosen.transfer)}>OK</OrangeGradientButton>
        </AlertDialog>
      )}
      <FixedRupeeAlert />
    </>
  );
}
