import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { contentStyles } from '#/ui/styles/contentStyles';
import { formStyles } from '#/ui/styles/formStyles';
import { responsive } from '#/ui/styles/responsive';

interface Props {
  measure: Measure;
  children: ReactNode;
}

/** A few fields on a card, one below the other. */
export const ShortForm = ({ measure, children }: Props) => (
  <View style={responsive(contentStyles, 'page', measure)}>
    <View style={[contentStyles.card, responsive(formStyles, 'card', measure)]}>
      <View style={styles.column}>{children}</View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { alignSelf: 'center', gap: 8, width: '100%', maxWidth: 460 },
});
