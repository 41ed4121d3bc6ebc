/*
 * Runs the biometric login as Android does it, where the success toast says Touch ID whatever
 * sensor matched, and checks that nothing is sent without a service instance id.
 */
import { screen } from '@testing-library/react-native';
import { removePrefData } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { serviceForTests } from '../../service/serviceForTests';
import { afterAWhile, openHomePage, prepareDevice, toasts } from './homePageForTests';

jest.mock('#/core/navigation/NavigationService');
jest.mock('expo-secure-store');
jest.mock('./notificationService', () => ({
  requestUserPermission: jest.fn(),
  // Must return a function, because the page calls every entry of its `stops` when it unmounts.
  showIncomingMessages: () => () => {},
}));
jest.mock('./storeVersion');

const service = serviceForTests();

beforeEach(() => prepareDevice(service()));

test('a biometric match opens the view for the code', async () => {
  await openHomePage();
  await screen.findByLabelText(messages.ENTER_SIX_DIGIT_OTP);
  expect(toasts()).toEqual(['Touch ID authenticated successfully']);
});

test('no request is sent if the service instance is unknown', async () => {
  await removePrefData('INSTID');
  await openHomePage();
  // An absent request can't be awaited, so a late one gets time to appear.
  await afterAWhile();
  expect(service().requests).toEqual([]);
});
