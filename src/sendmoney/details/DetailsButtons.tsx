/*
 * Pairs a Back and a Review button for a details page, and leaves to the host what a press does,
 * such as checking the form.
 */
import { messages } from '#/core/tables/messages';
import { StepButtons } from '#/ui/StepButtons';

interface Props {
  onBack: () => void;
  onReview: () => void;
  /** The name under which analytics logs presses of Review. */
  reviewId: string;
}

export const DetailsButtons = ({ onBack, onReview, reviewId }: Props) => (
  <StepButtons
    back={{ label: messages.BACK, nativeID: 'trnsaction_details_back', onPress: onBack }}
    next={{ label: messages.REVIEW, nativeID: reviewId, onPress: onReview }}
  />
);
