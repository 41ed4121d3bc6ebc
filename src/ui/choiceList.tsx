import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { Hoverable } from './Hoverable';
import { fontSizes, palette } from './styles/palette';

export interface ChoiceListProps<Entry> {
  choices: readonly Entry[];
  /** What a choice shows in the list: its text, or a view of its own. */
  renderChoice: (choice: Entry) => string | ReactElement | undefined;
  /** Names a choice that has a view of its own. */
  nameOf?: (choice: Entry) => string;
  /** The choices are on their way. */
  isLoading?: boolean;
  /** What the open list says when there is nothing to choose. */
  emptyText?: string;
  /** How high the open list gets before it scrolls. */
  listHeight?: number;
}

interface Field {
  label: string;
  value: string;
}

/** What a field hands to its `DropdownMenu`; the choice with the field's value is marked. */
export const choiceList = <Entry,>(
  {
    choices,
    renderChoice,
    nameOf,
    isLoading = false,
    emptyText = 'There is nothing to choose from yet.',
    listHeight = 220,
  }: ChoiceListProps<Entry>,
  { label, value }: Field,
) => ({
  preferredPlacement: 'bottom' as const,
  menuOptionDataArray: choices,
  listLabel: label,
  isChosen: (choice: Entry) => (nameOf?.(choice) ?? renderChoice(choice)) === value,
  menuOptionComponent: (choice: Entry) => {
    const content = renderChoice(choice);
    return <Choice content={content} isChosen={content === value} />;
  },
  emptyList: (
    <View style={styles.empty}>
      {isLoading && <ActivityIndicator color={palette.orange} />}
      <AppText style={styles.emptyText}>{isLoading ? 'Loading…' : emptyText}</AppText>
    </View>
  ),
  optionStyle: styles.option,
  scrollStyle: { maxHeight: listHeight },
});

interface ChoiceProps {
  content?: string | ReactElement;
  isChosen: boolean;
}

const Choice = ({ content, isChosen }: ChoiceProps) => (
  <Hoverable>
    {(isHovered) =>
      typeof content === 'object' ? (
        <View style={isHovered && styles.hoveredView}>{content}</View>
      ) : (
        <View style={[styles.choice, isHovered && styles.hoveredChoice]}>
          <AppText
            style={[styles.text, isChosen && styles.chosenText, isHovered && styles.hoveredText]}
          >
            {content}
          </AppText>
        </View>
      )
    }
  </Hoverable>
);

const styles = StyleSheet.create({
  // The choices themselves keep their distance.
  option: { paddingVertical: 0, paddingHorizontal: 0 },
  choice: { padding: 12 },
  text: { flexShrink: 1, fontSize: fontSizes.body },
  chosenText: { color: palette.orange, fontWeight: 'bold' },
  hoveredChoice: { backgroundColor: palette.hoveredOption },
  hoveredText: { color: palette.white },
  hoveredView: { backgroundColor: '#f3f5fa' },
  empty: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  emptyText: { flexShrink: 1, color: palette.noteText, fontSize: fontSizes.information },
});
