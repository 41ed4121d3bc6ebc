/*
 * Shows one yes-or-no question as a read-only fact, or as two radio buttons while editing. It
 * keeps no answer of its own: the parent passes `wantsNews` in and has to store what `onChange`
 * reports, or the selection stays as it was.
 */
import { StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { RadioButtons } from '#/ui/RadioButtons';
import { fontSizes } from '#/ui/styles/palette';
import { Fact, Facts } from './Facts';

interface Props {
  wantsNews: boolean;
  isEditing: boolean;
  onChange: (wantsNews: boolean) => void;
}

const question = messages.AGREEING_TO_TERMS_CONDITIONS;

/** Shows whether the customer agrees to marketing messages, or asks for it while editing. */
export function MarketingChoice({ wantsNews, isEditing, onChange }: Props) {
  if (!isEditing) {
    return (
      <Facts>
        <Fact isWide label={question} value={wantsNews ? messages.YES : 'No'} />
      </Facts>
    );
  }
  // The radio buttons work with numbers, so the answer is converted both ways: true selects the
  // option with value 1, and pressing "No" gives 0, which reaches the parent as false.
  return (
    <View style={styles.question}>
      <AppText style={styles.text}>{question}</AppText>
      <RadioButtons
        isHorizontal
        accessibilityLabel={question}
        options={[
          { label: 'No', value: 0 },
          { label: messages.YES, value: 1 },
        ]}
        value={Number(wantsNews)}
        onPress={(value) => onChange(value === 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 16 },
  text: { fontSize: fontSizes.body },
});
