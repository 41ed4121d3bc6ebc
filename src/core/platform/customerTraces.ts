import { Directory, File, Paths } from 'expo-file-system';
import { TurboModuleRegistry, type TurboModule } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(callback: (isDone: boolean) => void): void;
}

/** The folders where the pickers put copies of the files that a customer chooses. */
const pickers = ['DocumentPicker', 'ImagePicker'];

/** Deletes the pickers' copies of files that have been uploaded. */
export function forgetUploaded(form: object) {
  if (!(form instanceof FormData)) return;
  for (const file of form.getAll('file')) {
    const address = typeof file === 'object' && 'uri' in file ? String(file.uri) : '';
    if (pickers.some((picker) => address.includes(`/${picker}/`))) {
      attempt(() => new File(address).delete());
    }
  }
}

/**
 * Deletes customer data that the phone keeps outside the store: copies of chosen files, printed
 * receipts and, on Android, the cookies of the partners' pages, which iOS doesn't keep.
 */
export function forgetTraces() {
  for (const folder of [...pickers, 'Print']) {
    attempt(() => new Directory(Paths.cache, folder).delete());
  }
  attempt(() => TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {}));
}

/** Ignores errors: there may be nothing to delete, and the sign-out goes on either way. */
function attempt(step: () => void) {
  try {
    step();
  } catch {
    // The phone clears the cache itself at some point.
  }
}
