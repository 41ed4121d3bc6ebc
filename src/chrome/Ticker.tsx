import { Component } from 'react';
import { AppContext, type AppContextValue, type TickerValues } from '#/core/AppContext';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { countryIds } from '#/core/tables/countries';
import { isSuccess } from '#/core/transport/request';
import { getLoginTickerText, getTickerText } from './chromeRequests';
import { NewsBar } from './NewsBar';

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** True once the customer has closed the news. Signing out removes both flags. */
    close_ticker_flag: boolean;
    close_ticker_login_flag: boolean;
  }
}

export type TickerProps = Pick<ScreenWrapperProps, 'makeAPICall'>;

/** The news below the header. Every page shows the same text, and closing it hides it on all. */
export class Ticker extends Component<TickerProps> {
  static override contextType = AppContext;
  declare context: AppContextValue;
  isGone = false;

  override componentDidMount() {
    void this.load();
  }

  override componentWillUnmount() {
    this.isGone = true;
  }

  async load() {
    const { hide, api_called } = this.context.tickerValues;
    const isSignedIn = Boolean(await getPrefData(StorageKey.CUST_ID));
    const loginFlag = await getPrefData(StorageKey.CLOSE_TICKER_LOGIN_FLAG);
    const flag = await getPrefData(StorageKey.CLOSE_TICKER_FLAG);
    const countryId = await getPrefData(StorageKey.RESCOUNTRYID);

    // A sign-out removes the flag, so that news which the last customer closed shows again.
    if ((isSignedIn ? loginFlag : flag) === undefined) this.change({ hide: false });
    if (hide || api_called) return;

    const request = isSignedIn
      ? getLoginTickerText(INSTANCE_ID_EUROPE, countryId)
      : getTickerText(INSTANCE_ID_EUROPE, String(countryIds.COUNTRY_GERMANY));
    this.props.makeAPICall(
      request,
      ({ status, value = null }) => {
        if (!isSuccess(status)) return;
        this.change(isSignedIn ? { text: value, api_called: true } : { text: value });
        storePrefData(StorageKey.CLOSE_TICKER_LOGIN_FLAG, false);
      },
      () => {},
      // Keeps the app-wide loader hidden.
      () => {},
    );
  }

  /** Does nothing once the ticker is gone, as its context may be stale. The next one asks again. */
  change(update: Partial<TickerValues>) {
    const { tickerValues, setContext } = this.context;
    if (!this.isGone) setContext({ tickerValues: { ...tickerValues, ...update } });
  }

  onPressClose = () => {
    this.change({ hide: true });
    storePrefData(StorageKey.CLOSE_TICKER_LOGIN_FLAG, true);
    storePrefData(StorageKey.CLOSE_TICKER_FLAG, true);
  };

  override render() {
    const { hide, text } = this.context.tickerValues;
    if (hide || text === null) return null;
    return <NewsBar text={text} onClose={this.onPressClose} />;
  }
}
