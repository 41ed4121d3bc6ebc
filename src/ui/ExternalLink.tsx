import { Platform, StyleSheet } from 'react-native';
import { isContactUrl } from '#/core/url';
import { openUrl } from '#/core/platform/openUrl';
import { AppText, type AppTextProps } from './AppText';
import { palette } from './styles/palette';

interface Props extends Omit<AppTextProps, 'href' | 'target' | 'rel' | 'onPress'> {
  /** The URL of a page outside the app, or a `mailto:` address that opens a new email. */
  url: string;
}

export function ExternalLink({ url, style, ...props }: Props) {
  const link =
    Platform.OS === 'web'
      ? { href: url, target: isContactUrl(url) ? undefined : ('_blank' as const) }
      : { onPress: () => openUrl(url) };
  return <AppText accessibilityRole="link" {...props} {...link} style={[styles.link, style]} />;
}

const styles = StyleSheet.create({
  link: { color: palette.orange, textDecorationLine: 'underline' },
});
