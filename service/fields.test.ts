import { encodeBase64 } from '#/core/transport/encodeBase64';
import {
  checkFields,
  encoded,
  id,
  is,
  list,
  nothing,
  optional,
  orNull,
  record,
  text,
} from './fields';

const fields = {
  custId: id,
  login: encoded,
  mode: is('1'),
  rest: nothing,
  note: optional(text),
  rate: orNull(id),
  bean: record({ amount: id }),
  rows: list({ name: text }),
};

const sent = () => ({
  custId: 7001,
  login: encodeBase64('asha'),
  mode: '1',
  rest: null,
  rate: null,
  bean: { amount: 5, more: true },
  rows: [{ name: '' }],
});

test('accepts a request with all its fields, whatever else it contains', () => {
  expect(() => checkFields(fields, { ...sent(), more: 1 })).not.toThrow();
});

test.each<[string, object, string]>([
  ['is missing', { custId: undefined }, 'lacks custId, which must be an id'],
  ['is not encoded', { login: 'asha rao' }, 'has a wrong login: it must be an encoded text'],
  ['has the wrong value', { mode: 1 }, 'has a wrong mode: it must be "1"'],
  ['is left out instead of null', { rest: undefined }, 'lacks rest, which must be null'],
  ['is optional and wrong', { note: 5 }, 'has a wrong note: it must be a text'],
  ['is missing from a record', { bean: {} }, 'lacks bean.amount, which must be an id'],
  ['is not a record', { bean: null }, 'has a wrong bean: it must be a record of amount'],
  ['is wrong in a list', { rows: [{ name: '' }, { name: 1 }] }, 'has a wrong rows[1].name'],
  ['is a list with gaps', { rows: [null] }, 'has a wrong rows: it must be a list of records'],
])('reports a field that %s', (_case, change, message) => {
  expect(() => checkFields(fields, { ...sent(), ...change })).toThrow(message);
});
