import type { AppScreenProps } from '#/core/navigation/types';
import MoneyRequestsPage from './MoneyRequestsPage';
import RecipientsPage from './RecipientsPage';

declare module '#/core/navigation/types' {
  interface RouteParams {
    MyRecipientRequest: RouteParams['MyRecipientList'];
  }
}

type Props = AppScreenProps<'MyRecipientList' | 'MyRecipientRequest'>;

/** Two pages in one: `showScreen` "1" opens the requests for money, all else the recipients. */
const MyRecipientList = (props: Props) =>
  props.params.showScreen === '1' ? (
    <MoneyRequestsPage {...props} />
  ) : (
    <RecipientsPage {...props} />
  );

export default MyRecipientList;
