type QueryValue = string | true;

/** The parameters of an address; a repeated one is a list, which has gaps where positions are skipped. */
export type QueryRecord = Record<string, QueryValue | (QueryValue | undefined)[]>;

/** These names would reach into the record's prototype. */
const refusedNames = ['__proto__', 'constructor', 'prototype'];

/** A position from the address never makes a list longer than this. */
const highestPosition = 99;

/** The query of the page's own address, with its question mark; the phone has none. */
const pageQuery = () => (typeof window !== 'undefined' && window.location?.search) || '';

let loadedQuery = pageQuery();

/** The query with which a visitor's browser has loaded the app; the address changes as they move. */
export const getLoadedQuery = () => loadedQuery;

/** Whoever signs up after a customer has signed out has not come by that customer's link. */
export const forgetLoadedQuery = () => void (loadedQuery = '');

/** The query parameters of an address, or of the page's own, exactly as they stand there. */
export function getAllUrlParams(url?: string): QueryRecord {
  const entries = new Map<string, QueryRecord[string]>();
  const query = (url ?? pageQuery()).split('?')[1]?.split('#')[0];

  for (const piece of query ? query.split('&') : []) {
    const [key = '', value = true] = piece.split('=');
    const isList = /\[\d*\]$/.test(key);
    const name = isList ? key.replace(/\[\d*\]/, '') : key;
    if (refusedNames.includes(key) || refusedNames.includes(name)) continue;

    const earlier = entries.get(name);
    if (!isList && earlier === undefined) {
      entries.set(name, value);
      continue;
    }
    const list = Array.isArray(earlier) ? earlier : earlier === undefined ? [] : [earlier];
    const position = Number(/\[\d+\]$/.test(key) ? /\[(\d+)\]/.exec(key)?.[1] : NaN);
    if (position <= highestPosition) list[position] = value;
    else list.push(value);
    entries.set(name, list);
  }
  return Object.fromEntries(entries);
}

/** What a partner's sign-up link says, decoded; nothing for an absent parameter. */
export function getUrlSSOVars(search: string): { type?: string; leadId?: string } {
  const query = new URLSearchParams(search);
  return { type: query.get('type') ?? undefined, leadId: query.get('leadId') ?? undefined };
}

/** Whether a record has no members of its own; an absent one has none. */
export function isEmpty(record?: object | null): boolean {
  return Object.keys(record ?? {}).length === 0;
}

const noUtmCodes: QueryRecord = {
  utm_source: '',
  utm_medium: '',
  utm_term: '',
  utm_content: '',
  utm_campaign: '',
  utm_adgroup: '',
};

/** The campaign codes of the page's address; empty ones when it had no parameters at all. */
export function filterUtmCodes(utm?: QueryRecord | null): QueryRecord {
  return utm && !isEmpty(utm) ? utm : { ...noUtmCodes };
}
