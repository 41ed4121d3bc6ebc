import { StyleSheet, View } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { AppText } from '#/ui/AppText';
import { isSmall } from '#/ui/styles/responsive';

/** The copyright line at the end of visitors' pages. */
export function CopyrightFooter() {
  // The measure affects only the line height: small windows get 20, which spaces the lines if the
  // text wraps.
  const isNarrow = isSmall(useMeasure());
  return (
    <View style={styles.strip}>
      <AppText style={[styles.text, isNarrow && styles.narrow]}>
        {messages.QUORLAN_COPYRIGHT}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: 'black' },
  text: { fontSize: 12, textAlign: 'center', color: '#CDCDCD' },
  narrow: { lineHeight: 20 },
});
