/*
 * Tests how dialogs respond to Android's back button. `pressBack` calls the `onRequestClose`
 * handler of the rendered window directly, as the system would. The first test checks which of the
 * caller's handlers runs, the second how the button is shared with an open list and what happens
 * when the dialog's page is covered.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { PageInFront } from '#/core/screen/useIsInFront';
import { AppText } from './AppText';
import { Modal, type ModalProps } from './Modal';
import { SelectField } from './SelectField';

/**
 * Takes the first host element that has the property at all, or undefined if there is none.
 */
const hostWith = (property: string) =>
  screen.container.queryAll((host) => property in host.props)[0];

const pressBack = () => act(() => hostWith('onRequestClose')?.props.onRequestClose());

async function openAndLeave(props: Partial<ModalProps>) {
  await render(
    <Modal isVisible {...props}>
      <AppText>Delete this recipient?</AppText>
    </Modal>,
  );
  expect(screen.getByText('Delete this recipient?')).toBeVisible();
  await pressBack();
}

it('calls `onRequestClose` on the back button, or `onBackdropPress` if there is none', async () => {
  const onBackdropPress = jest.fn();
  const onRequestClose = jest.fn();
  // Without any handler, the press must simply do nothing.
  await openAndLeave({});
  await openAndLeave({ onBackdropPress });
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
  await openAndLeave({ onBackdropPress, onRequestClose });
  // Still one call, from the dialog before: a separate `onRequestClose` replaces the backdrop's
  // handler for the back button.
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

it('stays open when the back button closes a list in it, and is hidden along with its page', async () => {
  function Page({ isInFront = true }) {
    const [isVisible, setVisible] = useState(true);
    return (
      <PageInFront value={isInFront}>
        <Modal isVisible={isVisible} onRequestClose={() => setVisible(false)}>
          <SelectField
            label="Purpose"
            choices={['Gift', 'Savings']}
            renderChoice={(choice) => choice}
            onSelect={() => {}}
          />
        </Modal>
      </PageInFront>
    );
  }
  await render(<Page />);
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  const host = hostWith('onLayout');
  // Nothing is laid out in a test, so the host is told its size by hand.
  if (host) await fireEvent(host, 'layout', { nativeEvent: { layout } });
  const field = () => screen.queryByRole('button', { name: 'Purpose' });

  await fireEvent.press(screen.getByRole('button', { name: 'Purpose' }));
  await screen.findByText('Savings');
  // The open list uses up this press, so the dialog's own handler isn't called and the field
  // stays.
  await pressBack();
  await waitFor(() => expect(screen.queryByText('Savings')).toBeNull());
  expect(field()).toBeVisible();

  // Covering the page hides the dialog but leaves `isVisible` true, so it returns with its page.
  await screen.rerender(<Page isInFront={false} />);
  expect(field()).toBeNull();
  await screen.rerender(<Page />);
  expect(field()).toBeVisible();
  // With no list open, the same button now reaches `onRequestClose` and closes the dialog.
  await pressBack();
  expect(field()).toBeNull();
});
