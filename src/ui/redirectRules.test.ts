/*
 * Checks the address rules behind a partner's pages: which addresses end the visit, which load in
 * a web view, which open another app, and what page starts the visit with a POST. Each case
 * compares a returned value with the expected one; no web view is rendered.
 */
import { appAddress, formPage, isWebPage, redirectOutcome } from './redirectRules';

const app = 'https://app.test';
/**
 * The encoded return address sits in the query, so the path is just `/pay` and neither return rule
 * matches.
 */
const returnInQuery = `https://gateway.test/pay?back=${encodeURIComponent(`${app}/thankYouPage?id=7`)}`;

describe('redirectOutcome', () => {
  const back = { is: 'back' };
  // The columns are the address, the default outcome and the outcome with `isTrustly`. `?x=1&id=7`
  // doesn't start with `?id`, so only the second call reports a return, and it passes the address
  // on.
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
    // The URLs of the gateway's own pages contain the return address.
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

const intent = (place: string, rest: string) => `intent:${place}#Intent;${rest};end`;

// An intent link is rebuilt from its scheme and place, then judged again: `javascript` and
// `alert(1)` become `javascript:alert(1)`, which is refused like the bare link.
test.each([
  ['mybank://pay?id=7', 'mybank://pay?id=7'],
  [intent('//pay?id=7', 'scheme=mybank;package=test.bank'), 'mybank://pay?id=7'],
  [intent('//bank.test/pay', 'package=test.bank;scheme=https'), 'https://bank.test/pay'],
  [intent('//pay', 'scheme=mybank;component=test.bank/.Secret'), undefined],
  [intent('//pay', 'SEL;component=test.bank/.Secret;scheme=mybank'), undefined],
  [intent('//pay', 'package=test.bank'), undefined],
  [intent('alert(1)', 'scheme=javascript'), undefined],
  [intent('///data/app/store', 'scheme=file'), undefined],
  ['https://bank.test/', undefined],
  ['javascript:alert(1)', undefined],
  ['content://contacts/people', undefined],
  ['pay', undefined],
])('the link %s gives the app address %s', (link, address) => {
  expect(appAddress(link)).toBe(address);
});

test('a web view loads web pages, but not app addresses or files', () => {
  const addresses = ['https://bank.test/', 'about:blank', 'mybank://pay', 'file:///data/app/store'];
  // The expected pages must stay the first two entries.
  expect(addresses.filter(isWebPage)).toEqual(addresses.slice(0, 2));
});

describe('formPage', () => {
  it('posts itself to the partner and keeps the query string', () => {
    const page = formPage('https://partner.test/start?a=1&b=2');
    // The browser decodes `&#38;` in the attribute, so the form still posts to `?a=1&b=2`.
    expect(page).toContain('method="post" action="https://partner.test/start?a=1&#38;b=2"');
    expect(page).toContain('name="redirectReq" value="true"');
  });

  it('escapes the address', () => {
    const page = formPage(`https://partner.test/?a="><script>alert('x')</script>`) ?? '';
    // Finds any `<` that doesn't open or close one of the template's own tags.
    expect(page.match(/<(?!\/?(body|form|input|!doctype)\b)/g)).toBeNull();
    // An equal number of pieces means that the address added no quote that could end the
    // attribute.
    expect(page.split('"')).toHaveLength(
      (formPage('https://partner.test/') ?? '').split('"').length,
    );
  });

  // `safe && …` hands back a falsy `safe` as it is, hence the loose check.
  it.each(['javascript:alert(1)', 'http://partner.test/', 'data:text/html,x', 'partner', ''])(
    'returns no page for %s',
    (address) => expect(formPage(address)).toBeFalsy(),
  );
});
