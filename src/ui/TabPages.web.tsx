import { useState } from 'react';
import { View } from 'react-native';
import { TabBar } from './TabBar';
import type { TabPagesProps } from './TabPages';

/** In the browser, only a press changes the tab, and only the selected page is mounted. */
export function TabPages({ pages, initial = 0 }: TabPagesProps) {
  const [selected, select] = useState(initial);
  const page = pages[selected];
  return (
    <View>
      <TabBar tabs={pages} selected={selected} onSelect={select} />
      <View key={selected} role="tabpanel" accessibilityLabel={page?.label}>
        {page?.content}
      </View>
    </View>
  );
}
