/** Escapes text from outside for use in HTML. A missing value becomes an empty string. */
export const escapeHtml = (text?: string | number | null) =>
  String(text ?? '').replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
