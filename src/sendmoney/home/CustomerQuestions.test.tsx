/*
 * Runs the questions inside a small home page with a fake service, and checks their order, what
 * each answer sends and when a question returns. Home keeps the standing in state, because the
 * component reports a settled question through onAnswer and relies on its parent to remember it.
 * "New price" restores the first standing, which tells answers that last until the next response
 * from those that the component keeps itself.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { openScreen } from '#/app/screenForTests';
import { enableTouchId } from '#/chrome/touchId';
import type { AppContextValue } from '#/core/AppContext';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { CustomerQuestions } from './CustomerQuestions';

jest.mock('#/chrome/touchId');

/**
 * Both questions are due: the terms when their flag is false, the risk when its flag is true.
 */
const due = { termsFlags: false, riskRatingFlag: true };

/** "New price" simulates the service's next response, in which the same questions are due. */
async function open(answers: Record<string, object> = {}, context?: Partial<AppContextValue>) {
  // Saving the terms fails unless a test overrides it, since `answers` is spread last.
  const service = new FakeService({ updateTerms: { status: 'fail' }, ...answers });
  function Home() {
    const [standing, setStanding] = useState(due);
    return (
      <>
        <Text onPress={() => setStanding(due)}>New price</Text>
        <CustomerQuestions
          makeAPICall={service.makeAPICall}
          measure="MDPI"
          standing={standing}
          onAnswer={(change) => setStanding((now) => ({ ...now, ...change }))}
        />
      </>
    );
  }
  const page = await openScreen(() => <Home />, context);
  return { ...page, service };
}

const press = (text: string) => userEvent.press(screen.getByText(text));

const terms = () => screen.queryByText('Terms & Conditions Update');
const risk = () => screen.queryByText('Occupation / Profession');

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  // Has to follow the clearing of the storage. The id and the login return in the payload of
  // updateTerms, and "NA" is the flag that a saved risk answer removes.
  storePrefData('cust_id', '501');
  storePrefData('email_Id', 'anna@example.com');
  storePrefData('Customer_risk_rate_flag', 'NA');
});

/**
 * Expects an unticked box, because a press on a ticked one would clear it.
 */
async function acceptTerms() {
  await userEvent.press(screen.getByRole('checkbox'));
  await press('Submit');
}

test('requires a tick to accept new terms, and asks again if saving fails', async () => {
  const { service, tell } = await open();
  await press('Submit');
  expect(terms()).toBeOnTheScreen();
  expect(service.names).toEqual([]);
  await acceptTerms();
  expect(terms()).toBeNull();
  // The popup closes without waiting for the request, so the payload has to be awaited.
  await waitFor(() =>
    expect(service.payloadOf('updateTerms')).toEqual({
      custId: '501',
      loginId: 'anna@example.com',
      termsFlag: 'true',
    }),
  );
  await press('New price');
  expect(terms()).toBeOnTheScreen();
  // The tick belongs to CustomerQuestions, which stays mounted, so it outlives the popup.
  expect(screen.getByRole('checkbox')).toBeChecked();
  await tell('blur');
  expect(terms()).toBeNull();
});

test('asks about the risk after the terms, and asks again until the answer is saved', async () => {
  const answers = { riskRatingLogin: { status: 'fail' } };
  const { service, toasts } = await open(answers);
  // The risk is due as well, but waits for the terms.
  expect(risk()).toBeNull();
  await acceptTerms();
  await press('Submit');
  const error = 'Please select Yes or No for cash intensive occupation or profession.';
  expect(screen.getByText(error)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('radio', { name: 'No' }));
  expect(screen.queryByText(error)).toBeNull();
  await press('Submit');
  expect(risk()).toBeNull();
  await waitFor(() => expect(toasts()).toEqual(['Error While updating ']));
  expect(service.payloadOf('riskRatingLogin')).toMatchObject({ custFlag: 'N', mode: 'change' });
  // The failed save leaves the stored flag as it was.
  expect(await getPrefData('Customer_risk_rate_flag')).toBe('NA');

  // Changing the status in place works because open() copies the outer object only; the service
  // still holds this inner one.
  answers.riskRatingLogin.status = 'success';
  await press('New price');
  // The terms come back first, with the box still ticked, so "Submit" alone settles them.
  await press('Submit');
  await userEvent.press(screen.getByRole('radio', { name: 'Yes' }));
  await press('Submit');
  await waitFor(() => expect(toasts()[1]).toBe('Updated Successfully'));
  expect(await getPrefData('Customer_risk_rate_flag')).toBeUndefined();
  // The standing says again that the risk is due, yet the saved answer keeps the question away.
  await press('New price');
  await press('Submit');
  expect(risk()).toBeNull();
});

test.each([
  ['Ok', 1, []],
  ['Cancel', 0, ['You can enable it from Profile section from Menu section ']],
])('closes the offer of the biometric login on "%s"', async (answer, enabled, expected) => {
  // The offer goes before the terms, although these are due too. Either answer has to make way for
  // them.
  const { toasts } = await open({}, { showTouchId: true });
  expect(terms()).toBeNull();
  await press(answer);
  expect(enableTouchId).toHaveBeenCalledTimes(enabled);
  expect(toasts()).toEqual(expected);
  // The next question follows.
  expect(terms()).toBeOnTheScreen();
});
