/*
 * Drives InfiniteList through a small screen whose search filters the rows, and counts the rows
 * drawn after scrolling and after each change of the search.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { InfiniteList } from './InfiniteList';

const transfers = Array.from({ length: 7 }, (_, index) => ({ name: `Transfer ${index + 1}` }));
const onShown = jest.fn();

function History() {
  const [search, setSearch] = useState('');
  // Filtering makes a new array on each render, even when it holds the same objects.
  const rows = transfers.filter(({ name }) => name.includes(search));
  return (
    <InfiniteList
      rows={rows}
      renderRow={({ name }) => <Text onPress={() => setSearch('Transfer')}>{name}</Text>}
      first={4}
      step={4}
      onShown={onShown}
      header={<Text onPress={() => setSearch('1')}>Search</Text>}
    />
  );
}

const shown = () => screen.queryAllByText(/^Transfer/).length;

it('shows more rows near its end, and starts over only when the rows change', async () => {
  await render(<History />);
  expect(shown()).toBe(4);
  const reachEnd = async () => {
    const list = screen.root;
    if (!list) throw new Error('Nothing is drawn');
    const contentSize = { width: 390, height: shown() * 50 };
    const layoutMeasurement = { width: 390, height: 100 };
    // Puts the window at the very end: 4 rows of 50 are 200 high, so the offset is 200 - 100 =
    // 100.
    const contentOffset = { x: 0, y: contentSize.height - layoutMeasurement.height };
    await fireEvent(list, 'contentSizeChange', contentSize.width, contentSize.height);
    await fireEvent.scroll(list, {
      nativeEvent: { contentOffset, contentSize, layoutMeasurement },
    });
  };
  await reachEnd();
  expect(shown()).toBe(7);
  // The search goes from empty to a word that all seven names contain, so the rows are equal and
  // the list must not fall back to 4.
  await fireEvent.press(screen.getByText('Transfer 1'));
  expect(shown()).toBe(7);
  await fireEvent.press(screen.getByText('Search'));
  expect(shown()).toBe(1);
  // First 4, then 7 because 4 + 4 exceeds the rows there are, then 1 match. Equal rows add no
  // call.
  expect(onShown.mock.calls.flat()).toEqual([4, 7, 1]);
});
