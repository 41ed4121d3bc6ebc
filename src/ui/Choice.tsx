/*
 * Draws the rows of an open list: a choice, or a line that says why there are none. `Choice` takes
 * its hover state from `Hoverable` and handles no press itself, so whatever wraps it must do so.
 * Both are drawn from their props alone.
 */
import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { Hoverable } from './Hoverable';
import { fontSizes, palette } from './styles/palette';

/**
 * Without content the text branch is taken, which leaves an empty row with its padding.
 */
interface Props {
  /** A text, or a view of its own. */
  content?: string | ReactElement;
  /**
   * Only changes the look of a text; a view has to show by itself that it is chosen.
   */
  isChosen: boolean;
}

/** One choice in the open list of a field. */
export const Choice = ({ content, isChosen }: Props) => (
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

/** What the open list says in place of choices. */
export const NoChoices = ({ isLoading, text }: { isLoading: boolean; text: string }) => (
  <View style={styles.empty}>
    {isLoading && <ActivityIndicator color={palette.orange} />}
    <AppText style={styles.emptyText}>{isLoading ? 'Loading…' : text}</AppText>
  </View>
);

/**
 * For the element around a choice: any padding there would add to the 12 of `choice`.
 */
export const choiceStyles = StyleSheet.create({
  /** The choices themselves keep their distance. */
  option: { paddingVertical: 0, paddingHorizontal: 0 },
});

/**
 * On a chosen text under the pointer, `hoveredText` comes last and turns the orange white, while
 * the bold stays.
 */
const styles = StyleSheet.create({
  choice: { padding: 12 },
  text: { flexShrink: 1, fontSize: fontSizes.body },
  chosenText: { color: palette.orange, fontWeight: 'bold' },
  hoveredChoice: { backgroundColor: palette.hoveredOption },
  hoveredText: { color: palette.white },
  hoveredView: { backgroundColor: '#f3f5fa' },
  empty: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  emptyText: { flexShrink: 1, color: palette.secondaryText, fontSize: fontSizes.information },
});
