import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import arrowDown from '#/assets/images/arrowDown.png';
import arrowUp from '#/assets/images/arrowUp.png';
import { AppText } from '#/ui/AppText';
import { DropdownMenu } from '#/ui/DropdownMenu';
import { Hoverable } from '#/ui/Hoverable';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props<Choice> {
  label: string;
  /** Names what was chosen. A long text takes as many lines as it needs. */
  value?: string;
  /** The message below the field. */
  error?: string;
  /** Stands in the place of an error. */
  hint?: string;
  choices: readonly Choice[];
  renderChoice: (choice: Choice, isHovered: boolean) => ReactNode;
  onSelect: (choice: Choice) => void;
  onOpen?: () => void;
  /** How high the open list gets before it scrolls. */
  listHeight: number;
  style?: StyleProp<ViewStyle>;
}

/** A form field whose value is chosen from a list that opens below it. */
export function SelectField<Choice>({
  label,
  value = '',
  error,
  hint,
  choices,
  renderChoice,
  onSelect,
  onOpen,
  listHeight,
  style,
}: Props<Choice>) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={style}>
      <DropdownMenu
        preferredPlacement="bottom"
        accessibilityLabel={[label, value, error].filter(Boolean).join(', ')}
        menuOptionHeader={() => (
          <View style={[styles.field, isOpen && styles.openField]}>
            <AppText style={value ? styles.raisedLabel : styles.label}>{label}</AppText>
            {value !== '' && <AppText style={styles.value}>{value}</AppText>}
            <Image source={isOpen ? arrowUp : arrowDown} style={styles.arrow} />
          </View>
        )}
        menuOptionDataArray={choices}
        menuOptionComponent={(choice) => (
          <Hoverable>
            {(isHovered) => (
              <View style={isHovered && styles.hovered}>{renderChoice(choice, isHovered)}</View>
            )}
          </Hoverable>
        )}
        optionStyle={styles.option}
        scrollStyle={{ maxHeight: listHeight }}
        onSelectionOption={onSelect}
        onMenuOpen={() => {
          setOpen(true);
          onOpen?.();
        }}
        onMenuClose={() => setOpen(false)}
      />
      <AppText accessibilityLiveRegion="polite" style={[styles.note, error && styles.error]}>
        {error ?? hint}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the typed fields, so that they stand in one line.
  field: {
    justifyContent: 'flex-end',
    minHeight: 70,
    paddingTop: 18,
    paddingRight: 32,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: palette.fieldBorder,
  },
  openField: { borderColor: palette.darkBlue },
  label: { fontSize: fontSizes.body, color: palette.secondaryText },
  raisedLabel: { marginBottom: 6, fontSize: fontSizes.note },
  value: { fontSize: fontSizes.body },
  arrow: { position: 'absolute', right: 4, bottom: 20, width: 12, height: 7 },
  option: { paddingVertical: 0, paddingHorizontal: 0 },
  hovered: { backgroundColor: '#f3f5fa' },
  note: { minHeight: 18, fontSize: 13, lineHeight: 18 },
  error: { color: palette.error },
});
