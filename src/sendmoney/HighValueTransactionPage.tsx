/*
 * Hosts the notice inside the signed-in page frame and turns its two callbacks into navigation,
 * with the account type from screenProps deciding where the submit button leads.
 */
import { SignedInPage } from '#/chrome/SignedInPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { HighValueTransaction } from './HighValueTransaction';

type Props = AppScreenProps<'HighValueTransaction'> & ScreenWrapperProps;

/** The high-value notice as a page. It leads to the offline transfer or back to the home page. */
function HighValueTransactionPage({ navigation, makeAPICall, screenProps }: Props) {
  const { navigate } = navigation;
  const { accountType } = screenProps;
  // For a business account both buttons return to SendMoneyForRegUser; for other account types
  // submitting opens TidalProduct.
  const isBusiness = accountType === 'BUSINESS';
  return (
    <SignedInPage title={messages.SEND_MONEY} navigation={navigation} makeAPICall={makeAPICall}>
      <HighValueTransaction
        accountType={accountType}
        onClickCancel={() => navigate('SendMoneyForRegUser')}
        onClickSubmit={() => navigate(isBusiness ? 'SendMoneyForRegUser' : 'TidalProduct')}
      />
    </SignedInPage>
  );
}

export default hocComponentFetcherWithLoader()(HighValueTransactionPage);
