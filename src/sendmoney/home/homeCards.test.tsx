/*
 * Renders two cards of the home page and checks what their appearance depends on: the number of
 * requests for one, the measure for the other.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { Measure } from '#/core/measure';
import { ExpressDeliveryCard } from './ExpressDeliveryCard';
import { RecipientRequestCard } from './RecipientRequestCard';

// The panel opens with an animation.
jest.useFakeTimers();

test('requests of recipients lead to their list', async () => {
  const navigation = { navigate: jest.fn() };
  await render(<RecipientRequestCard navigation={navigation} count={3} />);
  expect(screen.getByText('You have 3 new recipient request')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('View'));
  expect(navigation.navigate).toHaveBeenCalledWith('MyRecipientList', { showScreen: '1' });
  // Without requests the card has to vanish completely, whether the count is zero, empty or
  // undefined.
  for (const count of [0, '', undefined]) {
    await screen.rerender(<RecipientRequestCard navigation={navigation} count={count} />);
    expect(screen.toJSON()).toBeNull();
  }
});

// An empty measure counts as wide here, so the explanation is open as on a laptop.
test.each<[Measure, boolean]>([
  ['HDPI', true],
  ['LAPTOP', false],
  ['', false],
])('at "%s" the way to express delivery is folded: %s', async (measure, isFolded) => {
  await render(<ExpressDeliveryCard measure={measure} />);
  // `queryByText` returns null for a folded explanation, where `getByText` would throw.
  const explanation = screen.queryByText(/completed within 2 hours/);
  expect(explanation === null).toBe(isFolded);
});
