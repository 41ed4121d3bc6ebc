import { useState, type ReactElement } from 'react';
import {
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
import { Choice, choiceStyles, NoChoices } from './Choice';
import { DropdownMenu } from './DropdownMenu';
import { fontSizes, palette } from './styles/palette';

export interface SelectFieldProps<Entry> {
  label: string;
  /** Names what was chosen. A long text takes as many lines as it needs. */
  value?: string;
  /** Stands before the value. */
  flag?: ImageSourcePropType;
  /** The message below the field. */
  error?: string;
  /** Stands in the place of an error. */
  hint?: string;
  choices: readonly Entry[];
  /** What a choice shows in the list: its text, or a view of its own. */
  renderChoice: (choice: Entry) => string | ReactElement | undefined;
  onSelect: (choice: Entry) => void;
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
export function SelectField<Entry>({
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
}: SelectFieldProps<Entry>) {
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
          return <Choice content={content} isChosen={content === value} />;
        }}
        emptyList={<NoChoices isLoading={isLoading} text={emptyText} />}
        optionStyle={choiceStyles.option}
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
  note: { minHeight: 18, fontSize: 13, lineHeight: 18 },
  error: { color: palette.error },
});
