/*
 * Shows the price breakup of the conversion stored on this device, inside the frame for customers
 * who are signed in. The stored value is read after the first render, so the frame appears empty
 * until the read has finished. A priced value goes into state and is turned into breakup props for
 * the customer's account type; otherwise the customer is sent to the send money page.
 */
import { useEffect, useState } from 'react';
import { SignedInPage } from '#/chrome/SignedInPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isPriced, type ConversionSnapshot } from '#/core/transfer/conversionSnapshot';
import { breakupOfSnapshot } from './pricingBreakup';
import { ViewBreakup } from './ViewBreakup';

type Props = AppScreenProps<'ViewBreakup'> & ScreenWrapperProps;

/** The price breakup of the current transfer as a page. Closing it leads to the home page. */
function ViewBreakupPage({ navigation, makeAPICall, screenProps: { accountType } }: Props) {
  const { navigate, replace } = navigation;
  const [snapshot, setSnapshot] = useState<ConversionSnapshot>();
  useEffect(() => {
    void getPrefData(StorageKey.PREF_CURRENCY_CON).then((stored) => {
      // Replaces this page instead of adding to the history, so that going back doesn't return to
      // a page without a price.
      if (isPriced(stored)) setSnapshot(stored);
      else replace('SendMoneyForRegUser');
    });
  }, [replace]);
  return (
    <SignedInPage title={messages.SEND_MONEY} navigation={navigation} makeAPICall={makeAPICall}>
      {snapshot && (
        <ViewBreakup
          {...breakupOfSnapshot(snapshot, accountType)}
          visible
          update={() => navigate('SendMoneyForRegUser')}
        />
      )}
    </SignedInPage>
  );
}

export default hocComponentFetcherWithLoader()(ViewBreakupPage);
