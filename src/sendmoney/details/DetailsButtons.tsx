import { messages } from '#/core/tables/messages';
import { StepButtons } from '#/ui/StepButtons';

interface Props {
  onBack: () => void;
  onReview: () => void;
  /** The name under which Review is counted. */
  reviewId: string;
}

/** The way out of the details of a transfer, and the way on. */
export const DetailsButtons = ({ onBack, onReview, reviewId }: Props) => (
  <StepButtons
    back={{ label: messages.BACK, nativeID: 'trnsaction_details_back', onPress: onBack }}
    next={{ label: messages.REVIEW, nativeID: reviewId, onPress: onReview }}
  />
);
