/*
 * Shows the steps of an identification at a post office and saves the coupon that the first step
 * needs. A press on the button records the progress, then hands the file's name and its loader to
 * `savePdf`. A loader shows for as long as that takes, and a failure is reported without closing
 * the popup.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContext } from '#/core/AppContext';
import type { Measure } from '#/core/measure';
import { pushCustomEvent, pushIdentificationStep } from '#/core/platform/dataLayer';
import { savePdf } from '#/core/platform/savePdf';
import { showFailure } from '#/core/screen/failures';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { DialogLoader } from '#/ui/DialogLoader';
import { OrangeButton } from '#/ui/OrangeButton';
import { PopupCard } from '#/ui/PopupCard';
import { fontSizes } from '#/ui/styles/palette';
import { couponName, loadCoupon } from './postidentCoupon';

interface Props {
  measure: Measure;
  onClose: () => void;
}

/** Explains the identification at a post office, and offers the coupon for it. */
export function PostOfficePopup({ measure, onClose }: Props) {
  const context = use(AppContext);
  const [isLoading, setLoading] = useState(false);

  // Opening the popup has recorded step 2 in `UserIdentification`, so the download counts as step
  // 3, whether or not the file arrives.
  const download = async () => {
    pushCustomEvent('post_office_identification_pop_up', 'step_1_download_clicked');
    pushIdentificationStep(3);
    setLoading(true);
    try {
      // `loadCoupon` is passed uncalled, which leaves the fetching to `savePdf`. The reference
      // `A/1` gives the name `A_1`; without a reference, `couponName` has a default.
      await savePdf(couponName(context.kycRefNo), loadCoupon);
    } catch (failure) {
      showFailure(context, failure);
    } finally {
      // Runs after a failure too; otherwise the loader would stay over the popup.
      setLoading(false);
    }
  };

  return (
    <PopupCard
      measure={measure}
      title={messages.POSTOFFICE_MAIN_HEADING.trim()}
      onClose={onClose}
      contentStyle={styles.content}
    >
      <View style={styles.step}>
        <AppText style={[styles.text, styles.bold]}>{messages.STEP1}</AppText>
        <OrangeButton containerStyle={styles.download} onPress={download}>
          {messages.DOWNLOAD}
        </OrangeButton>
        <AppText style={styles.text}>{messages.STEP1_DESCRIPTION}</AppText>
      </View>
      <Step name={messages.STEP2} text={messages.STEP2_DESCRIPTION} />
      <Step name={messages.STEP3} text={messages.STEP3_DESCRIPTION} />
      <AppText style={styles.text}>{messages.SENTENCE_1}</AppText>
      <AppText style={styles.text}>{messages.SENTENCE_2}</AppText>
      {isLoading && <DialogLoader />}
    </PopupCard>
  );
}

/**
 * The nested text lets the bold name and its description wrap as one paragraph. The first step is
 * laid out by hand, as its button stands between the two.
 */
const Step = ({ name, text }: { name: string; text: string }) => (
  <AppText style={styles.text}>
    <AppText style={[styles.text, styles.bold]}>{name}</AppText> {text}
  </AppText>
);

const styles = StyleSheet.create({
  content: { gap: 16 },
  step: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  text: { fontSize: fontSizes.information, lineHeight: 21 },
  bold: { fontWeight: 'bold' },
  download: { minHeight: 40, paddingHorizontal: 16, borderRadius: 20 },
});
