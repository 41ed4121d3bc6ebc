/*
 * Lays out one recipient's details as a card with two titled sections, for the bank and for the
 * person, and a button that closes it. The record is shown as it was received, without state or
 * requests here. Each value goes through `Line`, which puts the label beside it on wide screens
 * and above it on narrower ones. The caller decides when the card appears and takes it away in
 * `onPressCancel`.
 */
import { StyleSheet, View } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { breakableEmail } from '#/ui/breakableEmail';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isBelowLaptop, narrow, responsive, variants } from '#/ui/styles/responsive';
import type { RecipientDetailsRecord } from './recipientListRequests';

interface Props {
  /**
   * The bank code, relationship and city are left out with their labels when empty. The other
   * lines keep their label even without a value.
   */
  viewDetail: RecipientDetailsRecord;
  /**
   * The card doesn't hide itself; it stays until the caller stops rendering it.
   */
  onPressCancel: () => void;
}

const texts = messages.viewDetail;

/** Shows a recipient's details in place of the list. */
export const RecipientDetailsView = ({ viewDetail, onPressCancel }: Props) => (
  <View style={[contentStyles.card, responsive(styles, 'panel', useMeasure())]}>
    <AppText role="heading" aria-level={2} style={styles.title}>
      {texts.viewRecipientDetail}
    </AppText>
    <Section title={texts.bankDetail}>
      <Line label={texts.accountNumber} value={viewDetail.ACCOUNTNUMBER} />
      {viewDetail.MICRCODE && <Line label={texts.Ifsc} value={viewDetail.MICRCODE} />}
      <Line label={texts.bankName} value={viewDetail.BANKNAME} />
      <Line label={texts.Nickname} value={viewDetail.NICKNAME} />
    </Section>
    <Section title={texts.recipientInfo}>
      <Line label={texts.FullName} value={viewDetail.FULLNAME} />
      {viewDetail.BENERELATION && (
        <Line label={texts.Relationship} value={viewDetail.BENERELATION} />
      )}
      <Line label={texts.emailAddress} value={viewDetail.EMAIL} />
      {viewDetail.CITYDESC && <Line label={texts.city} value={viewDetail.CITYDESC} />}
    </Section>
    <StandaloneButton onPress={onPressCancel}>Close</StandaloneButton>
  </View>
);

/**
 * Its heading is one level below the card's title, so that screen readers get a proper outline.
 */
const Section = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <View style={styles.section}>
    <AppText role="heading" aria-level={3} style={styles.sectionTitle}>
      {title}
    </AppText>
    {children}
  </View>
);

/**
 * Without the `row` style, the label and value stack, as a view's default direction is a column.
 * The value is selectable, so that an account number can be copied.
 */
const Line = ({ label, value }: { label: string; value?: string | number | null }) => (
  <View style={!isBelowLaptop(useMeasure()) && styles.row}>
    <AppText style={styles.label}>{label}</AppText>
    <AppText selectable style={styles.value}>
      {breakableEmail(value)}
    </AppText>
  </View>
);

/**
 * On the widest panel, the padding leaves 640 - 2 × 32 = 576 for a line. The label takes 160 and
 * the gap 16, so a value has at most 400 before it wraps. `minWidth: 0` lets a long value shrink
 * below its content's width in the browser. On narrow screens, the padding falls to 20.
 */
const styles = StyleSheet.create({
  panel: { width: '100%', maxWidth: 640, alignSelf: 'center', gap: 24, padding: 32 },
  ...variants('panel', narrow, { padding: 20 }),
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  section: { gap: 12 },
  sectionTitle: {
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: palette.orange,
    fontSize: fontSizes.heading,
    color: palette.orange,
  },
  row: { flexDirection: 'row', columnGap: 16 },
  label: { width: 160, fontSize: fontSizes.information, color: palette.noteText },
  value: { flexShrink: 1, minWidth: 0, fontSize: fontSizes.body },
});
