/*
 * Tells the customer which documents to have at hand for the video identification and asks for an
 * "OK". It holds no state: acceptance and closing go to the parent, which reports progress back
 * through `isBusy` and decides when the notice disappears.
 */
import { StyleSheet } from 'react-native';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { DialogLoader } from '#/ui/DialogLoader';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { AlertDialog } from '#/ui/AlertDialog';
import { commonStyles } from '#/ui/styles/commonStyles';

interface Props {
  measure: Measure;
  /** The identification is being prepared. */
  isBusy: boolean;
  /**
   * In `UserIdentification` this also cancels a preparation under way, so closing while busy is
   * more than hiding the notice.
   */
  onClose: () => void;
  /**
   * Starts the preparation. The notice stays up meanwhile, with a loader below its text, until the
   * parent unmounts it.
   */
  onAccept: () => Promise<void>;
}

/** Explains what the video identification requires before it starts. */
export const VideoNotice = ({ measure, isBusy, onClose, onAccept }: Props) => (
  <AlertDialog
    measure={measure}
    text={
      <>
        <AppText style={commonStyles.textStyle}>{messages.KYC_REDIRECTION_NOTE_ONE}</AppText>
        <AppText style={[commonStyles.textStyle, styles.bold]}>
          Documents Required for conducting Online User Identification
        </AppText>
        <AppText style={[commonStyles.textStyle, styles.bold]}>
          • Your Resident Card or your passport
        </AppText>
        <AppText style={[commonStyles.textStyle, styles.bold]}>
          • If your Resident Card/passport doesn't have the current overseas address, please keep a
          copy of Utility Bill handy which has the current address with your name
        </AppText>
        <AppText style={commonStyles.textStyle}>{messages.KYC_REDIRECTION_NOTE_TWO}</AppText>
        {isBusy && <DialogLoader />}
      </>
    }
    onClose={onClose}
  >
    <OrangeGradientButton onPress={onAccept}>OK</OrangeGradientButton>
  </AlertDialog>
);

const styles = StyleSheet.create({ bold: { fontWeight: 'bold' } });
