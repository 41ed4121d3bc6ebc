/*
 * Renders the ACH consent as one wrapping row: a check box, an explanatory tooltip and a link to
 * the terms, with the error beneath. It keeps no state of its own. The parent decides whether the
 * box is checked and which error is shown.
 */
import { StyleSheet, View } from 'react-native';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { FieldNote } from '#/ui/FieldFace';
import { InfoTooltip } from '#/ui/InfoTooltip';
import { ExternalLink } from '#/ui/ExternalLink';
import { fontSizes } from '#/ui/styles/palette';

interface Props {
  isChecked: boolean;
  error?: string;
  onPress: () => void;
}

/**
 * The text behind the "(?)" tooltip.
 */
const explanation =
  'Automated Cleaning House (ACH) is an electronic network for financial transaction in the United States. ACH authorisation refers to an agreement by a receiver to allow an ACH credit or debit entry to its account';

/** Lets the customer authorise the bank to take money from the account. */
export const AchAuthorisation = ({ isChecked, error, onPress }: Props) => (
  <View>
    <View style={styles.row}>
      <CheckBox
        isChecked={isChecked}
        onClick={onPress}
        isTextPressed
        error={error}
        errorId="ach_error"
        rightTextView={<AppText style={styles.text}>{messages.AGREE_ACH_AUTHORISATION}</AppText>}
      />
      <InfoTooltip accessibilityLabel="About the ACH authorisation" OptionsField={explanation}>
        <AppText style={styles.text}>(?)</AppText>
      </InfoTooltip>
      <ExternalLink url={webPages.terms} style={styles.text}>
        {messages.TERMS_AND_CONDITIONS}
      </ExternalLink>
    </View>
    <FieldNote id="ach_error" error={error} />
  </View>
);

/**
 * The label, the "(?)" and the link share one text style. Without the minimum width of 24, the
 * short "(?)" would be a narrower target than its 24-high line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  text: { fontSize: fontSizes.information, lineHeight: 24, minWidth: 24 },
});
