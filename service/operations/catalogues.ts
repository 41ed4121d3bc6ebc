/*
 * Answers the requests that fill selection lists: countries with their states, cities of a state,
 * states of a country, and occupations with income bands. Each handler takes rows from the bank's
 * catalogues, narrows them by the request's fields, and renames the columns to the capitalised
 * keys of the response. Nothing is stored, so the requests can come in any order.
 */
import {
  citiesOf,
  countriesWithState,
  incomeBands,
  matching,
  occupations,
  statesOf,
} from '../bank/catalogues';
import { id, is, number, optional, orNull, text } from '../fields';
import { signedIn, type Operations } from '../operation';

/**
 * Spread into a form's fields where a list can be narrowed by typing.
 */
const search = { searchTerm: optional(text) };

/**
 * Anything but a string, such as a missing term, counts as an empty search.
 */
const searched = (sent: Record<string, unknown>) =>
  typeof sent.searchTerm === 'string' ? sent.searchTerm : '';

/** The lists from which people choose when they tell the bank about themselves. */
export const catalogueOperations: Operations = {
  // Some pages read these rows as countries, others as states.
  '/signup/CitizenshipList': signedIn(search, ({ fields }) => ({
    status: 'success',
    result: countriesWithState
      .filter(({ country, state }) => matching([country, state], searched(fields)).length)
      .map(({ country, state }) => ({
        COUNTRYID: Number(country.id),
        COUNTRYDESC: country.name,
        STATEID: Number(state.id),
        STATEDESC: state.name,
      })),
  })),

  '/signup/UsCityList': signedIn({ stateId: orNull(number), ...search }, ({ fields }) => ({
    status: 'success',
    result: matching(citiesOf(String(fields.stateId ?? 0)), searched(fields)).map(
      ({ id, name }) => ({ CITYID: Number(id), CITYDESC: name }),
    ),
  })),

  '/commons/StateListService': signedIn({ countryId: id }, (payload) => ({
    status: 'success',
    result: statesOf(payload.text('countryId')).map(({ id, name }) => ({
      STATEID: Number(id),
      STATEDESC: name,
    })),
  })),

  '/signup/OccupationList': signedIn({ occupation: text, AnnualIncome: is('') }, ({ fields }) => {
    const chosen = occupations.find(({ name }) => name === fields.occupation);
    // Without a known occupation the answer is the list to choose from; with one, it is the
    // details to ask for next.
    if (!chosen) {
      const Occupation = occupations.map(({ id, name }) => ({ OCCUPNAME: name, OCCUPID: id }));
      return { status: 'success', result: [{ Occupation }] };
    }
    // Places count from 1 and details from 0. An occupation with two details fills PARAM1 and
    // PARAM2, leaves PARAM3 to PARAM5 null, and gets NOOFPARAM 2.
    const captions = [1, 2, 3, 4, 5].map((place) => ({
      [`PARAM${place}`]: chosen.details[place - 1] ?? null,
    }));
    const OccupationParam = [...captions, { NOOFPARAM: chosen.details.length }];
    const incomeOfAnnual = incomeBands.map(({ id, name }) => ({ INCOMEDESC: name, INCOMEID: id }));
    return { status: 'success', result: [{ OccupationParam }, { incomeOfAnnual }] };
  }),
};
