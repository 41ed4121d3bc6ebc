/*
 * Shows a centered notice under the page's title and, where `isWeb` holds, a button that goes
 * back.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { getHeaderName } from './headerTitles';
import { isWeb } from './routeNames';
import type { PageName, ScreenNavigation } from './types';

/** Stands in for a page that is not built yet. */
export function Placeholder({
  name,
  navigation,
}: {
  /**
   * Selects the heading. `HomePage` has an empty title, which `||` replaces with the fallback
   * text; `??` would leave the heading empty.
   */
  name: PageName;
  /**
   * `goBack` is handed to the button detached from this object and is called with the press event,
   * so it must work without `this` and ignore arguments.
   */
  navigation: ScreenNavigation;
}) {
  return (
    <View style={styles.page}>
      <AppText role="heading" aria-level={1} style={styles.title}>
        {getHeaderName(name) || 'Tarvelo'}
      </AppText>
      <AppText style={styles.text}>This page is not available yet.</AppText>
      {isWeb && (
        <Pressable role="button" style={styles.back} onPress={navigation.goBack}>
          <AppText style={styles.label}>Back</AppText>
        </Pressable>
      )}
    </View>
  );
}

/**
 * `flexGrow` lets the page fill a taller parent, and `minHeight` keeps it from shrinking to its
 * text where the parent's height follows its content.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    minHeight: 400,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'white',
  },
  title: { fontSize: 24, fontWeight: 'bold', color: '#182340', marginBottom: 12 },
  text: { fontSize: 16, textAlign: 'center' },
  back: {
    marginTop: 32,
    borderWidth: 1,
    borderColor: '#182340',
    borderRadius: 4,
    paddingVertical: 12,
    paddingHorizontal: 32,
  },
  label: { fontSize: 16, color: '#182340' },
});
