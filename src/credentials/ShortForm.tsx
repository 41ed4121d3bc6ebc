import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormCard } from '#/ui/FormCard';

/** A card with a single column of fields. */
export const ShortForm = ({ children }: { children: ReactNode }) => (
  <FormCard>
    <View style={styles.column}>{children}</View>
  </FormCard>
);

const styles = StyleSheet.create({
  column: { alignSelf: 'center', gap: 8, width: '100%', maxWidth: 460 },
});
