/*
 * Runs `savePdf` with a mocked file system and scripted permission answers, and checks whether it
 * loads the PDF, where it writes it and what it tells the customer. Each case ends with a load
 * that fails, which must reject and leave no file.
 */
import { Alert, PermissionsAndroid, Platform } from 'react-native';
import { files } from './filesForTests';
import { savePdf } from './savePdf';

jest.mock('expo-file-system', () => jest.requireActual('./filesForTests'));

const { GRANTED, DENIED } = PermissionsAndroid.RESULTS;

// On level 33, two refusals don't prevent saving; on level 32, a single one does, and then `load`
// isn't called either.
test.each([
  { version: 33, answers: [DENIED, DENIED], isSaved: true },
  { version: 32, answers: [GRANTED, GRANTED], isSaved: true },
  { version: 32, answers: [GRANTED, DENIED], isSaved: false },
])(
  'with the permissions $answers on API level $version, a PDF is saved: $isSaved',
  async (given) => {
    jest.clearAllMocks();
    files.clear();
    Object.defineProperty(Platform, 'Version', { value: given.version, configurable: true });
    const request = jest.spyOn(PermissionsAndroid, 'request');
    given.answers.forEach((answer) => request.mockResolvedValueOnce(answer));
    const alert = jest.spyOn(Alert, 'alert').mockImplementation();
    const load = jest.fn(async () => new Uint8Array([1, 2]).buffer);

    await savePdf('KYC 1', load);
    expect(load).toHaveBeenCalledTimes(given.isSaved ? 1 : 0);
    const saved = 'file:///storage/emulated/0/Download/KYC 1.pdf';
    expect([...files]).toEqual(given.isSaved ? [saved] : []);
    expect(alert.mock.calls[0]?.[0]).toBe(
      given.isSaved
        ? 'The file saved to /storage/emulated/0/Download/KYC 1.pdf'
        : 'Permission Denied!',
    );

    // Grants further requests in each case, so that this call gets as far as the failing `load`.
    request.mockResolvedValue(GRANTED);
    files.clear();
    await expect(savePdf('KYC 1', () => Promise.reject(new Error('401')))).rejects.toThrow('401');
    // The content is awaited before the file is created, so a failed load leaves nothing behind.
    expect(files.size).toBe(0);
  },
);
