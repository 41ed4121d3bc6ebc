import { useEffect, useState } from 'react';
import { getTickerText } from '#/chrome/chromeRequests';
import { NewsBar } from '#/chrome/NewsBar';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { isSuccess } from '#/core/transport/request';

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** The news that visitors saw last. */
    ticker_text: string;
  }
}

/** The news for visitors, over the header of the browser's page until they are closed. */
export function TickerBar({ makeAPICall }: Pick<ScreenWrapperProps, 'makeAPICall'>) {
  const [marqueText, setMarqueText] = useState<string | null>();

  useEffect(() => {
    const load = async () => {
      const isClosed = await getPrefData(StorageKey.CLOSE_TICKER_FLAG);
      const countryId = await getPrefData(StorageKey.RESCOUNTRYID);
      if (isClosed) return;
      makeAPICall(
        getTickerText(INSTANCE_ID_EUROPE, countryId),
        ({ status, value }) => {
          if (!isSuccess(status) || !value) return;
          setMarqueText(value);
          storePrefData(StorageKey.TICKER_TEXT, value);
          storePrefData(StorageKey.CLOSE_TICKER_FLAG, false);
        },
        // The page is complete without news.
        () => {},
        () => {},
      );
    };
    void load();
  }, [makeAPICall]);

  const onPressClose = () => {
    setMarqueText(undefined);
    storePrefData(StorageKey.CLOSE_TICKER_FLAG, true);
  };

  return marqueText ? <NewsBar text={marqueText} onClose={onPressClose} /> : null;
}
