import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TabBar, type TabLabel } from './TabBar';

export interface TabPagesProps {
  pages: readonly (TabLabel & { content: ReactNode })[];
  /** The index of the page shown first. */
  initial?: number;
}

/** Tabs with their content. On phones, a swipe changes the tab. */
export function TabPages({ pages, initial = 0 }: TabPagesProps) {
  const [selected, select] = useState(initial);
  // Only for the offset. Android scrolls to it only if the pages already have their widths, so
  // those are percentages.
  const [width, setWidth] = useState(0);
  return (
    <View style={styles.fitted}>
      <TabBar tabs={pages} selected={selected} onSelect={select} />
      <ScrollView
        horizontal
        pagingEnabled
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={!width && styles.unplaced}
        contentContainerStyle={{ width: `${100 * pages.length}%` }}
        contentOffset={{ x: selected * width, y: 0 }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onMomentumScrollEnd={({ nativeEvent }) =>
          select(Math.round(nativeEvent.contentOffset.x / width))
        }
      >
        {pages.map(({ label, content }, index) => (
          <View key={label} aria-hidden={index !== selected} style={styles.page}>
            {content}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as its pages, which scroll by themselves if the window is too low.
  fitted: { flexGrow: 1, flexShrink: 1 },
  // Otherwise the first page would show for a moment.
  unplaced: { opacity: 0 },
  page: { flex: 1 },
});
