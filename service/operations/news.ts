import { id, optional } from '../fields';
import { open, signedIn, type Operations } from '../operation';

export const newsOperations: Operations = {
  '/commons/Ticker': open({ instanceId: id, countryId: optional(id) }, (_payload, { bank }) => ({
    status: 'success',
    value: bank.news.forVisitors,
  })),

  '/commons/TICKEREUROLOGIN': signedIn(
    { instanceId: id, countryId: optional(id) },
    (_payload, { bank }) => ({
      status: 'success',
      value: bank.news.forCustomers,
    }),
  ),

  '/manageNotifications/notifications': signedIn(
    { instanceId: id, custId: id },
    (_payload, { customer }) => ({
      status: 'success',
      result: customer.notifications,
    }),
  ),
};
