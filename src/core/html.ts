/** Text from outside, as a part of a page; nothing for what is missing. */
export const escapeHtml = (text?: string | number | null) =>
  String(text ?? '').replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
