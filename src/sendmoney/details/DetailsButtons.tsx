import { View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { TransactionDetailsStyles as styles } from './TransactionDetailsStyles';

interface Props {
  onBack: () => void;
  onReview: () => void;
  /** The name under which Review is counted. */
  reviewId: string;
}

/** The way out of the details of a transfer, and the way on. */
export const DetailsButtons = ({ onBack, onReview, reviewId }: Props) => (
  <View style={styles.buttons}>
    <WhiteOrangeButton
      nativeID="trnsaction_details_back"
      containerStyle={styles.button}
      onPress={onBack}
    >
      {messages.BACK}
    </WhiteOrangeButton>
    <OrangeGradientButton nativeID={reviewId} containerStyle={styles.button} onPress={onReview}>
      {messages.REVIEW}
    </OrangeGradientButton>
  </View>
);
