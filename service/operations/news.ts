import { open, signedIn, type Operations } from '../operation';

export const newsOperations: Operations = {
  '/commons/Ticker': open((_payload, { bank }) => ({
    status: 'success',
    value: bank.news.forVisitors,
  })),

  '/commons/TICKEREUROLOGIN': signedIn((_payload, { bank }) => ({
    status: 'success',
    value: bank.news.forCustomers,
  })),

  '/manageNotifications/notifications': signedIn((_payload, { customer }) => ({
    status: 'success',
    result: customer.notifications,
  })),
};
