import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen } from '@testing-library/react-native';
import * as SecureStore from 'expo-secure-store';
import { AppContext, initialContext } from '#/core/AppContext';
import { screenProps } from '#/app/screenForTests';
import type { ScreenNavigation } from '#/core/navigation/types';
import { PageInFront } from '#/core/screen/useIsInFront';
import { storePrefData } from '#/core/store/deviceStore';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { findAsha } from '../../service/serviceForTests';
import type { Service } from '../../service/startService';
import HomePage from './HomePage';

export const ShowToast = jest.fn();
export const setContext = jest.fn();
export const toasts = () => ShowToast.mock.calls.map(([toast]) => toast.message);

/** Returns what a biometric match releases. The owner's user id can be read without a match. */
export const keptPassword = jest.fn(async (): Promise<string | null> => null);

export const keep = (password: string) =>
  keptPassword.mockResolvedValue(JSON.stringify({ userId: 'asha', password }));

/** Sets up Asha's phone, which keeps her password for the biometric login. */
export async function prepareDevice(service: Service) {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  storePrefData('user_id', 'asha');
  storePrefData('INSTID', INSTANCE_ID_EUROPE);
  storePrefData('Touch_id_flag', 'true');
  const customer = findAsha(service);
  customer.hasTouchId = true;
  keep(customer.password);
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(true);
  jest.mocked(SecureStore.getItemAsync).mockImplementation(async (_key, options) =>
    // The owner's user id, in capitals as after a sign-up.
    options?.requireAuthentication ? keptPassword() : 'ASHA',
  );
  jest.mocked(SecureStore.deleteItemAsync).mockResolvedValue();
  return customer;
}

/** Waits long enough to notice a login that continues although it should have stopped. */
export const afterAWhile = () =>
  act(() => new Promise<void>((resolve) => setTimeout(resolve, 250)));

/** Opens the landing page. Returns a function that moves the customer to another page. */
export async function openHomePage() {
  const listeners: Record<'focus' | 'blur', (() => void)[]> = { focus: [], blur: [] };
  const addListener: ScreenNavigation['addListener'] = (event, listener) => {
    listeners[event].push(listener);
    return () => {};
  };
  const tell = (event: 'focus' | 'blur') =>
    act(async () => listeners[event].forEach((listener) => listener()));
  const props = screenProps({ addListener });
  const Phone = ({ isInFront = true }) => (
    <AppContext value={{ ...initialContext, ShowToast, setContext }}>
      <PageInFront value={isInFront}>
        <HomePage {...props} />
      </PageInFront>
    </AppContext>
  );
  await render(<Phone />);
  await tell('focus');
  return async () => {
    await tell('blur');
    await screen.rerender(<Phone isInFront={false} />);
  };
}
