/*
 * Tells the app what it needs right after signing in: facts about the account, where to go next, a
 * proposed price and whether an mpin is set. The handlers derive nearly all of it from the
 * customer, using isIdentified and identityPages for the state of the identity check. The one
 * value they assign themselves is lastLogin. Some fields are constants, the same for all
 * customers.
 */
import { businessDocuments, hasRelationships, isIdentified, type Customer } from '../bank/customer';
import { categoryIds, priceTransfer, PROPOSED_AMOUNT } from '../bank/prices';
import { showTime } from '../bank/showTime';
import { encoded, filled, id, is, nothing, number } from '../fields';
import { residence } from '../knownIds';
import { signedIn, type Operations } from '../operation';

/**
 * In postLoginCalculation, docs follows the order of businessDocuments, with '' for a document
 * still due and 'APPROVED' for the others: if only the second of three is due, the result is
 * 'APPROVED', '', 'APPROVED'. A customer without documentsDue gets no list at all. An empty
 * kycStatus means that the customer is identified. identityPages stands below this object, which
 * works because it is read only when a request arrives.
 */
export const postLoginOperations: Operations = {
  '/login/PostLoginService': signedIn(
    {
      resCountryId: residence,
      custId: id,
      login: filled,
      catFlag: nothing,
      contractAbility: nothing,
      userActionToken: is('NA'),
      goToStep: is('goToJumio'),
      banner: nothing,
      userAction: is('Login'),
      revAmpValue: is('SENDMONEY'),
    },
    (_payload, { customer }) => {
      // Has to be read before the next line overwrites it, or the customer would see the present
      // moment instead of the previous visit. On a first visit there is no earlier time, and
      // LastLoginTime stays without one.
      const { lastLogin } = customer;
      customer.lastLogin = new Date();
      // A missing riskFlag is sent as null because JSON would drop an undefined field.
      // OccupationFlag is the text 'true' or 'false', and both count as true in a plain condition,
      // so it has to be compared as text.
      return {
        status: 'success',
        tvoCustTypeBasic: customer.accountType,
        LastLoginTime: lastLogin && showTime(lastLogin),
        custcatgid: categoryIds[customer.category],
        custRiskFlag: customer.riskFlag ?? null,
        // A string here, but a boolean in the response about the customer's category.
        OccupationFlag: String(Boolean(customer.occupation)),
        allBeneFlag: hasRelationships(customer),
      };
    },
  ),

  '/signup/postLoginCalculation': signedIn(
    {
      landingInfoBeanDTO: nothing,
      custId: id,
      login: encoded,
      goToStep1: nothing,
      countryResCode: filled,
    },
    (_payload, { bank, customer }) => ({
      status: 'success',
      findForward: identityPages[customer.identityCheck],
      kycStatus: isIdentified(customer) ? '' : 'kycRedirect',
      executiveId: customer.isMigrated ? `E${customer.custId}` : null,
      obj: priceTransfer(bank.prices, customer, { amount: PROPOSED_AMOUNT }),
      docs:
        customer.documentsDue &&
        businessDocuments.map((name) => (customer.documentsDue?.includes(name) ? '' : 'APPROVED')),
    }),
  ),

  '/signup/ActConfirmDetailsVerify': signedIn(
    { userId: filled, instanceId: number },
    (_payload, { customer }) => ({
      status: 'success',
      findForward: customer.isMigrated ? '/tvoVadConfirmDetailsAftMig.do' : 'home',
    }),
  ),

  '/mpin/mpinExists': signedIn({ emailId: filled, tvocustId: id }, (_payload, { customer }) => ({
    status: 'success',
    message: customer.mpin ? 'mpin exists' : 'mpin does not exist',
    mobileNumber: customer.mobile,
  })),

  '/moneytransfer/expressFeature': signedIn(
    { tvoCustId: id, countryId: residence },
    (_payload, { customer }) => {
      // Worked out once because the answer carries it twice, in validateExpress and in
      // tvoCuttyPeBusi, and the two have to agree.
      const LNSTATUS = isIdentified(customer) ? 'SUCCESS' : 'PENDING';
      // The counts and UPDATELNKYCFLAG are fixed and don't depend on the customer. The category
      // goes out as the customer holds it, while PostLoginService sends its id from categoryIds.
      return {
        status: 'success',
        categoryCode: { CUSTCATGCODE: customer.category },
        validateExpress: { LNSTATUS },
        yodleeReverifyCount: { YODLEEREVERIFYCOUNT: 0 },
        updatedLnCount: { UPDATELNKYCDOCCOUNT: 0, UPDATELNKYCFLAG: 'N' },
        coolingPeriodValue: { COUNT: 0 },
        tvoCuttyPeBusi: { TVOCUSTTYPE: customer.accountType, LNSTATUS },
      };
    },
  ),
};

/** Where signing in leads, depending on the identity check. */
const identityPages: Record<Customer['identityCheck'], string> = {
  passed: 'home',
  unidentified: 'home',
  documentsDue: 'lnkycupload',
  businessDocumentsDue: 'lnkycuploadBusiness',
  businessFailed: 'lnkycuploadBusinessFail',
};
