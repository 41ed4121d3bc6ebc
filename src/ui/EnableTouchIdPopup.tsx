/*
 * Puts the offer in a dialog and leaves both the answer and the closing to its parent, which has
 * to unmount it after either callback. Closing the dialog without pressing a button counts as a
 * rejection.
 */
import { use } from 'react';
import { AppContext } from '#/core/AppContext';
import { OrangeGradientButton } from './OrangeGradientButton';
import { AlertDialog } from './AlertDialog';

interface Props {
  confirmEnableTouchId: () => void;
  rejectEnableTouchId: () => void;
}

/** Offers biometric login on this device. Open while mounted. */
export function EnableTouchIdPopup({ confirmEnableTouchId, rejectEnableTouchId }: Props) {
  // Only changes the wording; the callbacks are the same for both kinds of login.
  const { iphoneX } = use(AppContext);
  return (
    <AlertDialog
      title={iphoneX ? 'Enable Face ID' : 'Enable Touch Id'}
      text={`Click on ok to ${iphoneX ? 'enable Face Id' : 'enable Touch Id'} `}
      onRequestClose={rejectEnableTouchId}
    >
      <OrangeGradientButton onPress={confirmEnableTouchId}>Ok</OrangeGradientButton>
      <OrangeGradientButton onPress={rejectEnableTouchId}>Cancel</OrangeGradientButton>
    </AlertDialog>
  );
}
