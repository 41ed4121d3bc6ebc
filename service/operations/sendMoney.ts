/*
 * Answers the requests with which a signed-in customer prepares a transfer, from the first limit
 * check to the last check before confirming. The handlers pass the amount and the customer to the
 * bank's transfer rules and turn the outcome into the reply the app expects. Most prices are
 * worked out anew for each request, but a few facts stay on the customer: the promo code, the risk
 * flag and the accepted terms. The promo code links two requests: '/signup/sendMoney' stores it,
 * and checkTransfer prices with it when '/signup/confirmOnetimeTransaction' arrives.
 */
import { hasRelationships, isIdentified } from '../bank/customer';
import { priceTransfer, products, PROPOSED_AMOUNT, readAmount, round } from '../bank/prices';
import {
  categoryPaise,
  fail,
  hasFixedRate,
  limitObjection,
  reprice,
  wantsFixedRate,
} from '../bank/transferRules';
import {
  all,
  amount,
  anyOf,
  anything,
  encoded,
  filled,
  id,
  is,
  number,
  optional,
  orNull,
  record,
  text,
  nothing,
} from '../fields';
import { instance, rupee, sendingCurrency, residence } from '../knownIds';
import { signedIn, type Operations } from '../operation';
import { checkTransfer } from './transferSteps';

/**
 * The fields of the last check before confirming. The handler reads just two of them, beneId and
 * landingInfoBeanDTO; the others only describe what the request contains.
 */
const preTransaction = {
  instId: instance,
  resCountryId: residence,
  resCurrency: sendingCurrency,
  resCurrencyCode: filled,
  directToTab4: nothing,
  custId: id,
  fixedInr: is('N'),
  beneId: text,
  remiAccId: is(null, ''),
  fdFlag: is('N'),
  disbCurrency: rupee,
  ...all(is(''), 'desCurr', 'branch', 'actInstDesc', 'year', 'month', 'days', 'special'),
  txnFixedAmount: is(''),
  prefRateAmt: is(null, ''),
  isRecurring: nothing,
  frequency: nothing,
  noOfTime: is(null, '1'),
  noOfTimeType: is(null, 'number'),
  dupFlag: is('N'),
  receName: text,
  recNick: is(''),
  transDate: text,
  landingInfoBeanDTO: record({ l_fcyAmtWtChrgs: number, l_prodID: id }),
  product: record({ mintStatus: is(1) }),
};

/**
 * `satisfies` checks the table against Operations and still keeps its exact paths as the type, so
 * looking up a path that isn't listed here is a type error.
 */
export const sendMoneyOperations = {
  '/commons/getLimit': signedIn(
    {
      countryId: residence,
      currencyId: sendingCurrency,
      amount,
      remittanceType: is('1'),
      frequency: is('D'),
      instanceId: instance,
    },
    (payload, { bank, customer }) => {
      // Inside the handler this name hides the imported field checker `amount`, which the field
      // list above uses.
      const amount = readAmount(payload.fields.amount);
      const { least, most } = bank.prices.fixedRateLimits;
      const { currency } = customer.residence;
      // The limits come before the question of the rate, so the message about a floating rate is
      // reached only by an amount that passes the limits but gets no fixed rate. An objection is
      // returned whole, with its own status, which need not be 'fail'.
      const objection = limitObjection(bank.prices, customer, amount);
      if (objection) return objection;
      if (hasFixedRate(bank.prices, amount))
        return { status: 'success', message: 'Amount is valid' };
      return {
        status: 'success',
        message: `A floating rate will be applied to the transfer. To opt for a Fixed rate, please enter an amount from ${least} to ${most} ${currency}.`,
      };
    },
  ),

  '/moneytransfer/IPBasedCountryService': signedIn(
    {
      mode: is('1'),
      couponCodeReset: text,
      custcatgid: orNull(text),
      checkBoxVal: is(1, 2, '1'),
      txnAmount: anyOf(amount, is('')),
      txnFixedAmount: is(0),
      country: filled,
      countryFlag: is('false'),
      taxFlag: is('true'),
      inrValue: is('false'),
      obj: record({ l_prodID: id, l_fcyAmt: number, l_lcyAmt: number }),
      login: optional(encoded),
      direct: is('', 'direct'),
    },
    (payload, { bank, customer }) => {
      // An empty text stands for "no amount yet" and is replaced by PROPOSED_AMOUNT before
      // reading, so readAmount isn't given the empty text.
      const { txnAmount } = payload.fields;
      // Without an amount, the app only needs the rate.
      const amount = round(readAmount(txnAmount === '' ? PROPOSED_AMOUNT : txnAmount));
      const objection = limitObjection(bank.prices, customer, amount);
      // An amount that is too small still gets a price; it's refused when the customer proceeds.
      if (objection?.status === 'fail') return objection;
      // The box arrives as a number or as text, so it's converted before comparing: 1 and '1' both
      // give the floating rate, 2 the fixed one.
      const isFixed = Number(payload.fields.checkBoxVal) === 2;
      const l_prodID = isFixed ? products.fixedRate : products.floatingRate;
      // l_prodID comes after the spread, so the box decides the product and the id sent within obj
      // is overwritten.
      const bean = { ...payload.record('obj').fields, l_prodID };
      return { status: 'success', obj: reprice(bank, customer, bean, amount) };
    },
  ),

  '/commons/getCustCategory': signedIn(
    {
      custId: id,
      instId: instance,
      currencyId: sendingCurrency,
      l_exchangeRt: number,
      exchangeRt4deci: number,
      slabFrom: is(100),
      slabTo: is(4000),
      amount,
    },
    (_payload, { bank, customer }) => ({
      status: 'success',
      OccupationFlag: Boolean(customer.occupation),
      allBeneFlag: hasRelationships(customer),
      termsFlag: customer.hasAcceptedTerms,
      custCatgCode: customer.category,
      diffrate: String(bank.prices.benefits[customer.category]),
      lowerSlab: String(bank.prices.benefitLimits.least),
      upperSlab: String(bank.prices.benefitLimits.most),
    }),
  ),

  '/signup/applyCategoryBenifit': signedIn(
    {
      diffRate: is('diffValue', 'diffValueReset'),
      resCounrtyId: residence,
      resCurrency: sendingCurrency,
      login: filled,
      resCurrencyCode: filled,
      landingInfoBeanDTO: record({ l_fcyAmtWtChrgs: number, l_prodID: id, prefRateFlag: is('Y') }),
    },
    (payload, { bank, customer }) => {
      // Both directions use this path: 'diffValue' applies the benefit of the customer's category
      // and 'diffValueReset' takes it away. The choice isn't stored on the customer; the app
      // learns of it from flags such as prefRateFlag in the reply.
      const isWanted = payload.text('diffRate') === 'diffValue';
      const bean = payload.record('landingInfoBeanDTO').fields;
      const amount = readAmount(bean.l_fcyAmtWtChrgs);
      // With 0 paise the same pricing call gives the rate without the benefit. A reset therefore
      // answers with couponPaise 0, catgbenefit '0' and prefRateFlag 'N'.
      const paise = isWanted ? categoryPaise(bank.prices, customer, amount) : 0;
      const isFixed = wantsFixedRate(bank.prices, bean, amount);
      const price = priceTransfer(bank.prices, customer, { amount, isFixed, paise });
      return {
        status: 'success',
        couponPaise: paise,
        exchangeRatePromo: price.exchangeRatePromo,
        checkPromoVal: isWanted ? 'CATEGORY' : 'CATEGORYRESET',
        checkPromo: isWanted ? 'CATEGORY' : 'CATEGORYRESET',
        finalSavedAmountCurrency: `${price.categoryRate} INR`,
        catgbenefit: String(paise),
        rateApplBasis: isWanted ? 'CATEGORY' : '',
        prefRateFlag: isWanted ? 'Y' : 'N',
      };
    },
  ),

  '/signup/sendMoney': signedIn(
    {
      custId: id,
      resCountryId: residence,
      login: encoded,
      instId: instance,
      landingInfoBean: record({ l_fcyAmtWtChrgs: number, promoCode: text, categoryRate: anything }),
    },
    (payload, { bank, customer }) => {
      const bean = payload.record('landingInfoBean').fields;
      const amount = readAmount(bean.l_fcyAmtWtChrgs);
      // The checks run in a fixed order: limits, customer details, promo code, identification. The
      // first one that isn't met decides the answer, so the customer hears of one obstacle at a
      // time.
      const objection = limitObjection(bank.prices, customer, amount);
      // Here an objection of any status stops the customer, whereas the price request above lets
      // one through unless its status is 'fail'. Its message is wrapped anew because this path
      // also needs findForward.
      if (objection) return refuse(objection.message);
      if (!customer.occupation || !hasRelationships(customer)) {
        return refuse(
          'Kindly update the Occupation and Beneficiary relationship details before proceeding with Transaction',
        );
      }
      // A missing code becomes an empty text rather than the word "undefined" or "null". Capitals
      // make the customer's spelling irrelevant, so 'save5' is looked up as 'SAVE5'; the keys of
      // promoCodes must be in capitals to be found.
      const promoCode = String(bean.promoCode ?? '').toUpperCase();
      if (promoCode && !bank.prices.promoCodes.has(promoCode)) {
        return refuse('This promo code is not valid. Please check or remove it.');
      }
      // An empty code is stored too, which clears one left by an earlier attempt. This happens
      // before the identification check, so the code is still there when the customer comes back
      // from it.
      customer.promoCode = promoCode;
      // The reference number is made from custId alone, so a customer who is redirected again gets
      // the same one.
      if (!isIdentified(customer)) {
        return { findForward: 'kycRedirect', UniqueRefNum: `KYC${customer.custId}` };
      }
      // Only the product is taken from this price, so the promo code isn't passed on.
      // checkTransfer prices again, with the code.
      const { l_prodID } = reprice(bank, customer, bean, amount);
      return { findForward: 'success', landingInfoBeanObj: { l_prodID, promoCode } };
    },
  ),

  '/signup/confirmOnetimeTransaction': signedIn(preTransaction, (payload, { bank, customer }) =>
    checkTransfer(
      bank,
      customer,
      String(payload.fields.beneId ?? ''),
      payload.record('landingInfoBeanDTO').fields,
    ),
  ),

  '/login/riskRatingLogin': signedIn(
    { custFlag: is('Y', 'N'), mode: is('change'), custId: id, resCountryId: residence },
    (payload, { customer }) => {
      // Choosing between two literals, instead of copying the text, guarantees that the flag is
      // exactly 'Y' or 'N'.
      customer.riskFlag = payload.text('custFlag') === 'Y' ? 'Y' : 'N';
      return { status: 'success' };
    },
  ),

  '/signup/updateTerms': signedIn(
    { custId: filled, loginId: text, termsFlag: is('true') },
    (payload, { customer }) => {
      // The flag arrives as text, and any text that isn't empty would count as true, so it's
      // compared with 'true'.
      customer.hasAcceptedTerms = payload.text('termsFlag') === 'true';
      return { status: 'success' };
    },
  ),
} satisfies Operations;

/**
 * Adds findForward to a failure, for '/signup/sendMoney', whose replies all carry it. The constant
 * stands below the table because the handlers use it only when a request arrives, after the module
 * has loaded.
 */
const refuse = (message: string) => ({ ...fail(message), findForward: 'fail' });
