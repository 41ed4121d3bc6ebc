import { Platform, StyleSheet } from 'react-native';
import { isContact } from '#/core/address';
import { openAddress } from '#/core/platform/openAddress';
import { AppText, type AppTextProps } from './AppText';
import { palette } from './styles/palette';

interface Props extends Omit<AppTextProps, 'href' | 'target' | 'rel' | 'onPress'> {
  /** The URL of a page outside the app, or a `mailto:` address that opens a new email. */
  address: string;
}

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
