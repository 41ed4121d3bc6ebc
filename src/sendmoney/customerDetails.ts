import type { AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { postLoginCalculation } from './postLoginCalculation';
import { getCustCategory, type CustCategoryReply, type DetailsFlag } from './sendMoneyRequests';

/** What has to be known of a customer before money can be sent. */
export interface CustomerDetails {
  /** The customer's occupation is known. */
  occupationFlag?: DetailsFlag;
  /** The relationship to every recipient is known. */
  allBeneRelFlag?: DetailsFlag;
}

/** Whether the customer may send money. */
export const hasAllDetails = ({ occupationFlag, allBeneRelFlag }: CustomerDetails) =>
  occupationFlag === true && allBeneRelFlag === true;

/** Whether the customer may repeat a recent transfer, for which the service's 1 counts too. */
export const hasDetailsToRepeat = ({ occupationFlag, allBeneRelFlag }: CustomerDetails) =>
  Number(occupationFlag) === 1 && Number(allBeneRelFlag) === 1;

/** The details as the app context keeps them for every page. */
export const detailsInContext = ({ occupationFlag, allBeneRelFlag }: CustomerDetails) => ({
  occupationFlag: occupationFlag === true,
  allBeneRelFlag: allBeneRelFlag === true,
});

export const readDetails = ({
  OccupationFlag,
  allBeneFlag,
}: CustCategoryReply): CustomerDetails => ({
  occupationFlag: OccupationFlag,
  allBeneRelFlag: allBeneFlag,
});

type Context = Pick<AppContextValue, 'occupationFlag' | 'allBeneRelFlag' | 'setContext'>;

/**
 * What is known of the customer, for any page from which money is sent. Unless the app context holds
 * that the details are complete, the service is asked, so what was completed meanwhile counts. When it
 * does not say, this throws what `showFailure` tells.
 */
export async function askDetails(
  makeAPICall: MakeAPICall,
  context: Context,
): Promise<CustomerDetails> {
  if (hasAllDetails(context)) return context;
  const customer = await readCustomer();
  const { custId, userId, resCountryCode } = customer;
  // The service only speaks of the customer together with a price.
  const { obj = {} } = await ask(makeAPICall, postLoginCalculation(custId, userId, resCountryCode));
  const amount = obj.l_fcyAmtWtChrgs || 1000;
  const reply = await ask(makeAPICall, getCustCategory(customer, obj, amount));
  if (!isSuccess(reply.status)) throw new Refusal(reply.message);
  const details = readDetails(reply);
  context.setContext(detailsInContext(details));
  return details;
}

/** Whether the customer's details are complete. Asks as `askDetails` does. */
export const hasCompleteDetails = async (makeAPICall: MakeAPICall, context: Context) =>
  hasAllDetails(await askDetails(makeAPICall, context));
