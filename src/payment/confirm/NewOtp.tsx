/*
 * Shows a code popup that makes no request itself. Resend and confirm share one handler, which
 * reports that there is no transfer and leads to the page where one is started, while closing the
 * popup goes back to the previous page.
 */
import { use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppContext } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { errorToast } from '#/core/screen/failures';
import { useMeasure } from '#/core/screen/useMeasure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { OtpPinInput } from '#/ui/OtpPinInput';
import { PopupCard } from '#/ui/PopupCard';
import { StepButtons } from '#/ui/StepButtons';
import { VisuallyHiddenTitle } from '#/ui/VisuallyHiddenTitle';
import { fontSizes } from '#/ui/styles/palette';
import { isBelowLaptop } from '#/ui/styles/responsive';

/** Asks for a one-time password without a transfer to confirm, so nothing is sent. */
export default function NewOtp({ navigation }: AppScreenProps<'NewOtp'>) {
  const { ShowToast } = use(AppContext);
  const measure = useMeasure();
  // Held here because the pin input is controlled by its parent. Neither button reads it, so an
  // incomplete code changes nothing.
  const [code, setCode] = useState('');
  // Serves both buttons: whatever was typed, the way on is to start a transfer, and the toast
  // explains why the page changes.
  const startTransfer = () => {
    ShowToast(errorToast(messages.NO_TRANSFER));
    navigation.navigate('SendMoneyForRegUser');
  };
  return (
    <>
      <VisuallyHiddenTitle title={messages.CONFIRM_WITH_OTP} />
      <PopupCard
        title={messages.CONFIRM_WITH_OTP}
        backdropColor="white"
        backdropOpacity={0.95}
        contentStyle={styles.content}
        onClose={navigation.goBack}
      >
        <AppText style={styles.text}>{messages.SIX_DIGIT_OTP_SENT}</AppText>
        <AppText style={styles.text}>{messages.ENTER_SIX_DIGIT_OTP}</AppText>
        <OtpPinInput code={code} onCodeChanged={setCode} autoFocusOnLoad />
        <StepButtons
          isStacked={isBelowLaptop(measure)}
          back={{ label: messages.RESEND_OTP, onPress: startTransfer }}
          next={{ label: messages.CONFIRM, onPress: startTransfer }}
        />
      </PopupCard>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20 },
  text: { fontSize: fontSizes.information, textAlign: 'center' },
});
