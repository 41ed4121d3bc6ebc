/*
 * Shows the three steps of the bank's login in a full-screen popup, above a button that opens the
 * bank's page. The steps come from a fixed table, and the parent holds the visibility. Opening the
 * bank's page doesn't call onClose, so the popup is still there when the customer returns.
 */
import { Image, StyleSheet, View } from 'react-native';
import step1 from '#/assets/images/bankingStep1.png';
import step2 from '#/assets/images/bankingStep2.png';
import step3 from '#/assets/images/bankingStep3.png';
import { Logo } from '#/chrome/Logo';
import type { Measure } from '#/core/measure';
import { openUrl } from '#/core/platform/openUrl';
import { webPages } from '#/core/tables/links';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { AppText } from '#/ui/AppText';
import { DarkBlueButton } from '#/ui/DarkBlueButton';
import { PopupCard } from '#/ui/PopupCard';
import { fontSizes, palette } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { firstPageStyles } from '#/ui/styles/firstPageStyles';

const texts = messages.LANDING_PAGE;

/**
 * Drawn in this order. The title is also the React key of its row, so no two steps may share one.
 * The texts are read once, when the module loads.
 */
const steps = [
  { picture: step1, title: texts.STEP1, text: texts.LOGIN_TO_YOUR_QUORLAN_BANK },
  { picture: step2, title: texts.STEP2, text: texts.GO_TO_FUNDS_TRANSFER },
  { picture: step3, title: texts.STEP3, text: texts.START_SENDING_MONEY },
];

interface Props {
  visible: boolean;
  /**
   * Affects only the text beside each picture, whose style is chosen by it; the popup itself is
   * always full screen.
   */
  measure: Measure;
  /**
   * Passed on to PopupCard and called from nowhere else here, so the parent must answer it by
   * setting visible to false.
   */
  onClose: () => void;
}

/** Explains how to log in through the bank's internet banking, and links to it. */
export const VadBankingStepsPopup = ({ visible, measure, onClose }: Props) =>
  visible && (
    <PopupCard
      isFullScreen
      accessibilityLabel={texts.NOW_LOGIN_USING_YOUR_INTERNET_BANKING}
      onClose={onClose}
      contentStyle={styles.content}
    >
      <Logo width={240} height={65} />
      <AppText role="heading" style={styles.title}>
        {texts.NOW_LOGIN_USING_YOUR_INTERNET_BANKING}
      </AppText>
      <View style={firstPageStyles.vadBankModalContentStepView}>
        {steps.map(({ picture, title, text }) => (
          <View key={title} style={styles.step}>
            <View style={firstPageStyles.vadBankModalContentStepImageSec}>
              <Image source={picture} style={firstPageStyles.vadBankModalContentStepImage} />
            </View>
            <View style={responsive(firstPageStyles, 'vadBankModalContentStepContent', measure)}>
              <AppText style={styles.stepTitle}>{title}</AppText>
              <AppText style={styles.text}>{text}</AppText>
            </View>
          </View>
        ))}
      </View>
      <DarkBlueButton
        nativeID="login_to_quorlan_bank"
        onPress={() => openUrl(webPages.bankingLogin)}
      >
        {texts.LOGIN_TO_QUORLAN_BANK}
      </DarkBlueButton>
    </PopupCard>
  );

/**
 * The margin below each step also applies to the last one, where it adds to the gap of 32 before
 * the button: 24 + 32 = 56.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 32 },
  title: {
    color: palette.darkBlue,
    fontSize: fontSizes.heading,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  step: { flexDirection: 'row', alignItems: 'center', marginBottom: 24 },
  stepTitle: { color: palette.darkBlue, fontSize: fontSizes.body, fontWeight: 'bold' },
  text: { fontSize: fontSizes.body, lineHeight: 24 },
});
