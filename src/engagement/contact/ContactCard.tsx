import { type ReactNode, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { openUrl } from '#/core/platform/openUrl';
import { AppText, type AppTextProps } from '#/ui/AppText';
import { FittedPanel } from '#/ui/FittedPanel';
import { Icon, type GlyphName } from '#/ui/Icon';
import { breakableEmail } from '#/ui/breakableEmail';
import { ExternalLink } from '#/ui/ExternalLink';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { Contact } from './contacts';

/** Makes a number open the dialler. iPhones ask first, and return to the app after the call. */
function dial(number: string): AppTextProps | undefined {
  if (Platform.OS === 'web') return undefined;
  const scheme = Platform.OS === 'ios' ? 'telprompt' : 'tel';
  return { accessibilityRole: 'link', onPress: () => openUrl(`${scheme}:${number}`) };
}

/** One way to contact the bank, on a collapsible card. */
export function ContactCard({ title, email, numbers, dialled, address, note }: Contact) {
  const [expanded, setExpanded] = useState(true);
  return (
    <View style={[contentStyles.card, styles.card]}>
      <FittedPanel title={title} minHeight={50} expanded={expanded} onExpand={setExpanded}>
        <View style={styles.body}>
          <Row glyph="letter">
            <ExternalLink url={`mailto:${email}`} style={[styles.text, styles.email]}>
              {breakableEmail(email)}
            </ExternalLink>
          </Row>
          <Row glyph="phone">
            <AppText {...dial(dialled)} style={styles.text}>
              {numbers}
            </AppText>
          </Row>
          <Row glyph="location">
            {address.map((line) => (
              <AppText key={line} style={styles.text}>
                {line}
              </AppText>
            ))}
            {note && <AppText style={[styles.text, styles.note]}>{note}</AppText>}
          </Row>
        </View>
      </FittedPanel>
    </View>
  );
}

const Row = ({ glyph, children }: { glyph: GlyphName; children: ReactNode }) => (
  <View style={styles.row}>
    <Icon name={glyph} size={24} color={palette.secondaryText} />
    <View style={styles.lines}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  body: { gap: 16, padding: 20 },
  row: { flexDirection: 'row', gap: 16 },
  lines: { flex: 1, alignItems: 'flex-start' },
  // Lets a long address wrap.
  text: { maxWidth: '100%', fontSize: fontSizes.body, lineHeight: 24 },
  email: { textDecorationLine: 'none' },
  note: { marginTop: 8, fontStyle: 'italic' },
});
