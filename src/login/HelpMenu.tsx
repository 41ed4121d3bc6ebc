/*
 * Renders a dropdown from a title and a list of choices that carry their own actions: selecting
 * one calls its `onSelect`, so the menu needs no knowledge of what the choices do.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '#/ui/AppText';
import { DropdownMenu } from '#/ui/DropdownMenu';
import { fontSizes, palette } from '#/ui/styles/palette';

export interface HelpChoice {
  label: string;
  /**
   * Gets no arguments, so a choice must capture what it needs in its closure.
   */
  onSelect: () => void;
}

/** A link that opens the options for customers who can't sign in. */
export function HelpMenu({ title, choices }: { title: string; choices: HelpChoice[] }) {
  return (
    <DropdownMenu
      preferredPlacement="bottom"
      menuOptionHeader={() => <AppText style={styles.title}>{title}</AppText>}
      menuOptionDataArray={choices}
      menuOptionComponent={({ label }) => <AppText style={styles.choice}>{label}</AppText>}
      onSelectionOption={({ onSelect }) => onSelect()}
      styleMenuOptions={styles.list}
      style={styles.menu}
    />
  );
}

const styles = StyleSheet.create({
  menu: { alignSelf: 'center' },
  title: { color: palette.orange, fontSize: fontSizes.information, paddingVertical: 8 },
  choice: { fontSize: fontSizes.information },
  list: { width: 200 },
});
