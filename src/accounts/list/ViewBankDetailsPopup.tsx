/*
 * Popup with the facts of one account, built as a two-part list: `factsOf` turns the row into
 * label and value pairs, and the component lays each pair out in a wrapping grid above a close
 * button. It keeps no state, so what it shows depends on `viewDetail` alone. Closing is left to
 * the owner, whose `onPressClose` serves both the card and the button.
 */
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { OrangeButton } from '#/ui/OrangeButton';
import { PopupCard } from '#/ui/PopupCard';
import { PopupContentStyles } from '#/ui/styles/PopupContentStyles';
import { responsive } from '#/ui/styles/responsive';
import type { SenderAccountRow } from './accountListRequests';
import { detailedStatus } from './accountStatus';

interface Props {
  viewDetail: SenderAccountRow;
  onPressClose: () => void;
  measure: Measure;
}

const texts = messages.VIEW_BANK_DETAILS;

/** Shows the details of one of the customer's own accounts. */
export const ViewBankDetailsPopup = ({ viewDetail, onPressClose, measure }: Props) => (
  <PopupCard measure={measure} title={texts.TITLE} onClose={onPressClose}>
    <View style={styles.facts}>
      {factsOf(viewDetail).map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <AppText style={PopupContentStyles.label}>{label}</AppText>
          <AppText selectable style={PopupContentStyles.value}>
            {value}
          </AppText>
        </View>
      ))}
    </View>
    <View style={PopupContentStyles.buttonRow}>
      <View style={responsive(PopupContentStyles, 'buttonSpacer', measure)} />
      <OrangeButton containerStyle={PopupContentStyles.button} onPress={onPressClose}>
        {messages.BUTTON_TITLE.CLOSE_ALPHA}
      </OrangeButton>
      <View style={responsive(PopupContentStyles, 'buttonSpacer', measure)} />
    </View>
  </PopupCard>
);

/**
 * Labels double as React keys, so two facts must not share one. `||` rather than `??` makes an
 * empty string fall back to the REM fields too. Without an account type its fact is dropped, while
 * the other facts keep their label even if the value is undefined. The date 05-Mar-2024 splits
 * into three parts and becomes "05 Mar 2024"; parts after the third are cut.
 */
const factsOf = (account: SenderAccountRow): [label: string, value?: string][] => [
  [texts.LABEL_BANK_NAME, account.BANKNAME],
  [messages.SENDER_DETAILS.ACCOUNT_NUMBER, account.MASKEDACCNO || account.REMACCOUNTNUMBER],
  [texts.LABEL_BANK_ABA_NUMBER, account.ROUTINGNO || account.REMBANKSORTNUMBER],
  ...(account.ACCOUNTTYPE
    ? [[messages.SENDER_DETAILS.ACCOUNT_TYPE, account.ACCOUNTTYPE] satisfies [string, string]]
    : []),
  [texts.LABEL_ACCOUNT_STATUS, detailedStatus(account)],
  [texts.LABEL_REG_DATE, account.ACTDATE?.split('-').slice(0, 3).join(' ')],
];

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  // Gives a fact that needs more than half the width, such as a long bank name, its own row.
  fact: { gap: 4, minWidth: '50%', maxWidth: '100%', paddingRight: 12 },
});
