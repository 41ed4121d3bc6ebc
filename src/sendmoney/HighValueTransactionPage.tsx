import type { AppScreenProps } from '#/core/navigation/types';
import { HighValueTransaction } from './HighValueTransaction';

/** The notice as a page of its own: it leads to the offline transfer, or back to the home. */
export default function HighValueTransactionPage({
  navigation: { navigate },
  screenProps: { accountType },
}: AppScreenProps<'HighValueTransaction'>) {
  const isBusiness = accountType === 'BUSINESS';
  return (
    <HighValueTransaction
      accountType={accountType}
      onClickCancel={() => navigate('SendMoneyForRegUser')}
      onClickSubmit={() => navigate(isBusiness ? 'SendMoneyForRegUser' : 'TidalProduct')}
    />
  );
}
