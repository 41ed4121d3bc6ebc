import type { Measure } from '#/core/measure';
import { openUrl } from '#/core/platform/openUrl';
import { webPages } from '#/core/tables/links';
import { OrangeButton } from '#/ui/OrangeButton';
import { AlertDialog } from '#/ui/AlertDialog';

/** Asks before leaving for the form to open an account in India. */
export function AccountOpeningQuestion({
  measure,
  onClose,
}: {
  measure: Measure;
  onClose: () => void;
}) {
  const handleRedirect = () => {
    onClose();
    // The form may depend on where the customer comes from.
    openUrl(webPages.accountOpening, { keepReferrer: true });
  };
  return (
    <AlertDialog
      measure={measure}
      text="You will now be taken to the NRI/NRO Inquiry form."
      onClose={onClose}
    >
      <OrangeButton onPress={handleRedirect}>Ok</OrangeButton>
    </AlertDialog>
  );
}
