import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import arrowDown from '#/assets/images/arrowDown.png';
import arrowUp from '#/assets/images/arrowUp.png';
import { AppText } from '#/ui/AppText';
import { choiceList } from '#/ui/choiceList';
import { DropdownMenu } from '#/ui/DropdownMenu';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  /** Whose relationship it is. */
  name?: string;
  value?: string | null;
  choices: readonly string[];
  onSelect: (relationship: string) => void;
}

/** Takes what a recipient is to the customer, within the recipient's row. */
export function RelationshipField({ name = '', value, choices, onSelect }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <DropdownMenu
      {...choiceList(
        {
          choices,
          renderChoice: (choice) => choice,
          emptyText: 'The relationships could not be loaded.',
        },
        value ?? '',
      )}
      accessibilityLabel={`Relationship of ${name}: ${value ?? 'none'}`}
      menuOptionHeader={() => (
        <View style={[styles.field, !value && styles.emptyField]}>
          <AppText numberOfLines={1} style={[styles.text, !value && styles.placeholder]}>
            {value ?? 'Relationship'}
          </AppText>
          <Image source={isOpen ? arrowUp : arrowDown} style={styles.arrow} />
        </View>
      )}
      onSelectionOption={onSelect}
      onMenuOpen={() => setOpen(true)}
      onMenuClose={() => setOpen(false)}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.fieldBorder,
    backgroundColor: palette.field,
  },
  emptyField: { borderColor: palette.orange },
  text: { flex: 1, fontSize: fontSizes.information },
  placeholder: { color: palette.secondaryText },
  arrow: { width: 12, height: 7 },
});
