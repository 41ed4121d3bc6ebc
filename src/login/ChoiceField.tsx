/*
 * Shows the current choice like a labelled input and opens a menu of the others below it. The
 * value belongs to the parent: a selection goes out through `onSelect` and shows once it comes
 * back as `value`. The component's one piece of state follows the menu's opening and closing.
 */
import { useState } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageRequireSource,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import arrowDown from '#/assets/images/arrowDown.png';
import arrowUp from '#/assets/images/arrowUp.png';
import { AppText } from '#/ui/AppText';
import { DropdownMenu } from '#/ui/DropdownMenu';
import { FloatingLabel } from '#/ui/FloatingLabel';
import { Hoverable } from '#/ui/Hoverable';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props<Choice> {
  label: string;
  value: Choice;
  /**
   * Each choice is its own text in the menu; there are no separate labels.
   */
  choices: readonly Choice[];
  /**
   * Receives the chosen word with the type of `choices`, so the parent needs no cast.
   */
  onSelect: (choice: Choice) => void;
  /** Stands before the value. */
  flag?: ImageRequireSource;
  style?: StyleProp<ViewStyle>;
}

/** One of a few words, chosen from a list that opens below. */
export function ChoiceField<Choice extends string>({
  label,
  value,
  choices,
  onSelect,
  flag,
  style,
}: Props<Choice>) {
  // Decides just the direction of the arrow. The menu opens by itself and reports it through
  // `onMenuOpen` and `onMenuClose`; setting this wouldn't open it.
  const [isOpen, setOpen] = useState(false);
  return (
    <DropdownMenu
      style={style}
      accessibilityLabel={`${label}: ${value}`}
      preferredPlacement="bottom"
      menuOptionHeader={() => (
        <View>
          <FloatingLabel
            value={value}
            editable={false}
            inputStyle={flag ? styles.besideFlag : undefined}
          >
            {label}
          </FloatingLabel>
          {flag !== undefined && <Image source={flag} style={styles.flag} />}
          <Image source={isOpen ? arrowUp : arrowDown} style={styles.arrow} />
        </View>
      )}
      menuOptionDataArray={choices}
      menuOptionComponent={(choice) => (
        <Hoverable>
          {(isHovered) => (
            <View style={[styles.choice, isHovered && styles.hovered]}>
              <AppText style={[styles.text, isHovered && styles.hoveredText]}>{choice}</AppText>
            </View>
          )}
        </Hoverable>
      )}
      optionStyle={styles.option}
      onSelectionOption={onSelect}
      onMenuOpen={() => setOpen(true)}
      onMenuClose={() => setOpen(false)}
    />
  );
}

/**
 * The flag and the arrow are laid over the input. `besideFlag` moves the text by 32, the flag's
 * width of 24 and a gap of 8. Their offsets put both on nearly the same middle line: 39 + 16 / 2 =
 * 47 and 43 + 7 / 2 = 46.5.
 */
const styles = StyleSheet.create({
  flag: { position: 'absolute', left: 0, top: 39, width: 24, height: 16 },
  besideFlag: { paddingLeft: 32 },
  arrow: { position: 'absolute', right: 4, top: 43, width: 12, height: 7 },
  option: { paddingVertical: 0, paddingHorizontal: 0 },
  choice: { padding: 12 },
  hovered: { backgroundColor: palette.hoveredOption },
  text: { fontSize: fontSizes.information },
  hoveredText: { color: palette.white },
});
