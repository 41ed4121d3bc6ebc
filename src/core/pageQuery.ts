type QueryValue = string | true;

/** The parameters of an address; a repeated one is a list, with gaps where indexes are skipped. */
export type QueryRecord = Record<string, QueryValue | (QueryValue | undefined)[]>;

/** These names would give access to the record's prototype. */
const refusedNames = ['__proto__', 'constructor', 'prototype'];

/** Values with a higher index are appended instead, so that an address can't create a huge list. */
const highestPosition = 99;

/** The query of the page's own address, with its question mark; empty on phones. */
const pageQuery = () => (typeof window !== 'undefined' && window.location?.search) || '';

let loadedQuery = pageQuery();

/** The query that the app was loaded with; the address changes as visitors move on. */
export const getLoadedQuery = () => loadedQuery;

/** Call at sign-in: whoever signs up in this tab later didn't come through this customer's link. */
export const forgetLoadedQuery = () => void (loadedQuery = '');

/** Reads the query parameters of an address, by default the page's own, without decoding them. */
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

/** Reads the parameters of a partner's link, decoded; missing ones are undefined. */
export function getUrlSSOVars(search: string): { type?: string; leadId?: string } {
  const query = new URLSearchParams(search);
  return { type: query.get('type') ?? undefined, leadId: query.get('leadId') ?? undefined };
}

/** True for a missing record too. */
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

/** Returns the campaign codes, or empty ones if the page's address had no parameters at all. */
export function filterUtmCodes(utm?: QueryRecord | null): QueryRecord {
  return utm && !isEmpty(utm) ? utm : { ...noUtmCodes };
}
