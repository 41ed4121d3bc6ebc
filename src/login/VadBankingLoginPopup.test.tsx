/*
 * Follows one visitor from the choice of login through the steps to the bank's portal and back,
 * with Host holding the visibility that the popup asks to change.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { openUrl } from '#/core/platform/openUrl';
import VadBankingLoginPopup from './VadBankingLoginPopup';

// Keeps a real page from opening and records the address.
jest.mock('#/core/platform/openUrl');

function Host() {
  // Has the shape that onPressClose passes, so the setter serves as the handler.
  const [state, setState] = useState({ visibleModal: true });
  return (
    <VadBankingLoginPopup visible={state.visibleModal} measure="MDPI" onPressClose={setState} />
  );
}

test('the login by internet banking shows its steps and opens the portal', async () => {
  await render(<Host />);
  await userEvent.press(screen.getByText('Login using Internet Banking'));
  expect(screen.queryByText('How would you like to login?')).toBeNull();
  await userEvent.press(screen.getByText('Login to Quorlan Bank'));
  expect(openUrl).toHaveBeenCalledWith(expect.stringMatching(/^https:\/\/banking\./));
  await userEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Step 1')).toBeNull();
});
