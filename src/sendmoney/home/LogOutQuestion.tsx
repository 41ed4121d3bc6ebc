/*
 * Asks whether to log out, and on "Ok" signs the customer out. It has no visibility flag of its
 * own, so the parent has to unmount it when onClose is called.
 */
import { use } from 'react';
import { signOut } from '#/chrome/signOut';
import { AppContext } from '#/core/AppContext';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { AlertDialog } from '#/ui/AlertDialog';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  /**
   * Called on close, on cancel and after signing out, without telling which.
   */
  onClose: () => void;
}

/** Shown when Android's back button is pressed on the home page, which has no page before it. */
export function LogOutQuestion({ makeAPICall, measure, onClose }: Props) {
  const context = use(AppContext);
  // The dialog stays until signOut has finished, because onClose comes after the await.
  const logOut = async () => {
    await signOut({ makeAPICall, context });
    onClose();
  };
  return (
    <AlertDialog
      measure={measure}
      text="Are you sure you want to log out?"
      onClose={onClose}
      onCancel={onClose}
    >
      <OrangeGradientButton nativeID="app_close" onPress={logOut}>
        Ok
      </OrangeGradientButton>
    </AlertDialog>
  );
}
