import { StyleSheet } from 'react-native';
import { openAddress } from '#/core/platform/openAddress';
import { AppText } from '#/ui/AppText';
import { palette } from '#/ui/styles/palette';

interface Props {
  address: string;
  children: string;
}

/** Words in a text that open a page outside the app. */
export const OutsideLink = ({ address, children }: Props) => (
  <AppText accessibilityRole="link" style={styles.link} onPress={() => openAddress(address)}>
    {children}
  </AppText>
);

const styles = StyleSheet.create({ link: { color: palette.orange } });
