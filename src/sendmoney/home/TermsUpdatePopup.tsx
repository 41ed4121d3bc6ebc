import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { getWidth, percentageOf, type Measure } from '#/core/measure';
import { openAddress } from '#/core/platform/openAddress';
import { webPages } from '#/core/tables/links';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { Modal } from '#/ui/Modal';
import { OrangeButton } from '#/ui/OrangeButton';
import { H } from '#/ui/styles/lengths';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  /** What stands above the link to the terms. */
  description: string;
  measureWidth?: Measure;
  /** The terms are accepted. */
  checkButton: boolean;
  toggleCheck: () => void;
  /** "Submit". */
  confirmCancel: () => void;
}

const TITLE = 'Terms & Conditions Update';

/** Asks on the phone for the acceptance of new terms. "Submit" is the only way out. */
export const TermsUpdatePopup = (props: Props) => (
  <Modal isVisible accessibilityLabel={TITLE} style={styles.area}>
    <ScrollView style={styles.card}>
      <Header />
      <Terms {...props} />
    </ScrollView>
  </Modal>
);

/** The same in the browser, where the page stays bright and the title in view. */
export const TermsUpdatePopupWeb = (props: Props) => (
  <Modal isVisible accessibilityLabel={TITLE} backdropOpacity={0}>
    <View style={styles.card}>
      <Header />
      <ScrollView>
        <Terms {...props} />
      </ScrollView>
    </View>
  </Modal>
);

const Header = () => (
  <View style={styles.header}>
    <AppText accessibilityRole="header" style={styles.title}>
      {TITLE}
    </AppText>
  </View>
);

const handleRedirect = () => openAddress(webPages.terms);

const Terms = ({ description, checkButton, toggleCheck, confirmCancel }: Props) => (
  <View style={styles.body}>
    <AppText style={styles.text}>{description}</AppText>
    <AppText style={styles.link} accessibilityRole="link" onPress={handleRedirect}>
      Updated Terms & Conditions
    </AppText>
    <CheckBox
      isChecked={checkButton}
      onClick={toggleCheck}
      rightTextView={
        <AppText style={styles.text}>
          I have read, understood and accept the applicable terms and conditions referred to above.
        </AppText>
      }
    />
    <OrangeButton containerStyle={styles.submit} onPress={confirmCancel}>
      Submit
    </OrangeButton>
  </View>
);

// The phone's texts grow with its window, up to what still reads well on a tablet.
const fontSize =
  Platform.OS === 'web'
    ? fontSizes.body
    : Math.min(percentageOf(getWidth(), 4), fontSizes.subtitle);

const styles = StyleSheet.create({
  area: { justifyContent: 'flex-start', marginTop: H(24) },
  card: {
    flexGrow: 0,
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 560,
    overflow: 'hidden',
    backgroundColor: palette.white,
    borderRadius: 4,
    boxShadow: '0 4px 24px rgba(0, 0, 0, 0.35)',
  },
  header: { paddingHorizontal: 24, paddingVertical: 14, backgroundColor: palette.darkBlue },
  title: { color: palette.white, fontSize, fontWeight: 'bold' },
  body: { gap: 18, padding: 24 },
  text: { fontSize },
  link: {
    paddingVertical: 4,
    alignSelf: 'center',
    color: palette.orange,
    fontSize,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
  },
  submit: { alignSelf: 'center', minWidth: 160 },
});
