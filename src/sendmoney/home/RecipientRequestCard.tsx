import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import type { AppNavigation } from '#/core/navigation/types';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  navigation: Pick<AppNavigation, 'navigate'>;
  /** The number of people who are asking for money. */
  count?: number | string;
  measure?: Measure;
}

/**
 * Links to the people in India who are asking the customer for money; renders nothing if there are
 * none. It never shows on the home page yet, as the service doesn't return their number there.
 */
export function RecipientRequestCard({ navigation, count }: Props) {
  if (!count) return null;
  return (
    <View style={styles.card}>
      <AppText style={styles.text}>You have {count} new recipient request</AppText>
      <AppText
        style={styles.view}
        onPress={() => navigation.navigate('MyRecipientList', { showScreen: '1' })}
      >
        View
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    backgroundColor: palette.white,
    borderRadius: 4,
    boxShadow: '0 1px 4px #b1b1b1',
  },
  text: { flex: 1, fontSize: fontSizes.body },
  view: { color: palette.orange, fontSize: fontSizes.body, fontWeight: 'bold' },
});
