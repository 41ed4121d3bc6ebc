import { use } from 'react';
import { enableTouchId } from '#/chrome/touchId';
import { AppContext } from '#/core/AppContext';
import type { MakeAPICall } from '#/core/transport/request';
import { EnableTouchIdPopup } from '#/ui/EnableTouchIdPopup';

declare module '#/core/AppContext' {
  interface AppContextValue {
    /** Set after a sign-up, so that the home page offers biometric login. Any answer clears it. */
    showTouchId?: boolean;
  }
}

/** Offers biometric login and enables it. The popup is open while mounted. */
export function TouchIdOffer({ makeAPICall }: { makeAPICall: MakeAPICall }) {
  const context = use(AppContext);
  const hide = () => context.setContext({ showTouchId: false });
  const confirmEnableTouchId = () => {
    hide();
    void enableTouchId({ makeAPICall, context, isOffered: true });
  };
  const rejectEnableTouchId = () => {
    hide();
    context.ShowToast({
      message: 'You can enable it from Profile section from Menu section ',
      align: 'center',
    });
  };
  return (
    <EnableTouchIdPopup
      confirmEnableTouchId={confirmEnableTouchId}
      rejectEnableTouchId={rejectEnableTouchId}
    />
  );
}
