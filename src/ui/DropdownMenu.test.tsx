/*
 * Uses the dropdown inside a `MenuHost` as a customer would: opens it by its field or by name,
 * presses entries, and changes the entries in between. The tests share one page and three mocked
 * handlers, whose calls are cleared before each test. The list opens and closes asynchronously, so
 * many checks have to wait for it.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DropdownMenu } from './DropdownMenu';
import { MenuHost } from './MenuHost';
import { PlainTextInput } from './PlainTextInput';
import { withMenuContext } from './withMenuContext';

const countries = [
  { id: 1, name: 'Austria' },
  { id: 2, name: 'Belgium' },
];
const onSelectionOption = jest.fn();
const onMenuOpen = jest.fn();
const onMenuClose = jest.fn();

/**
 * Opens the list from outside the dropdown. The name has to match the `menuName` given below.
 */
const Opener = withMenuContext(({ ctx }) => (
  <TouchableOpacity onPress={() => void ctx.menuActions.openMenu('countries')}>
    <Text>Change the country</Text>
  </TouchableOpacity>
));

/**
 * With `hasField` false the header is `false` too, which disables and hides the trigger, so the
 * list can only be opened by name.
 */
const page = ({ value = '', hasField = true, entries = countries }) => (
  <MenuHost>
    <View>
      <Opener />
      <DropdownMenu
        menuName="countries"
        menuOptionHeader={() =>
          hasField && (
            <View>
              <PlainTextInput editable={false} placeholder="Country" value={value} />
            </View>
          )
        }
        menuOptionComponent={({ name }) => <Text>{name}</Text>}
        menuOptionDataArray={entries}
        {...{ onSelectionOption, onMenuOpen, onMenuClose }}
      />
    </View>
  </MenuHost>
);

async function show(options: Parameters<typeof page>[0]) {
  await render(page(options));
  // Tests have no layout engine, so the size of the screen is reported by hand.
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  if (screen.root) await fireEvent(screen.root, 'layout', { nativeEvent: { layout } });
}

beforeEach(() => jest.clearAllMocks());

it('opens when its field is pressed, reports the choice and its index, and closes', async () => {
  await show({});
  expect(screen.queryByRole('menuitem')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Country' }));
  expect(onMenuOpen).toHaveBeenCalledTimes(1);
  const other = await screen.findByText('Austria');
  await fireEvent.press(screen.getByText('Belgium'));
  // A second press may hit the list while it is closing.
  await fireEvent.press(other);
  // Belgium is second, hence index 1. The late press on Austria must not add another call.
  expect(onSelectionOption.mock.calls).toEqual([[countries[1], 1]]);
  await waitFor(() => expect(onMenuClose).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(screen.queryByText('Belgium')).toBeNull());
});

it('reports the entry that was pressed, even if the list has just changed', async () => {
  await show({});
  await fireEvent.press(screen.getByRole('button', { name: 'Country' }));
  const pressed = await screen.findByRole('menuitem', { name: 'Belgium' });
  // The new list is Belgium, Cyprus, which moves Belgium from index 1 to 0. Rows are keyed by
  // their content, so the element found earlier still belongs to Belgium, and the index reported
  // is the one in the new list.
  await screen.rerender(page({ entries: [...countries.slice(1), { id: 3, name: 'Cyprus' }] }));
  await fireEvent.press(pressed);
  expect(onSelectionOption.mock.calls).toEqual([[countries[1], 0]]);
});

it('does not update its entries during a press', async () => {
  await show({});
  await fireEvent.press(screen.getByRole('button', { name: 'Country' }));
  const pressed = await screen.findByRole('menuitem', { name: 'Belgium' });
  // The start of a touch holds the entries on display, so Austria stays although the new list
  // lacks it. Without this, a row could move away from under the finger.
  await fireEvent(pressed, 'touchStart');
  await screen.rerender(page({ entries: countries.slice(1) }));
  expect(screen.getByText('Austria')).toBeOnTheScreen();
  await fireEvent(pressed, 'touchEnd');
  // The release lets go of the held entries in a timeout, so the new list only appears a moment
  // later.
  await waitFor(() => expect(screen.queryByText('Austria')).toBeNull());
  expect(screen.getByText('Belgium')).toBeOnTheScreen();
});

it('takes its accessible name from its label and the chosen entry', async () => {
  await show({ value: 'Austria' });
  // The name joins the placeholder and the value of the field, in that order.
  expect(screen.getByRole('button', { name: 'Country Austria' })).toBeOnTheScreen();
  // An input inside a button can't be reached, so only its text is shown.
  expect(screen.getByText('Austria')).toBeOnTheScreen();
  expect(screen.queryByLabelText('See an informative alert')).toBeNull();
});

it('can be opened by name if it has no field', async () => {
  await show({ hasField: false });
  // A hidden trigger must not be announced as a button that does nothing.
  expect(screen.queryByRole('button')).toBeNull();
  await fireEvent.press(screen.getByText('Change the country'));
  expect(await screen.findByText('Austria')).toBeOnTheScreen();
});

it('opens an empty list if there is nothing to choose', async () => {
  await show({ entries: [] });
  await fireEvent.press(screen.getByRole('button', { name: 'Country' }));
  // Without entries there is no row to wait for, so the handler shows that the list has opened.
  await waitFor(() => expect(onMenuOpen).toHaveBeenCalledTimes(1));
  expect(screen.queryByRole('menuitem')).toBeNull();
});
