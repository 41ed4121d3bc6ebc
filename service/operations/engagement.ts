import { rewardsOf } from '../bank/rewards';
import { all, encoded, id, is, like, type Form } from '../fields';
import { identified, signedIn, type Operations } from '../operation';

/** The browser no longer knows the user id of a customer who has signed out. */
const encodedOrEmpty: Form = {
  is: `${encoded.is} or empty`,
  holds: (value) => value === '' || encoded.holds(value),
};

const reason = '(Difficult to transact|App is slow|TAT related|Rates Related|Other)';

export const engagementOperations: Operations = {
  '/feedback/saveFeedback': identified(
    {
      emailId: encodedOrEmpty,
      getNoOfStars: is(1, 2, 3, 4, 5),
      getFeedbackOptns: like(new RegExp(`^(${reason}(,${reason})*)?$`), 'App is slow,Other'),
      getFeedbackDesc: like(/^[a-z ]*$/i, 'The list is long'),
      loginId: encodedOrEmpty,
    },
    ({ fields }, { bank, userId }) => {
      bank.feedback.push({
        customer: bank.findCustomer(userId),
        stars: Number(fields.getNoOfStars),
        reasons: String(fields.getFeedbackOptns).split(',').filter(Boolean),
        description: String(fields.getFeedbackDesc),
      });
      return { status: 'success', message: 'Thank you for your feedback.' };
    },
  ),

  '/rewards/rewardsApi': signedIn(
    {
      l_catgflag: is(true),
      custId: id,
      ...all(is(''), 'showUserFlag', 'userFlag', 'nextUserFlag'),
    },
    (_payload, { bank, customer }) => ({
      status: 'success',
      ...rewardsOf(customer, bank.prices),
    }),
  ),
};
