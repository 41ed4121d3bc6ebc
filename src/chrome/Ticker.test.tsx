/*
 * Runs the ticker in a small model of the app. `Run` holds the app context in its state while the
 * pages below it come and go, so the news outlives the ticker that loaded it. The tests compare
 * the text on each page with the paths that were requested from the service.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { AppContext, initialContext, type AppContextValue } from '#/core/AppContext';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { clearStorage } from '#/core/store/clearStorage';
import { getPrefData } from '#/core/store/deviceStore';
import { serviceForTests, signInAsha } from '../../service/serviceForTests';
import { Ticker } from './Ticker';

const service = serviceForTests();
const ShowLoader = jest.fn();

const Page = hocComponentFetcherWithLoader()(({ makeAPICall }: ScreenWrapperProps) => (
  <Ticker makeAPICall={makeAPICall} />
));

/** One run of the app, which shows one page at a time. */
function Run({ page }: { page: string }) {
  const [state, setState] = useState<AppContextValue>({ ...initialContext, ShowLoader });
  // Merges, because the ticker passes just `tickerValues` and the rest of the context must stay.
  const setContext: AppContextValue['setContext'] = (update) =>
    setState((earlier) => ({ ...earlier, ...update }));
  // The key makes React mount a new page, and with it a new ticker that reads the flags again.
  return <AppContext value={{ ...state, setContext }}>{page && <Page key={page} />}</AppContext>;
}

const paths = () => service().requests.map(({ path }) => path);
const forVisitors = '/commons/Ticker';
const forCustomers = '/commons/TICKEREUROLOGIN';

beforeEach(() => AsyncStorage.clear());

test('visitors and customers get their own news, which is loaded only once after sign-in', async () => {
  const { bank, requests } = service();
  await render(<Run page="landing" />);
  expect(await screen.findByText(bank.news.forVisitors)).toBeOnTheScreen();
  expect(requests[0]?.fields).toMatchObject({ instanceId: 1771601921, countryId: '80' });

  // Must come before the next page, whose ticker looks for the customer id when it mounts.
  signInAsha(service());
  await screen.rerender(<Run page="home" />);
  expect(await screen.findByText(bank.news.forCustomers)).toBeOnTheScreen();
  await screen.rerender(<Run page="profile" />);
  expect(await screen.findByText(bank.news.forCustomers)).toBeOnTheScreen();
  // The ticker reads this key last before it decides whether to ask, so waiting for the same read
  // gives an unwanted request time to appear.
  await getPrefData('RESCOUNTRYID');
  expect(paths()).toEqual([forVisitors, forCustomers]);
  expect(ShowLoader).not.toHaveBeenCalledWith(expect.objectContaining({ isLoading: true }));
});

test('closed news stays closed on every page until the next sign-out', async () => {
  const { bank } = service();
  await render(<Run page="landing" />);
  await screen.findByText(bank.news.forVisitors);
  await userEvent.press(screen.getByRole('button'));
  expect(screen.queryByText(bank.news.forVisitors)).toBeNull();
  await screen.rerender(<Run page="help" />);
  await getPrefData('RESCOUNTRYID');
  expect(screen.queryByText(bank.news.forVisitors)).toBeNull();

  await clearStorage();
  await screen.rerender(<Run page="logout" />);
  expect(await screen.findByText(bank.news.forVisitors)).toBeOnTheScreen();
  // The new ticker took `hide` from the context while it was still true, so it returns without
  // asking. Resetting `hide` is enough to show the text that the context kept.
  expect(paths()).toEqual([forVisitors]);
});

test('no bar shows if there is no news', async () => {
  service().answer(forVisitors, { status: 'success', value: null });
  await render(<Run page="landing" />);
  await waitFor(() => expect(screen.queryByRole('button')).toBeNull());
});
