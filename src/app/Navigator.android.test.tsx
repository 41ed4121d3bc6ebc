/*
 * Checks the order in which Android's back button acts: the menu first, then the history, then the
 * system. Pages and menu are replaced with plain texts, and the listeners registered for the
 * button are collected in `listeners`, so that `pressBack` can call them as the phone would.
 */
import { act, render, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { appNavigation, navigate } from '#/core/navigation/NavigationService';
import { updateTabSession } from '#/core/store/tabSession';
import { Navigator } from './Navigator';

// Any name yields a page, so the test needs none of the real ones.
jest.mock('./screens', () => ({
  screens: new Proxy({}, { get: (_target, name) => () => mockText(`${String(name)} page`) }),
}));

jest.mock('#/chrome/SignedInMenu', () => ({
  SignedInMenu: ({ isOpen }: { isOpen: boolean }) => mockText(isOpen ? 'menu open' : 'menu closed'),
}));

/**
 * The `mock` prefix lets Jest's hoisted factories refer to it.
 */
function mockText(text: string) {
  return <Text>{text}</Text>;
}

const listeners: (() => boolean | null | undefined)[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  listeners.push(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
});

/** Presses the phone's back button. Returns false if nothing handles it and the app is left. */
async function pressBack() {
  let isTaken = false;
  await act(async () => {
    // The newest listener goes first, and the first to return true stops the rest, as in React
    // Native.
    isTaken = listeners.toReversed().some((listener) => listener());
  });
  return isTaken;
}

test('the back button closes the menu, then goes back no further than the first signed-in page', async () => {
  await render(<Navigator start={{ endsSession: false }} onNavigate={() => {}} />);
  await act(async () => {
    navigate('Registration');
    updateTabSession({ isSignedIn: true });
    navigate('MyTransaction');
    navigate('MyProfile');
  });
  await act(async () => appNavigation.openDrawer());
  screen.getByText('menu open');

  expect(await pressBack()).toBe(true);
  screen.getByText('menu closed');
  screen.getByText('MyProfile page');
  expect(await pressBack()).toBe(true);
  screen.getByText('MyTransaction page');
  expect(await pressBack()).toBe(true);
  // The test never opened this page itself: the navigator has it under MyTransaction once the
  // customer is signed in, and Registration is gone.
  screen.getByText('SendMoneyForRegUser page');
  // Nothing took the press, so Android would now leave the app, and the page stays as it was.
  expect(await pressBack()).toBe(false);
  screen.getByText('SendMoneyForRegUser page');
});
