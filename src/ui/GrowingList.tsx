import { FlatList, StyleSheet } from 'react-native';
import { useGrowingRows, type GrowingListProps } from './growingRows';

/**
 * Rows that follow one another as the list is scrolled, of which only those near the window are drawn.
 * On the phone the list scrolls on its own, so its page says `hasOwnScroll`; in the browser it scrolls
 * with the page. Rows keep no state of their own: they are drawn afresh when they come back.
 */
export function GrowingList<Row>(props: GrowingListProps<Row>) {
  const { renderRow, keyOf, header, footer, empty, style } = props;
  const { shown, grow } = useGrowingRows(props);
  return (
    <FlatList
      data={shown}
      renderItem={({ item, index }) => <>{renderRow(item, index)}</>}
      keyExtractor={(row, index) => String(keyOf?.(row, index) ?? index)}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ListEmptyComponent={empty}
      onEndReached={grow}
      onEndReachedThreshold={0.7}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, style]}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
