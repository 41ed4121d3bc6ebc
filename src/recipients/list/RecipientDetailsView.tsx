import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { narrow, responsive, variants } from '#/ui/styles/responsive';
import type { RecipientDetailsRecord } from './recipientListRequests';

interface Props {
  viewDetail: RecipientDetailsRecord;
  onPressCancel: () => void;
  measure: Measure;
}

/** All that the bank knows of one recipient, in the place of the list. */
export const RecipientDetailsView = ({ viewDetail, onPressCancel, measure }: Props) => (
  <View style={[contentStyles.card, responsive(styles, 'panel', measure)]}>
    <AppText role="heading" aria-level={2} style={styles.title}>
      Recipient Details
    </AppText>
    <Section title="Recipient's Bank Details">
      <Line label="Account Number" value={viewDetail.ACCOUNTNUMBER} />
      {viewDetail.MICRCODE && <Line label="IFSC Code" value={viewDetail.MICRCODE} />}
      <Line label="Bank Name" value={viewDetail.BANKNAME} />
      <Line label="Nickname" value={viewDetail.NICKNAME} />
    </Section>
    <Section title="Recipient's Info">
      <Line label="Full Name" value={viewDetail.FULLNAME} />
      {viewDetail.BENERELATION && <Line label="Relationship" value={viewDetail.BENERELATION} />}
      <Line label="Email Address" value={viewDetail.EMAIL} />
      {viewDetail.CITYDESC && <Line label="City" value={viewDetail.CITYDESC} />}
    </Section>
    <OrangeGradientButton containerStyle={styles.close} onPress={onPressCancel}>
      Close
    </OrangeGradientButton>
  </View>
);

const Section = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <View style={styles.section}>
    <AppText role="heading" aria-level={3} style={styles.sectionTitle}>
      {title}
    </AppText>
    {children}
  </View>
);

const Line = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.line}>
    <AppText style={styles.label}>{label}</AppText>
    <AppText selectable style={styles.value}>
      {value}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  panel: { width: '100%', maxWidth: 640, alignSelf: 'center', gap: 24, padding: 32 },
  ...variants('panel', narrow, { padding: 20 }),
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  section: { gap: 12 },
  sectionTitle: {
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: palette.orange,
    fontSize: fontSizes.subtitle,
    color: palette.orange,
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  label: { width: 160, fontSize: fontSizes.information, color: palette.noteText },
  value: { flexGrow: 1, flexShrink: 1, flexBasis: 160, fontSize: fontSizes.body },
  close: { alignSelf: 'center', width: 200, maxWidth: '100%' },
});
