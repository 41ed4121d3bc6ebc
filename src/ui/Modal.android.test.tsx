import { act, render, screen } from '@testing-library/react-native';
import { AppText } from './AppText';
import { Modal, type ModalProps } from './Modal';

async function pressBack(props: Partial<ModalProps>) {
  await render(
    <Modal isVisible {...props}>
      <AppText>Delete this recipient?</AppText>
    </Modal>,
  );
  expect(screen.getByText('Delete this recipient?')).toBeVisible();
  const dialog = screen.container.queryAll((host) => 'onRequestClose' in host.props)[0];
  await act(() => dialog?.props.onRequestClose());
}

it('leaves by the back button where a press beside the card leaves, or as it is told', async () => {
  const onBackdropPress = jest.fn();
  const onRequestClose = jest.fn();
  await pressBack({});
  await pressBack({ onBackdropPress });
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
  await pressBack({ onBackdropPress, onRequestClose });
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});
