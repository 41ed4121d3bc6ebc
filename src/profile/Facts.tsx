import { createContext, type ReactNode, use } from 'react';
import { Image, type ImageSourcePropType, Platform, StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { breakableEmail } from '#/ui/breakableEmail';
import { fontSizes, palette } from '#/ui/styles/palette';

interface FactsProps {
  isOneColumn?: boolean;
  children: ReactNode;
}

const isTablet = Platform.OS === 'ios' && Platform.isPad;
const InOneColumn = createContext(false);

/** Lays out a card's facts in two columns; by default, iPads get one. */
export const Facts = ({ isOneColumn = isTablet, children }: FactsProps) => (
  <InOneColumn value={isOneColumn}>
    <View style={styles.facts}>{children}</View>
  </InOneColumn>
);

interface Props {
  label: string;
  value?: string | number | null;
  /** Shown before the value. */
  flag?: ImageSourcePropType;
  /** Spans both columns. */
  isWide?: boolean;
  /** Spans both columns if one is too narrow for the value. */
  isLong?: boolean;
  /** Highlights a fact that the customer still has to provide. */
  isMissing?: boolean;
}

export function Fact({ label, value, flag, isWide, isLong, isMissing }: Props) {
  const isAlone = use(InOneColumn) || isWide;
  return (
    <View style={[styles.fact, isLong && styles.longFact, isAlone && styles.wideFact]}>
      <AppText style={[styles.label, isMissing && styles.missing]}>{label}</AppText>
      <View style={styles.value}>
        {flag && <Image source={flag} style={styles.flag} />}
        <AppText selectable style={styles.text}>
          {breakableEmail(value)}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  fact: { gap: 4, width: '50%', paddingRight: 12 },
  wideFact: { width: '100%', paddingRight: 0 },
  longFact: { width: 'auto', minWidth: '50%', maxWidth: '100%', flexGrow: 1 },
  label: { fontSize: fontSizes.note, color: '#6d6d6d' },
  missing: { color: palette.orange },
  value: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 22 },
  flag: { width: 30, height: 20 },
  // Lets long words wrap.
  text: { flexShrink: 1, minWidth: 0, fontSize: fontSizes.body },
});
