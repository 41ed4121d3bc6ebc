/*
 * Renders a card with two columns, one for the sender and one for the recipient, above a line
 * about delivery. `SampleTransfer` merges a few values from the service's response with fixed
 * texts, and `Person` lays out either side from plain lines and labelled amounts. It keeps no
 * state, and the amounts shown are fixed texts, not the price of the transfer.
 */
import { StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { Columns } from '#/ui/Columns';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { ConfirmParams } from './codeTransfer';

const texts = messages.Confirm;

/** Shows what the service returned about the sender and the recipient, and samples of the rest. */
export function SampleTransfer({ response = {} }: Pick<ConfirmParams, 'response'>) {
  // Missing values become empty strings, so they don't print as "undefined". Without bank name and
  // account number the combined line is a single space, which `Person` drops.
  const { senderBankName = '', senderAccNum = '', receName = '' } = response;
  return (
    <View style={[contentStyles.card, styles.card]}>
      <AppText role="heading" aria-level={2} style={styles.heading}>
        {texts.title}
      </AppText>
      <Columns from={768}>
        <Person
          title={texts.sender}
          lines={[
            ...[texts.custname, texts.address1, texts.address2, texts.city, texts.pinCode],
            ...[texts.phone, `${senderBankName} ${senderAccNum}`],
          ]}
          amounts={[
            [texts.transferAmount, texts.transferAmountValue],
            [texts.transferFees, texts.transferFeesValue],
            [texts.amountPayable, texts.amountPayableValue],
          ]}
        />
        <Person
          title={texts.reciever}
          lines={[
            ...[receName, texts.address3, texts.address4, texts.cityName, texts.pin],
            ...[texts.phoneNo, texts.bankname1, texts.accountno1],
          ]}
          amounts={[
            [texts.convertedAmount, texts.convertedAmountValue],
            [texts.totalToRecipient, texts.totalToRecipientValue],
          ]}
        />
      </Columns>
      <AppText style={styles.text}>{texts.expectedDateOfDelivery}</AppText>
    </View>
  );
}

interface PersonProps {
  title: string;
  /**
   * Shown in this order, without the blank ones. The text doubles as the React key, so the lines
   * of one person should differ from each other.
   */
  lines: string[];
  /** The last one is the total. */
  amounts: [label: string, value: string][];
}

/**
 * Amounts keep their order, and their labels serve as keys, so no label may occur twice for one
 * person.
 */
const Person = ({ title, lines, amounts }: PersonProps) => (
  <View style={styles.person}>
    <AppText style={styles.title}>{title}</AppText>
    <View style={styles.lines}>
      {lines
        .filter((line) => line.trim())
        .map((line) => (
          <AppText key={line} style={styles.text}>
            {line}
          </AppText>
        ))}
    </View>
    {amounts.map(([label, value], index) => {
      // Decided by position: of the sender's three amounts index 2 is the total, of the
      // recipient's two it is index 1. A row added at the end would take over the bold style and
      // the line above it.
      const isTotal = index === amounts.length - 1;
      return (
        <View key={label} style={[styles.amount, isTotal && styles.total]}>
          <AppText style={[styles.text, styles.label, isTotal && styles.bold]}>{label}</AppText>
          <AppText style={[styles.text, isTotal && styles.bold]}>{value}</AppText>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 20, padding: 24 },
  heading: { fontSize: fontSizes.title, fontWeight: 'bold', color: palette.darkBlue },
  person: { flexGrow: 1, gap: 10 },
  title: { fontSize: fontSizes.subtitle, fontWeight: 'bold', color: palette.darkBlue },
  // Aligns the totals of both columns.
  lines: { flexGrow: 1, gap: 4, marginBottom: 6 },
  text: { fontSize: fontSizes.body },
  amount: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  // Makes the label wrap before the amount does.
  label: { flex: 1 },
  total: { paddingTop: 10, borderTopWidth: 1, borderTopColor: palette.fieldBorder },
  bold: { fontWeight: 'bold' },
});
