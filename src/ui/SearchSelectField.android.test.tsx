/*
 * Tests how `SearchSelectField` opens, filters what is typed, takes a choice and closes, on a
 * small screen that feeds typed and chosen text back as the value. Each test starts with a newly
 * rendered field, and the helpers press it and pick a country. The last three control the timing,
 * to check that a list doesn't open late.
 */
import { useState } from 'react';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { MenuHost } from './MenuHost';
import { SearchSelectField } from './SearchSelectField';

const countries = ['Austria', 'Belgium', 'Malta'];

function Country() {
  const [text, setText] = useState('');
  return (
    <SearchSelectField
      placeholder="Country"
      value={text}
      characters={/^[a-z]*$/i}
      onChangeText={setText}
      choices={countries}
      renderChoice={(country) => country}
      onSelect={setText}
    />
  );
}

const input = () => screen.getByLabelText('See an informative alert');
/**
 * The field takes less than 10 points of movement as a tap, so 0 opens the list and 120 counts as
 * a scroll.
 */
const press = async (movedBy = 0) => {
  await fireEvent(input(), 'touchStart', { nativeEvent: { pageX: 90, pageY: 300 } });
  await fireEvent(input(), 'touchEnd', { nativeEvent: { pageX: 90, pageY: 300 - movedBy } });
};
const choose = async (country: string) => {
  await fireEvent.press(await screen.findByText(country));
  await waitFor(() => expect(screen.queryByRole('menuitem')).toBeNull());
};

beforeEach(async () => {
  await render(
    <MenuHost>
      <Country />
    </MenuHost>,
  );
  // Nothing is measured in the test renderer, so the host is given the size of a phone.
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  if (screen.root) await fireEvent(screen.root, 'layout', { nativeEvent: { layout } });
});

it('opens its list on every press, and typing then replaces the old choice', async () => {
  for (const country of ['Austria', 'Belgium']) {
    await press();
    await choose(country);
    expect(input()).toHaveDisplayValue(country);
  }
  await press();
  await screen.findByText('Malta');
  expect(input()).toHaveDisplayValue('');
  await fireEvent.changeText(input(), '3');
  expect(input()).toHaveDisplayValue('');
  await fireEvent.changeText(input(), 'm');
  await fireEvent.changeText(input(), 'ma');
  expect(input()).toHaveDisplayValue('ma');
  await choose('Malta');
  // 'Malta' was chosen, not typed, so the field strips it from the new text: 'Malta3' leaves '3',
  // which `characters` refuses, and 'Maltab' leaves 'b'.
  await fireEvent.changeText(input(), 'Malta3');
  await fireEvent.changeText(input(), 'Maltab');
  expect(input()).toHaveDisplayValue('b');
});

it('selects a choice when its full name is typed and submitted', async () => {
  // Without `nameOf` all three countries stay on offer, so 'aus' isn't completed, although only
  // Austria starts with it.
  const cases = [
    ['malta', 'Malta'],
    ['aus', 'aus'],
    ['austria', 'Austria'],
  ];
  for (const [typed = '', taken = ''] of cases) {
    await fireEvent.changeText(input(), typed);
    await fireEvent(input(), 'submitEditing');
    expect(input()).toHaveDisplayValue(taken);
  }
});

it('keeps its choice when a scroll starts on the field', async () => {
  await press();
  await choose('Malta');
  await press(120);
  expect(input()).toHaveDisplayValue('Malta');
});

it('does not reopen after a choice when earlier key presses take effect late', async () => {
  const { setTimeout: start } = globalThis;
  const timers = jest.spyOn(globalThis, 'setTimeout');
  // The two key presses start timers of 200 and 900 ms. If both ran, the second could reopen the
  // list after the choice.
  let lateness = 200;
  timers.mockImplementation(((run: () => void) => start(run, lateness)) as typeof setTimeout);
  await fireEvent.changeText(input(), 'm');
  lateness = 900;
  await fireEvent.changeText(input(), 'ma');
  timers.mockRestore();

  await choose('Malta');
  await new Promise((resolve) => start(resolve, lateness));
  expect(screen.queryByRole('menuitem')).toBeNull();
});

it('stays closed if the field is left before the list has opened', async () => {
  const { setTimeout: start } = globalThis;
  const timers = jest.spyOn(globalThis, 'setTimeout');
  timers.mockImplementation(((run: () => void) => start(run, 200)) as typeof setTimeout);
  await fireEvent(input(), 'focus');
  timers.mockRestore();
  await fireEvent(input(), 'blur');
  await new Promise((resolve) => start(resolve, 400));
  expect(screen.queryByRole('menuitem')).toBeNull();
});

it('closes if the field is left just before the list renders', async () => {
  await act(async () => {
    await fireEvent(input(), 'focus');
    // Lets the field's 0 ms timer fire before the blur, while the surrounding `act` is still open.
    await new Promise((resolve) => setTimeout(resolve, 20));
    await fireEvent(input(), 'blur');
  });
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(screen.queryByRole('menuitem')).toBeNull();
});
