import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { Modal } from '#/ui/Modal';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { fontSizes } from '#/ui/styles/palette';

interface Props {
  showTOuchIdPopUp: boolean;
  /** What has become of the enrolment. */
  txtEnableDisable: string;
  touchIDshowHidePopUp: () => void;
}

/** Tells that the biometric login has been switched on or off. */
export function TouchIdPopup({ showTOuchIdPopUp, txtEnableDisable, touchIDshowHidePopUp }: Props) {
  return (
    <Modal isVisible={showTOuchIdPopUp} onRequestClose={touchIDshowHidePopUp}>
      <View style={styles.card}>
        <AppText style={styles.text}>{txtEnableDisable}</AppText>
        <OrangeGradientButton nativeID="touch_id_okay" onPress={touchIDshowHidePopUp}>
          OK
        </OrangeGradientButton>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: 250, padding: 20, backgroundColor: 'white', borderRadius: 4 },
  text: { marginBottom: 20, fontSize: fontSizes.body, textAlign: 'center' },
});
