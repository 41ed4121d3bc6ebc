import { StyleSheet, View } from 'react-native';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { ExternalLink } from '#/ui/ExternalLink';
import { fontSizes } from '#/ui/styles/palette';

interface Props {
  wantsNews: boolean;
  wantsCall: boolean;
  onChange: (wishes: { wantsNews?: boolean; wantsCall?: boolean }) => void;
}

/** The terms, and the optional newsletter and phone call. */
export const Consents = ({ wantsNews, wantsCall, onChange }: Props) => (
  <View style={styles.consents}>
    <ExternalLink url={webPages.terms} style={styles.terms}>
      Terms & Conditions
    </ExternalLink>
    <CheckBox
      isChecked={wantsNews}
      onClick={() => onChange({ wantsNews: !wantsNews })}
      isTextPressed
      rightTextView={<AppText style={styles.text}>{messages.FILE_NAME}</AppText>}
    />
    <CheckBox
      isChecked={wantsCall}
      onClick={() => onChange({ wantsCall: !wantsCall })}
      isTextPressed
      rightTextView={<AppText style={styles.text}>{messages.TERMS_CONDITIONS}</AppText>}
    />
  </View>
);

const styles = StyleSheet.create({
  consents: { gap: 16, marginBottom: 16 },
  terms: { alignSelf: 'flex-start', fontSize: fontSizes.information, lineHeight: 24 },
  text: { fontSize: fontSizes.information, lineHeight: 20 },
});
