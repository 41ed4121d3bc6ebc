/*
 * Mounts the currency band against a simulated service and checks what it displays, what it stores
 * on the device and what it reports through `onPricing`. Sign-in and any stored price come before
 * mounting, because the band reads them as it opens.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { priceOf } from '#/sendmoney/transferForTests';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import { CurrencyConverterHeader } from './CurrencyConverterHeader';

/**
 * Shared by all tests, so a test that looks at the first call has to clear it beforehand.
 */
const onPricing = jest.fn<void, [boolean]>();
const Band = hocComponentFetcherWithLoader()<ScreenWrapperProps>((props) => (
  <CurrencyConverterHeader {...props} onPricing={onPricing} />
));
const service = serviceForTests();
const pricing = '/moneytransfer/IPBasedCountryService';

beforeEach(() => AsyncStorage.clear());

const open = (stored?: LandingInfoBean) => {
  signInAsha(service());
  if (stored) storePrefData('currencyConverter', snapshotOf(stored));
  return openScreen(() => <Band />);
};

/**
 * Finds the field by its accessibility hint. The blur matters: changing the text only marks the
 * amount as edited, and leaving the field requests the price.
 */
async function type(label: string, text: string) {
  const input = screen.getByHintText(label);
  await fireEvent.changeText(input, text);
  await fireEvent(input, 'blur');
}

// The fee of 5 comes off before conversion: 505 EUR gives 500 × 90.25 = 45125.00. Typing 90250
// rupees asks for 90250 / 90.25 = 1000 EUR, of which 995 is converted, so the field changes to
// 89798.75.
test('prices an amount when its field loses the focus, and stores the price for the later steps', async () => {
  await open(priceOf(1000));
  await screen.findByDisplayValue('89798.75');
  await type('You Send', '500.55x');
  await type('You Send', '505,');
  await screen.findByDisplayValue('45125.00');

  await type('Receiver Gets', '90250');
  await screen.findByDisplayValue('1000.00');
  await screen.findByDisplayValue('89798.75');
  screen.getByText('Fixed exchange rate: 1 EUR = 90.25 INR');
  expect(await getPrefData('currencyConverter')).toMatchObject({
    ...{ senderAmt: 1000, receiverAmt: 89798.75, commissionVal: 5 },
    ...{ currencyode: 'EUR', oldExchangeRate: 90.25, productId: 100005 },
  });
  expect(await getPrefData('sender_amount_without_promo')).toBe(995);
});

test('keeps the stored product if a new price has none', async () => {
  // A product of 0 counts as none, so the band falls back to the 100026 it read from the stored
  // price.
  service().answer(pricing, { status: 'success', obj: { ...priceOf(500), l_prodID: 0 } });
  await open({ ...priceOf(1000), l_prodID: 100026 });
  await screen.findByDisplayValue('44550.00');
  expect(await getPrefData('currencyConverter')).toMatchObject({
    senderAmt: 500,
    productId: 100026,
  });
});

test('reports when a price is pending, and falls back to the stored price if the first request fails', async () => {
  service().refuse(pricing, 500);
  onPricing.mockClear();
  const { toasts } = await open(priceOf(1000));
  expect(onPricing.mock.calls[0]).toEqual([true]);
  await waitFor(() => expect(onPricing).toHaveBeenLastCalledWith(false));
  // Still the stored text without decimals; a price from the service would show as 1000.00.
  screen.getByDisplayValue('1000');

  const before = toasts().length;
  await type('You Send', '505');
  await waitFor(() => expect(toasts().length).toBeGreaterThan(before));
  // Stays true after this failure, because the edited amount has no price, whereas the failure on
  // opening left the stored amounts untouched.
  expect(onPricing).toHaveBeenLastCalledWith(true);
});

test('keeps the last price and shows the reason if an amount is refused', async () => {
  const { toasts } = await open();
  await screen.findByText(/90.25 INR/);
  // With nothing stored there is no amount to price, so the single request is the one for the
  // rate.
  expect(service().requests.map(({ path }) => path)).toEqual([pricing]);
  await type('You Send', '505');
  await screen.findByDisplayValue('45125.00');
  await type('You Send', '20000');
  await waitFor(() => expect(toasts()).toEqual([expect.stringContaining('up to 15000 EUR')]));
  expect(await getPrefData('currencyConverter')).toMatchObject({ senderAmt: 505 });
  expect(screen.getByRole('button', { name: 'View Breakup' })).toBeDisabled();
});
