import { formPage, redirectOutcome } from './redirectRules';

const app = 'https://app.test';
const returnInQuery = `https://gateway.test/pay?back=${encodeURIComponent(`${app}/thankYouPage?id=7`)}`;

describe('redirectOutcome', () => {
  const back = { is: 'back' };
  it.each([
    [`${app}/thankYouPage?id=7`, back, back],
    [`${app}/thankYouPage`, undefined, { is: 'back', address: `${app}/thankYouPage` }],
    [
      `${app}/thankYouPage?x=1&id=7`,
      undefined,
      { ...back, address: `${app}/thankYouPage?x=1&id=7` },
    ],
    [`${app}/failureTrustly?id=7`, undefined, { is: 'failed' }],
    [`${app}/sendMoney`, undefined, undefined],
    // The gateway's own pages tell where they will lead to.
    [returnInQuery, undefined, undefined],
    [`https://gateway.test/pay?back=${app}/thankYouPage?id=7`, undefined, undefined],
    [`https://gateway.test/pay#/failureTrustly`, undefined, undefined],
    ['about:blank', undefined, undefined],
    ['', undefined, undefined],
  ])('reads %s', (address, plain, trustly) => {
    expect(redirectOutcome(address)).toEqual(plain);
    expect(redirectOutcome(address, true)).toEqual(trustly);
  });
});

describe('formPage', () => {
  it('posts itself to the partner, with the query of the address kept', () => {
    const page = formPage('https://partner.test/start?a=1&b=2');
    expect(page).toContain('method="post" action="https://partner.test/start?a=1&#38;b=2"');
    expect(page).toContain('name="redirectReq" value="true"');
  });

  it('lets no address out of its place', () => {
    const page = formPage(`https://partner.test/?a="><script>alert('x')</script>`) ?? '';
    expect(page.match(/<(?!\/?(body|form|input|!doctype)\b)/g)).toBeNull();
    expect(page.split('"')).toHaveLength(
      (formPage('https://partner.test/') ?? '').split('"').length,
    );
  });

  it.each(['javascript:alert(1)', 'http://partner.test/', 'data:text/html,x', 'partner', ''])(
    'makes none for %s',
    (address) => expect(formPage(address)).toBeFalsy(),
  );
});
