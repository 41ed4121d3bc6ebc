import type { AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { postLoginCalculation } from './postLoginCalculation';
import { getCustCategory, type CustCategoryReply, type DetailsFlag } from './sendMoneyRequests';

/** The details that the service needs before a customer can send money. */
export interface CustomerDetails {
  /** Whether the customer's occupation is known. */
  occupationFlag?: DetailsFlag;
  /** Whether the customer's relationship to every recipient is known. */
  allBeneRelFlag?: DetailsFlag;
}

/** Whether the customer may send money. */
export const hasAllDetails = ({ occupationFlag, allBeneRelFlag }: CustomerDetails) =>
  occupationFlag === true && allBeneRelFlag === true;

/** Whether the customer may repeat a recent transfer. Here the service's 1 counts as true, too. */
export const hasDetailsToRepeat = ({ occupationFlag, allBeneRelFlag }: CustomerDetails) =>
  Number(occupationFlag) === 1 && Number(allBeneRelFlag) === 1;

/** Converts the details to the booleans of the app context. */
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
 * Returns what is known about the customer, for any page from which money is sent. Asks the service
 * unless the app context has all details, as they may have been completed since. Throws if the
 * service doesn't say; pass the error to `showFailure`.
 */
export async function fetchDetails(
  makeAPICall: MakeAPICall,
  context: Context,
): Promise<CustomerDetails> {
  if (hasAllDetails(context)) return context;
  const customer = await readCustomer();
  const { custId, userId, resCountryCode } = customer;
  // The service returns these details only for a customer and a price.
  const { obj = {} } = await ask(makeAPICall, postLoginCalculation(custId, userId, resCountryCode));
  const amount = obj.l_fcyAmtWtChrgs || 1000;
  const reply = await ask(makeAPICall, getCustCategory(customer, obj, amount));
  if (!isSuccess(reply.status)) throw new Refusal(reply.message);
  const details = readDetails(reply);
  context.setContext(detailsInContext(details));
  return details;
}

/** Whether the customer's details are complete. Asks and throws like `fetchDetails`. */
export const hasCompleteDetails = async (makeAPICall: MakeAPICall, context: Context) =>
  hasAllDetails(await fetchDetails(makeAPICall, context));
