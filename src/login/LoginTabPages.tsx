import { Children, type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';

export interface LoginTabPagesProps {
  /** The place of the page that shows. */
  selected: number;
  onSelect: (place: number) => void;
  children: ReactNode;
}

/** The pages of the login's tabs, side by side: a swipe changes the tab. */
export function LoginTabPages({ selected, onSelect, children }: LoginTabPagesProps) {
  const [width, setWidth] = useState(0);
  return (
    <ScrollView
      horizontal
      pagingEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: selected * width, y: 0 }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onMomentumScrollEnd={({ nativeEvent }) =>
        onSelect(Math.round(nativeEvent.contentOffset.x / width))
      }
    >
      {Children.map(children, (page, place) => (
        <View aria-hidden={place !== selected} style={{ width }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}
