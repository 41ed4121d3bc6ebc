import { Platform, StyleSheet } from 'react-native';
import { isContact } from '#/core/address';
import { openAddress } from '#/core/platform/openAddress';
import { AppText, type AppTextProps } from './AppText';
import { palette } from './styles/palette';

interface Props extends Omit<AppTextProps, 'href' | 'target' | 'rel' | 'onPress'> {
  /** A page outside the app; or "mailto:" and an address, which opens a new mail. */
  address: string;
}

/** A text that leads out of the app. */
export function OutsideLink({ address, style, ...props }: Props) {
  const link =
    Platform.OS === 'web'
      ? { href: address, target: isContact(address) ? undefined : ('_blank' as const) }
      : { onPress: () => openAddress(address) };
  return <AppText accessibilityRole="link" {...props} {...link} style={[styles.link, style]} />;
}

const styles = StyleSheet.create({
  link: { color: palette.orange, textDecorationLine: 'underline' },
});
