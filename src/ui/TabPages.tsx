import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TabBar, type TabLabel } from './TabBar';

export interface TabPagesProps {
  pages: readonly (TabLabel & { content: ReactNode })[];
  /** The place of the page that shows at first. */
  initial?: number;
}

/** Tabs with their pages, which lie side by side on the phone: a swipe changes the tab. */
export function TabPages({ pages, initial = 0 }: TabPagesProps) {
  const [selected, select] = useState(initial);
  // Android moves to an offset only once the pages have their widths, so these do not come from here.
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
        {pages.map(({ label, content }, place) => (
          <View key={label} aria-hidden={place !== selected} style={styles.page}>
            {content}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as its pages; where the window ends before them, they scroll on their own.
  fitted: { flexGrow: 1, flexShrink: 1 },
  // The first page would show for a moment.
  unplaced: { opacity: 0 },
  page: { flex: 1 },
});
