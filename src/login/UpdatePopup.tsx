import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { Modal } from '#/ui/Modal';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  isVisible: boolean;
  onUpdatePopup: () => void;
}

/** Keeps an outdated app from being used: the only way on leads to the store. */
export const UpdatePopup = ({ isVisible, onUpdatePopup }: Props) => (
  <Modal isVisible={isVisible}>
    <View style={styles.card}>
      <AppText role="heading" style={styles.title}>
        New version available
      </AppText>
      <AppText style={styles.text}>
        A new version of our app is now available! Please update to continue using the app and
        access the latest features and improvements.
      </AppText>
      <OrangeGradientButton nativeID="app_update_submit" onPress={onUpdatePopup}>
        Update
      </OrangeGradientButton>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 400,
    gap: 16,
    padding: 24,
    backgroundColor: 'white',
    borderRadius: 8,
  },
  title: {
    color: palette.darkBlue,
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  text: { marginBottom: 8, fontSize: fontSizes.body, lineHeight: 24, textAlign: 'center' },
});
