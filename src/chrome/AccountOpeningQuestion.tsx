import type { Measure } from '#/core/measure';
import { openAddress } from '#/core/platform/openAddress';
import { webPages } from '#/core/tables/links';
import { OrangeButton } from '#/ui/OrangeButton';
import { Question } from '#/ui/Question';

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
    openAddress(webPages.accountOpening, { keepReferrer: true });
  };
  return (
    <Question
      measure={measure}
      text="You will now be taken to the NRI/NRO Inquiry form."
      onClose={onClose}
    >
      <OrangeButton onPress={handleRedirect}>Ok</OrangeButton>
    </Question>
  );
}
