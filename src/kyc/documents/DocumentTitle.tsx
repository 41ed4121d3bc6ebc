/*
 * Shows a document's name with an optional tip beside it and an optional note underneath, without
 * any state of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { formStyles } from '#/ui/styles/formStyles';
import { fontSizes } from '#/ui/styles/palette';

interface Props {
  name: string;
  /**
   * Takes its own line under the name and the tip.
   */
  note?: string;
  /** Shown after the name. */
  tip?: ReactNode;
}

/** The name of a document that the customer can't choose. */
export const DocumentTitle = ({ name, note, tip }: Props) => (
  <View style={styles.title}>
    <View style={styles.line}>
      <AppText style={styles.name}>{name}</AppText>
      {tip}
    </View>
    {note && <AppText style={formStyles.note}>{note}</AppText>}
  </View>
);

/**
 * The name may shrink, so a long one wraps and leaves room for the tip.
 */
const styles = StyleSheet.create({
  title: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1, fontSize: fontSizes.body },
});
