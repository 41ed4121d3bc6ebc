import { registeredAs } from './registration';

test.each([
  ['97', '751480', '97'],
  [undefined, '751480', '751480'],
  ['', undefined, '77'],
])(
  'with the residence %j in the response and %j in the sign-up, %s is stored',
  (told, known, kept) => {
    const answer = { CUSTID: 5, LOGIN: 'imran', lead_countryres: told, lead_fname: 'Imran' };
    const registered = registeredAs({ accountType: 'INDIVIDUAL', resCountryId: known }, answer);
    expect(registered).toMatchObject({
      custId: 5,
      login: 'imran',
      resCountryId: kept,
      values: { cust_id: 5, RESCOUNTRYID: kept, user_detail: { firstName: 'Imran' } },
    });
  },
);
