import { useEffect, useState } from 'react';
import type { AppScreenProps } from '#/core/navigation/types';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isPriced, type ConversionSnapshot } from '#/core/transfer/conversionSnapshot';
import { breakupOfSnapshot } from './pricingBreakup';
import { ViewBreakup } from './ViewBreakup';

/** The breakup of the transfer that is being built, as a page of its own; the home lies behind it. */
export default function ViewBreakupPage({
  navigation: { navigate },
  screenProps: { accountType },
}: AppScreenProps<'ViewBreakup'>) {
  const [snapshot, setSnapshot] = useState<ConversionSnapshot>();
  useEffect(() => {
    void getPrefData(StorageKey.PREF_CURRENCY_CON).then((stored) => {
      if (isPriced(stored)) setSnapshot(stored);
      else navigate('SendMoneyForRegUser');
    });
  }, [navigate]);
  return (
    snapshot && (
      <ViewBreakup
        {...breakupOfSnapshot(snapshot, accountType)}
        visible
        update={() => navigate('SendMoneyForRegUser')}
      />
    )
  );
}
