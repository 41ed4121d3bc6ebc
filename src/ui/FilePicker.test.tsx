/*
 * Checks which source a press opens on an iPhone and on an iPad, and what reaches `selectedData`.
 * The mocked action sheet stores its callback in `choose`, so an iPhone test presses first and
 * then answers by index: 0 for photos, 1 for files, 2 to cancel. The setup before each test makes
 * both pickers succeed, and a test that needs another outcome overrides them before it presses.
 */
import { ActionSheetIOS, Platform, Text } from 'react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { FilePicker } from './FilePicker';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
// The factory replaces the whole module, so the enum has to be supplied beside the function.
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: { Compatible: 'compatible' },
}));

const document = { name: 'a.pdf', size: 9, mimeType: 'application/pdf', uri: 'file:///x/a.pdf' };
/**
 * Carries no file name, so the expected `IMG_1.jpg` has to come from the end of `uri`.
 */
const photo = {
  width: 1,
  height: 1,
  fileSize: 4_000_000,
  mimeType: 'image/jpeg',
  uri: 'file:///x/IMG_1.jpg',
};

const setPad = (value: boolean) =>
  Object.defineProperty(Platform, 'isPad', { value, configurable: true });

const selectedData = jest.fn();
let choose: (index: number) => void;

beforeEach(() => {
  jest.clearAllMocks();
  setPad(false);
  jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation((options, answer) => {
    choose = (index) => answer(index);
    // Without a cancel index, -1 finds no option and the check fails.
    expect(options.options[options.cancelButtonIndex ?? -1]).toBe('Cancel');
  });
  const assets = [{ ...document, lastModified: 0 }];
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets });
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [photo] });
});

async function press() {
  await render(
    <FilePicker selectedData={selectedData}>
      <Text>Upload</Text>
    </FilePicker>,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Upload' }));
}
/**
 * Choosing returns before the picker's promise settles, so expectations have to wait for this.
 */
const settle = () => new Promise(process.nextTick);

it('lets the customer choose between photos and files on an iPhone', async () => {
  await press();
  choose(2);
  await settle();
  expect(selectedData).not.toHaveBeenCalled();

  choose(0);
  await settle();
  const { uri } = photo;
  const image = { name: 'IMG_1.jpg', size: 4_000_000, type: 'image/jpeg', uri };
  expect(selectedData).toHaveBeenLastCalledWith(image);
  choose(1);
  await settle();
  const { name, size, mimeType: type } = document;
  expect(selectedData).toHaveBeenLastCalledWith({ name, size, type, uri: document.uri });
});

it('opens the photos directly on an iPad', async () => {
  // Nothing calls `choose` here, because an iPad gets no action sheet.
  setPad(true);
  await press();
  await settle();
  expect(selectedData).toHaveBeenCalledWith(expect.objectContaining({ name: 'IMG_1.jpg' }));
});

it('reports nothing if a picker is cancelled or fails', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  jest.mocked(getDocumentAsync).mockRejectedValue(new Error('no such file'));
  await press();
  choose(0);
  choose(1);
  await settle();
  expect(selectedData).not.toHaveBeenCalled();
});
