import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { getTickerText } from '#/chrome/chromeRequests';
import { NEWS_HEIGHT, NewsBar } from '#/chrome/NewsBar';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { isSuccess } from '#/core/transport/request';

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** The last news shown to visitors. */
    ticker_text: string;
  }
}

/** The news for visitors, above the header until they close it. Only browsers show this bar. */
export function TickerBar({ makeAPICall }: Pick<ScreenWrapperProps, 'makeAPICall'>) {
  const [marqueText, setMarqueText] = useState('');
  const [isClosed, setClosed] = useState(false);

  useEffect(() => {
    const load = async () => {
      if (await getPrefData(StorageKey.CLOSE_TICKER_FLAG)) {
        setClosed(true);
        return;
      }
      const countryId = await getPrefData(StorageKey.RESCOUNTRYID);
      makeAPICall(
        getTickerText(INSTANCE_ID_EUROPE, countryId),
        ({ status, value }) => {
          if (!isSuccess(status) || !value) return;
          setMarqueText(value);
          storePrefData(StorageKey.TICKER_TEXT, value);
          storePrefData(StorageKey.CLOSE_TICKER_FLAG, false);
        },
        // Failures don't matter: the page is complete without news.
        () => {},
        () => {},
      );
    };
    void load();
  }, [makeAPICall]);

  const onPressClose = () => {
    setClosed(true);
    storePrefData(StorageKey.CLOSE_TICKER_FLAG, true);
  };

  if (isClosed) return null;
  // Reserves the space, so that late news doesn't push away a form that somebody is filling in.
  if (!marqueText) return <View style={{ height: NEWS_HEIGHT }} />;
  return <NewsBar text={marqueText} onClose={onPressClose} />;
}
