/** Stores a text for as long as the browser tab is open; does nothing on phones. */
export function storeSession(_key: string, _text: string) {}

export function removeSession(_key: string) {}

export function getSession(_key: string): string | null {
  return null;
}
