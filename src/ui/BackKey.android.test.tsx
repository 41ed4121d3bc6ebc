import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { PageInFront } from '#/core/screen/useIsInFront';
import { BackKey } from './BackKey';
import { MenuHost } from './MenuHost';
import { SelectField } from './SelectField';

/**
 * Holds the active listeners, oldest first. Removing one takes out that very function, so an
 * effect's cleanup shows up here.
 */
const listeners: (() => boolean | null | undefined)[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  listeners.push(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
});

/**
 * The newest listener goes first, and the first to return true ends the round. The list opens
 * after `BackKey` has subscribed, so it gets the press before the page does.
 */
const pressBack = () => act(async () => void listeners.toReversed().some((listener) => listener()));

const onPress = jest.fn();

const Page = ({ isInFront = true }) => (
  <MenuHost>
    <PageInFront value={isInFront}>
      <BackKey onPress={onPress} />
      <SelectField
        label="State"
        choices={['Bavaria']}
        renderChoice={(state) => state}
        onSelect={() => {}}
      />
    </PageInFront>
  </MenuHost>
);

it('closes an open list first and calls `onPress` only after that, on every visit to the page', async () => {
  await render(<Page />);
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  // The test renderer measures nothing, so the root is given a size by hand.
  if (screen.root) await fireEvent(screen.root, 'layout', { nativeEvent: { layout } });

  // The second visit proves that `BackKey` subscribes again after the page has been behind
  // another.
  for (const visit of [1, 2]) {
    await fireEvent.press(screen.getByRole('button', { name: 'State' }));
    await screen.findByText('Bavaria');
    await pressBack();
    await waitFor(() => expect(screen.queryByText('Bavaria')).toBeNull());
    expect(onPress).toHaveBeenCalledTimes(visit - 1);
    await pressBack();
    expect(onPress).toHaveBeenCalledTimes(visit);

    // Behind another page the listener is gone, so this press must leave the count as it was.
    await screen.rerender(<Page isInFront={false} />);
    await pressBack();
    expect(onPress).toHaveBeenCalledTimes(visit);
    await screen.rerender(<Page />);
  }
});
