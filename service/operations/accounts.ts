import { id } from '../fields';
import { signedIn, type Operations } from '../operation';

export const accountOperations: Operations = {
  '/commons/getRemiAccId': signedIn({ custId: id }, (_payload, { customer }) => {
    const [account] = customer.accounts;
    if (!account) return { status: 'fail', message: 'Please add a bank account first.' };
    const { id, number, bank } = account;
    return { status: 'success', remiAccId: id, remiAccNo: number, remiBankName: bank };
  }),
};
