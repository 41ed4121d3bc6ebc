import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';

interface Props {
  title: string;
  /** Leads back to where the customer came from. */
  onLeave?: () => void;
}

/** Stands in for a view of the registration page that is not built yet. */
export const PaneStandIn = ({ title, onLeave }: Props) => (
  <View style={styles.pane}>
    <AppText role="heading" style={styles.title}>
      {title}
    </AppText>
    <AppText style={styles.text}>This form is not available yet.</AppText>
    {onLeave && <WhiteOrangeButton onPress={onLeave}>Cancel</WhiteOrangeButton>}
  </View>
);

const styles = StyleSheet.create({
  pane: { gap: 24, paddingVertical: 48 },
  title: {
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    color: palette.darkBlue,
    textAlign: 'center',
  },
  text: { fontSize: fontSizes.body, textAlign: 'center' },
});
