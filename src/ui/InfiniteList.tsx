import { FlatList, StyleSheet } from 'react-native';
import { useInfiniteRows, type InfiniteListProps } from './infiniteRows';

/**
 * Shows more rows as it is scrolled, and renders only those near the window. Rows lose their state
 * when they are scrolled far out of view. On phones the list scrolls by itself, so its page needs
 * `hasOwnScroll`; in the browser it scrolls with the page.
 */
export function InfiniteList<Row>(props: InfiniteListProps<Row>) {
  const { renderRow, keyOf, header, footer, empty, style } = props;
  const { shown, grow } = useInfiniteRows(props);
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
