import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { Avatar } from '#/ui/Avatar';
import { RowMenu, type RowAction } from '#/ui/RowMenu';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  name?: string;
  /** The lines below the name. */
  facts: (string | undefined)[];
  /** The actions in the row's menu. */
  actions?: readonly RowAction[];
  /** Shown at the end of a row without `actions`. */
  end?: ReactNode;
  /** Shown below the facts. */
  children?: ReactNode;
}

/** A list row with an avatar, a name, facts below one another, and a menu. */
export const PersonRow = ({ name, facts, actions, end, children }: Props) => (
  <View style={styles.row}>
    <Avatar name={name ?? 'NA'} size={50} />
    <View style={styles.person}>
      <AppText style={styles.name}>{name}</AppText>
      {facts.map((fact, index) => fact && <Fact key={index}>{fact}</Fact>)}
      {children}
    </View>
    {actions ? (
      <RowMenu accessibilityLabel={`Actions for ${name ?? 'this row'}`} actions={actions} />
    ) : (
      end
    )}
  </View>
);

const Fact = ({ children }: { children: string }) => (
  <AppText style={styles.fact}>{children}</AppText>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: '#e9e9e9',
  },
  person: { flex: 1, gap: 4 },
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  fact: { fontSize: fontSizes.note, color: palette.noteText },
});
