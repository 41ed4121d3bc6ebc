/*
 * Checks that the explanation of express delivery starts folded on a narrow screen only; an empty
 * measure counts as wide.
 */
import { render, screen } from '@testing-library/react-native';
import type { Measure } from '#/core/measure';
import { ExpressDeliveryCard } from './ExpressDeliveryCard';

// The panel opens with an animation.
jest.useFakeTimers();

test.each<[Measure, boolean]>([
  ['HDPI', true],
  ['LAPTOP', false],
  ['', false],
])('collapses the explanation of express delivery at "%s": %s', async (measure, isFolded) => {
  await render(<ExpressDeliveryCard measure={measure} />);
  // `queryByText` returns null for a missing text, where `getByText` would throw.
  const explanation = screen.queryByText(/completed within 2 hours/);
  expect(explanation === null).toBe(isFolded);
});
