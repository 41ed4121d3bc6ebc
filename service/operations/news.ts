/*
 * Answers three requests by passing on what is already held: news for visitors, news for customers
 * and a customer's own notifications. The visitors' path is declared open, the other two signedIn,
 * and no handler reads its payload or changes anything.
 */
import { id, optional } from '../fields';
import { instance, residence } from '../knownIds';
import { open, signedIn, type Operations } from '../operation';

export const newsOperations: Operations = {
  '/commons/Ticker': open(
    { instanceId: instance, countryId: optional(residence) },
    (_payload, { bank }) => ({
      status: 'success',
      value: bank.news.forVisitors,
    }),
  ),

  '/commons/TICKEREUROLOGIN': signedIn(
    { instanceId: instance, countryId: optional(residence) },
    (_payload, { bank }) => ({
      status: 'success',
      value: bank.news.forCustomers,
    }),
  ),

  '/manageNotifications/notifications': signedIn(
    { instanceId: instance, custId: id },
    (_payload, { customer }) => ({
      status: 'success',
      result: customer.notifications,
    }),
  ),
};
