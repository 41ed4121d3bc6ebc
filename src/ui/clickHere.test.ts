/*
 * Checks how a message is cut into plain text and links, by writing the parts back into one string
 * that shows each link's action.
 */
import { clickHereParts } from './clickHere';

/** The message as a string, with each link and its action in brackets. */
const shown = (...message: Parameters<typeof clickHereParts>) =>
  clickHereParts(...message)
    .map(({ text, link }) => (link ? `[${text}: ${link}]` : text))
    .join('');

// The same message appears with and without a second link: as a link, the lower-case words take
// the capitalised label; otherwise they stay unchanged.
test.each([
  [
    'Your user ID is locked. Click here to unlock it',
    false,
    'Your user ID is locked. [Click here: submit] to unlock it',
  ],
  [
    'It exists. Click here to login, else click here to go on',
    true,
    'It exists. [Click here: submit] to login, else [Click here: dismiss] to go on',
  ],
  [
    'It exists. Click here to login, else click here to go on',
    false,
    'It exists. [Click here: submit] to login, else click here to go on',
  ],
  ['Click here', true, '[Click here: submit]'],
  ['No way on', true, 'No way on'],
])('%s (second link: %s)', (message, hasSecondLink, expected) => {
  expect(shown(message, hasSecondLink)).toBe(expected);
});
