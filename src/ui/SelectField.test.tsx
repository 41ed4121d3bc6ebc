/*
 * Tests `SelectField` inside a `MenuHost` through what a user meets: accessible names, visible
 * texts and presses. Each test renders with `show`, opens the list by pressing the button, and
 * then waits for the list's texts with `findByText`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { MenuHost } from './MenuHost';
import { SelectField, type SelectFieldProps } from './SelectField';

const states = [
  { code: 'BY', name: 'Bavaria' },
  { code: 'HE', name: 'Hesse' },
];
type State = (typeof states)[number];

/**
 * Both tests share these mocks through `show`, and the exact calls expected below need mocks that
 * have recorded none before.
 */
const onSelect = jest.fn();
const onOpen = jest.fn();

/**
 * `props` is spread last, so a test can replace any default, such as `choices` with an empty list.
 */
async function show(props: Partial<SelectFieldProps<State>>) {
  await render(
    <MenuHost>
      <SelectField
        label="State"
        choices={states}
        renderChoice={({ name }) => name}
        {...{ onSelect, onOpen }}
        {...props}
      />
    </MenuHost>,
  );
  // The test renderer lays nothing out, so this event gives the root a size by hand.
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  if (screen.root) await fireEvent(screen.root, 'layout', { nativeEvent: { layout } });
}

it('has its value and error in its accessible name, and accepts another choice', async () => {
  await show({ value: 'Bavaria', error: 'Not served yet' });
  expect(screen.getByText('Not served yet')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'State, Bavaria, Not served yet' }));
  expect(onOpen).toHaveBeenCalledTimes(1);
  await fireEvent.press(await screen.findByText('Hesse'));
  // The callback gets the entry itself and its index: Hesse is the second state, hence `states[1]`
  // and 1.
  expect(onSelect.mock.calls).toEqual([[states[1], 1]]);
});

it('says in its open list that the choices are loading, or why there are none', async () => {
  await show({ choices: [], isLoading: true });
  await fireEvent.press(screen.getByRole('button', { name: 'State' }));
  expect(await screen.findByText('Loading…')).toBeOnTheScreen();
  // Without this, the second `show` could leave two buttons named "State", and `getByRole` fails
  // on more than one match.
  await screen.unmount();
  await show({ choices: [], emptyText: 'Please select a country first' });
  await fireEvent.press(screen.getByRole('button', { name: 'State' }));
  expect(await screen.findByText('Please select a country first')).toBeOnTheScreen();
});
