import { StyleSheet } from 'react-native';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText, pressByEnter } from '#/ui/AppText';
import { Hoverable } from '#/ui/Hoverable';
import { palette } from '#/ui/styles/palette';
import { currentPage } from './currentPage';

interface Props {
  label: string;
  nativeID?: string;
  /** The link's page is showing. */
  isCurrent?: boolean;
  /** Opens an external page in a new tab. */
  href?: string;
  /** How much room the header has. When it is narrow, long labels take two lines. */
  size?: 'narrow' | 'small' | 'large';
  onPress?: () => void;
}

/**
 * Makes Enter press a link without an `href`. react-native-web leaves the keys of links to the
 * browser, and overrides `onKeyDown`.
 */
const pressedByKey: object = { accessibilityRole: 'link', onKeyDownCapture: pressByEnter };

export function HeaderLink({ label, nativeID, isCurrent, href, size = 'large', onPress }: Props) {
  return (
    <Hoverable>
      {(isHovered) => (
        <AnalyticsTouchable
          {...currentPage(isCurrent)}
          {...(!href && pressedByKey)}
          nativeID={nativeID}
          href={href}
          target={href ? '_blank' : undefined}
          style={[styles.link, size !== 'large' && styles.small]}
          onPress={onPress}
        >
          <AppText
            style={[
              styles.label,
              size !== 'large' && styles.smallLabel,
              size === 'narrow' && styles.narrowLabel,
              (isCurrent || isHovered) && styles.marked,
              isCurrent && styles.current,
            ]}
          >
            {label}
          </AppText>
        </AnalyticsTouchable>
      )}
    </Hoverable>
  );
}

const styles = StyleSheet.create({
  link: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12 },
  small: { paddingHorizontal: 8 },
  label: { fontSize: 15, textAlign: 'center' },
  smallLabel: { fontSize: 14 },
  narrowLabel: { maxWidth: 100 },
  marked: { color: palette.orange },
  current: { fontWeight: 'bold' },
});
