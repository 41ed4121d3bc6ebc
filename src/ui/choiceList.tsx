import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { Hoverable } from './Hoverable';
import { fontSizes, palette } from './styles/palette';

export interface ChoiceListProps<Entry> {
  choices: readonly Entry[];
  renderChoice: (choice: Entry) => string | ReactElement | undefined;
  /** The name of a choice that is rendered as a view. */
  nameOf?: (choice: Entry) => string;
  isLoading?: boolean;
  /** Shown in the open list if there is nothing to choose. */
  emptyText?: string;
  /**
   * The maximum height of the open list, which scrolls beyond it. Choose one that cuts off an
   * option in the middle: nothing else shows on phones that there are more.
   */
  listHeight?: number;
}

interface Field {
  label: string;
  value: string;
}

/** The `DropdownMenu` props for a field. Highlights the choice that equals the field's value. */
export const choiceList = <Entry,>(
  {
    choices,
    renderChoice,
    nameOf,
    isLoading = false,
    emptyText = 'No options available yet',
    // Five options fit exactly. Of a longer list, the fifth is cut off.
    listHeight = choices.length > 5 ? 200 : 220,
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
  // The choices have padding of their own.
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
