/*
 * Tests the home page across visits: which transfer it starts with, how prices and benefits
 * arrive, and what the back button does. Each test mounts the page once through `openHome` and
 * then imitates visits by changing its params and sending focus and blur events. The fake service
 * prices the amount it is asked for, so the displayed figures tell which request the page has
 * applied.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { openScreen } from '#/app/screenForTests';
import type { AppScreenProps } from '#/core/navigation/types';
import { storePrefData } from '#/core/store/deviceStore';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { saveSentTransfer, wasSent } from '#/payment/sentTransfers';
import type { SendMoneyEntryParams } from '#/sendmoney/sendMoneyContext';
import { priceOf } from '#/sendmoney/transferForTests';
import SendMoneyForRegUser from './SendMoneyForRegUser';

// The testing library's waiting queries advance fake timers themselves, so delays cost no real
// time.
jest.useFakeTimers();

const answers = {
  LastFiveTransactionService: {},
  FavourateTransactionListService: {},
  postLoginCalculation: { status: 'success', obj: priceOf(1000) },
  getLimit: { status: 'success', message: 'Amount is valid' },
  // A function, so that the price follows the request. The amount may arrive as typed text: "250"
  // is answered with `priceOf(250)`.
  IPBasedCountryService: (payload: { txnAmount?: number | string }) => ({
    status: 'success',
    obj: priceOf(Number(payload.txnAmount)),
  }),
  getCustCategory: { status: 'success', OccupationFlag: true, allBeneFlag: true, termsFlag: true },
  applyCategoryBenifit: { status: 'success' },
  sendMoney: { findForward: 'success' },
};

/** Opens the home page as in the phone app, where it stays mounted below the pages that follow. */
async function openHome(service = new FakeService(answers)) {
  let setParams: (params: SendMoneyEntryParams) => void = () => {};
  function Home(props: Pick<AppScreenProps, 'navigation' | 'screenProps'>) {
    const [params, setState] = useState<SendMoneyEntryParams>({});
    // Hands the state setter out of the component, so that a test can change the params of the
    // mounted page as navigation would.
    setParams = setState;
    return <SendMoneyForRegUser {...props} params={params} makeAPICall={service.makeAPICall} />;
  }
  const page = await openScreen((props) => <Home {...props} />);
  // Changes the params without a focus event, as when the menu leads to the page that is already
  // in front.
  const lead = (params: SendMoneyEntryParams) => act(async () => setParams(params));
  // The params have to change before the focus event, because the page reads them when a visit
  // starts. In the other order it would load with those of the last visit.
  const enter = async (params: SendMoneyEntryParams) => {
    await lead(params);
    await page.tell('focus');
  };
  await enter({});
  return { ...page, lead, enter, service };
}

beforeEach(async () => {
  // Keeps a transfer that one test has marked as sent from reaching the next test.
  await AsyncStorage.clear();
  // Without any customer ID the page would go to "Logout" instead of loading.
  storePrefData('cust_id', '501');
});

test('starts a new transfer unless the customer comes back to an unsent one', async () => {
  const { enter, tell, service, navigate } = await openHome();
  const amount = await screen.findByDisplayValue('1000');
  await userEvent.clear(amount);
  await userEvent.type(amount, '250');
  // Typing alone requests no price; leaving the field does.
  await fireEvent(amount, 'blur');
  // This figure belongs to the price of 250, so finding it shows that the new price was applied
  // before "Proceed" is pressed.
  expect(await screen.findByDisplayValue('22050')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Proceed'));
  expect(navigate).toHaveBeenCalledWith('SelectAccountDetails');
  await tell('blur');

  await enter({ fromSelectDetailsPage: true });
  expect(await screen.findByDisplayValue('250')).toBeOnTheScreen();
  // The restored amount is priced again rather than shown with its old price.
  expect(service.payloadOf('IPBasedCountryService')).toMatchObject({ txnAmount: '250' });

  // The transfer has been sent from somewhere else.
  await saveSentTransfer();
  // The params are the same as on the visit above, so only the stored mark makes the page start
  // over.
  await enter({ fromSelectDetailsPage: true });
  expect(await screen.findByDisplayValue('1000')).toBeOnTheScreen();
  expect(await wasSent()).toBe(false);
});

test('starts a new transfer from the menu while the last amount is being edited', async () => {
  const { lead, enter, tell } = await openHome();
  const amount = await screen.findByDisplayValue('1000');
  await userEvent.clear(amount);
  await userEvent.type(amount, '250');
  await fireEvent(amount, 'blur');
  await screen.findByDisplayValue('22050');
  await userEvent.press(screen.getByText('Proceed'));
  await tell('blur');
  await enter({ editClicked: true });
  await screen.findByDisplayValue('250');
  // No focus event follows, so the reload has to come from `componentDidUpdate`, which sees
  // `editClicked` go from true to undefined.
  await lead({});
  await screen.findByDisplayValue('1000');
});

test('requires an amount for a benefit, and drops a pending benefit on the next visit', async () => {
  const { enter, tell, toasts } = await openHome();
  const amount = await screen.findByDisplayValue('1000');
  await userEvent.clear(amount);
  const promoCode = await screen.findByRole('radio', { name: 'Apply Promo Code' });
  await userEvent.press(promoCode);
  expect(promoCode).not.toBeChecked();
  expect(toasts()).toEqual(['Please enter the amount']);
  // Changes the text without leaving the field, so the option is pressed before the new amount has
  // an offer.
  await fireEvent.changeText(amount, '250');
  await userEvent.press(promoCode);
  expect(promoCode).toBeChecked();
  await tell('blur');
  await enter({});
  await screen.findByDisplayValue('1000');
  // "Proceed" is enabled only once the price and the customer's standing have loaded and no option
  // is pending, so the check below sees the settled page.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Proceed' })).toBeEnabled());
  expect(promoCode).not.toBeChecked();
});

test('applies the first price, however early it arrives', async () => {
  await openHome();
  // Every load disables the button first, so it stays disabled if the first price gets lost.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Proceed' })).toBeEnabled());
});

test('prices an amount of zero like any other, and keeps showing the page', async () => {
  await openHome();
  const amount = await screen.findByDisplayValue('1000');
  await userEvent.clear(amount);
  await userEvent.type(amount, '0');
  await fireEvent(amount, 'blur');
  // The rate shows that "0" was priced, unlike an empty field.
  expect(await screen.findByText(/^1 EUR/)).toBeOnTheScreen();
  expect(screen.getByText('Proceed')).toBeOnTheScreen();
});

test('asks whether to log out on the back button, but only while the home page is in front', async () => {
  const { tell } = await openHome();
  const question = () => screen.queryByText('Are you sure you want to log out?');
  // Android's back button reaches React Native as this event. `act` lets the resulting state
  // changes render before the test goes on.
  const pressBack = () => act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
  await pressBack();
  expect(question()).toBeOnTheScreen();
  // The same key closes the question again, as the page toggles it.
  await pressBack();
  expect(question()).toBeNull();
  // The page is still mounted after this, so it has to ignore the key itself, or the question
  // would open while another page is in front.
  await tell('blur');
  await pressBack();
  expect(question()).toBeNull();
});
