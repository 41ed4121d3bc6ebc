import { useState, type ReactElement } from 'react';
import {
  ActivityIndicator,
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import arrowDown from '#/assets/images/arrowDown.png';
import arrowUp from '#/assets/images/arrowUp.png';
import { AppText } from './AppText';
import { DropdownMenu } from './DropdownMenu';
import { Hoverable } from './Hoverable';
import { fontSizes, palette } from './styles/palette';

export interface SelectFieldProps<Choice> {
  label: string;
  /** Names what was chosen. A long text takes as many lines as it needs. */
  value?: string;
  /** Stands before the value. */
  flag?: ImageSourcePropType;
  /** The message below the field. */
  error?: string;
  /** Stands in the place of an error. */
  hint?: string;
  choices: readonly Choice[];
  /** What a choice shows in the list: its text, or a view of its own. */
  renderChoice: (choice: Choice) => string | ReactElement | undefined;
  onSelect: (choice: Choice) => void;
  onOpen?: () => void;
  /** The choices are on their way. */
  isLoading?: boolean;
  /** What the open list says when there is nothing to choose. */
  emptyText?: string;
  /** How high the open list gets before it scrolls. */
  listHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/** A form field whose value is chosen from a list that opens below it. */
export function SelectField<Choice>({
  label,
  value = '',
  flag,
  error,
  hint,
  choices,
  renderChoice,
  onSelect,
  onOpen,
  isLoading = false,
  emptyText = 'There is nothing to choose from yet.',
  listHeight = 220,
  style,
}: SelectFieldProps<Choice>) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={style}>
      <DropdownMenu
        preferredPlacement="bottom"
        accessibilityLabel={[label, value, error].filter(Boolean).join(', ')}
        menuOptionHeader={() => (
          <View style={[styles.field, isOpen && styles.openField]}>
            <AppText style={value ? styles.raisedLabel : styles.label}>{label}</AppText>
            {value !== '' && (
              <View style={styles.chosen}>
                {flag && <Image source={flag} style={styles.flag} />}
                <AppText style={styles.value}>{value}</AppText>
              </View>
            )}
            <Image source={isOpen ? arrowUp : arrowDown} style={styles.arrow} />
          </View>
        )}
        menuOptionDataArray={choices}
        menuOptionComponent={(choice) => {
          const content = renderChoice(choice);
          return typeof content === 'object' ? (
            <Hoverable>
              {(isHovered) => <View style={isHovered && styles.hoveredView}>{content}</View>}
            </Hoverable>
          ) : (
            <TextChoice text={content} isChosen={content === value} />
          );
        }}
        emptyList={
          <View style={styles.empty}>
            {isLoading && <ActivityIndicator color={palette.orange} />}
            <AppText style={styles.emptyText}>{isLoading ? 'Loading…' : emptyText}</AppText>
          </View>
        }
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

const TextChoice = ({ text, isChosen }: { text?: string; isChosen: boolean }) => (
  <Hoverable>
    {(isHovered) => (
      <View style={[styles.choice, isHovered && styles.hoveredChoice]}>
        <AppText
          style={[styles.value, isChosen && styles.chosenText, isHovered && styles.hoveredText]}
        >
          {text}
        </AppText>
      </View>
    )}
  </Hoverable>
);

const ARROW_SPACE = 32;

const styles = StyleSheet.create({
  // Its lines stand where those of the typed fields do.
  field: {
    justifyContent: 'flex-end',
    minHeight: 70,
    paddingTop: 18,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: palette.fieldBorder,
  },
  openField: { borderColor: palette.darkBlue },
  label: { paddingRight: ARROW_SPACE, fontSize: fontSizes.body, color: '#AAA' },
  raisedLabel: { marginBottom: 4, fontSize: fontSizes.note },
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: ARROW_SPACE },
  flag: { width: 24, height: 16 },
  value: { flexShrink: 1, fontSize: fontSizes.body },
  arrow: { position: 'absolute', right: 4, bottom: 20, width: 12, height: 7 },
  option: { paddingVertical: 0, paddingHorizontal: 0 },
  choice: { padding: 12 },
  chosenText: { color: palette.orange, fontWeight: 'bold' },
  hoveredChoice: { backgroundColor: palette.hoveredOption },
  hoveredText: { color: palette.white },
  hoveredView: { backgroundColor: '#f3f5fa' },
  empty: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  emptyText: { flexShrink: 1, color: palette.secondaryText, fontSize: fontSizes.information },
  note: { minHeight: 18, fontSize: 13, lineHeight: 18 },
  error: { color: palette.error },
});
