import { StorageKey } from '#/core/store/storageKeys';
import { countryArray, countryFlags } from './countryFlags';
import { messages } from './messages';
import { serviceNames } from './serviceNames';

const isGroup = (entry: unknown) =>
  typeof entry === 'object' && entry !== null && !Array.isArray(entry);

test('the tables have not lost any entries', () => {
  const entries = Object.values(messages);
  const groups = entries.filter(isGroup);
  const counts = {
    messages: entries.length,
    texts: entries.filter((entry) => typeof entry === 'string').length,
    groups: groups.length,
    groupEntries: groups.flatMap((group) => Object.keys(group)).length,
    lists: entries.filter(Array.isArray).length,
    flags: entries.filter((entry) => typeof entry === 'boolean').length,
    numbers: entries.filter((entry) => typeof entry === 'number').length,
    tags: Object.keys(serviceNames).length,
    storedValues: Object.keys(StorageKey).length,
    countries: countryArray.length,
    pictures: Object.keys(countryFlags).length,
  };
  const least: Record<string, number> = {
    ...{ messages: 557, texts: 528, groups: 22, groupEntries: 384 },
    ...{ lists: 4, flags: 2, numbers: 1 },
    ...{ tags: 175, storedValues: 100, countries: 20, pictures: 22 },
  };
  // There may be more entries, but not fewer.
  const isShort = ([name, count]: [string, number]) => count < (least[name] ?? Infinity);
  expect(Object.entries(counts).filter(isShort)).toEqual([]);
});

test.each([
  [messages.FOLLOW_US, 'Follow us '],
  [messages.GET_THE_APP, ' Get the App.'],
  [messages.NEW_USER, ' New user? '],
  [messages.REVIEW, 'Review  >'],
  [messages.ZIP_POSTALCODE, 'ZIP\\Postal Code'],
  [messages.MATCH_ACC_NUM, 'Confirm account number doesn’t match with account number'],
  [messages.PASSWORD_DOESNT_MATCH_ERROR, ''],
  [messages.BUTTON_TITLE.CLOSE_SYMBOL, '   X  '],
  [
    messages.TIDAL_RECEIPT.imp_instruction3B_Next,
    ' in the "Sender to Receiver Information/Payment Detail for Beneficiary bank" field.',
  ],
  [serviceNames.GET_AUTHORIZED_PERSON, 'get authorized person '],
  [StorageKey.TIDAL_TRANS_PRODID, 'Tidal_transfer product id'],
])('%j keeps its exact spacing and punctuation', (text, expected) => {
  expect(text).toBe(expected);
});

test('multi-line texts keep their line breaks', () => {
  expect(messages.RELAX_NOTE.split('\n')).toHaveLength(2);
  expect(messages.PayStub_Info.split('\n')).toHaveLength(6);
  expect(messages.RISK_RATE_TOOLTIP.split('\n')).toHaveLength(12);
});

test('countries keep the codes that the service uses', () => {
  const byName = (name: string) => countryArray.find(({ value }) => value === name);
  expect(byName('Greece')).toMatchObject({ countryCode: 'EL', resCountryCode: 'GR' });
  expect(byName('Italy')).toMatchObject({ countryId: 91, phoneCode: 39, currency: 'EUR' });
  expect(byName('Norway')).toMatchObject({ countryId: 96, phoneCode: 47, currency: 'NOK' });
});
