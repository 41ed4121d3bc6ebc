/*
 * Renders the card once with requests to check its text and link, then again with each kind of
 * empty count.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { RecipientRequestCard } from './RecipientRequestCard';

test("links to the recipients' requests, and renders nothing if there are none", async () => {
  const navigation = { navigate: jest.fn() };
  await render(<RecipientRequestCard navigation={navigation} count={3} />);
  expect(screen.getByText('You have 3 new recipient request')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('View'));
  expect(navigation.navigate).toHaveBeenCalledWith('MyRecipientList', { showScreen: '1' });
  // All three counts are falsy, so each takes the card's early return.
  for (const count of [0, '', undefined]) {
    await screen.rerender(<RecipientRequestCard navigation={navigation} count={count} />);
    expect(screen.toJSON()).toBeNull();
  }
});
