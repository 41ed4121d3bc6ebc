/** Keeps a text as long as the browser's tab; phones have no such store. */
export function storeSession(_key: string, _text: string) {}

export function removeSession(_key: string) {}

export function getSession(_key: string): string | null {
  return null;
}
