/*
 * Shows a dialog with a single button for as long as its parent keeps isVisible true. It passes
 * the dialog no way to close.
 */
import { PageInFront } from '#/core/screen/useIsInFront';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { AlertDialog } from '#/ui/AlertDialog';

interface Props {
  isVisible: boolean;
  /**
   * A press only calls this; the dialog stays up until the parent changes isVisible.
   */
  onUpdatePopup: () => void;
}

/** Blocks an outdated app on every page: the only button opens the store. */
export const UpdatePopup = ({ isVisible, onUpdatePopup }: Props) =>
  isVisible && (
    <PageInFront value>
      <AlertDialog
        title="New version available"
        text="A new version of our app is now available! Please update to continue using the app and access the latest features and improvements."
      >
        <OrangeGradientButton nativeID="app_update_submit" onPress={onUpdatePopup}>
          Update
        </OrangeGradientButton>
      </AlertDialog>
    </PageInFront>
  );
