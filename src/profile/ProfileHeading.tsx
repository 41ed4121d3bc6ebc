import { StyleSheet } from 'react-native';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';

/** Tells the customer what to do with the cards below. */
export const ProfileHeading = ({ children }: { children: string }) => (
  <AppText role="heading" aria-level={2} style={styles.heading}>
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  heading: { fontSize: fontSizes.subtitle, fontWeight: 'bold', color: palette.darkBlue },
});
