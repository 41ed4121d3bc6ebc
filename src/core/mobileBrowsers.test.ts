/*
 * Checks the classification of user agents for phones, tablets, old handsets, desktop browsers and
 * an empty string.
 */
import { isMobileBrowser } from './mobileBrowsers';

/**
 * Only for agents that begin this way; the two old handsets are given whole.
 */
const mozilla = (system: string, rest: string) => `Mozilla/5.0 (${system}) ${rest}`;

// The `SM-X700` and iPad rows lack the word `Mobile`, so looking for that word alone would miss
// them. `Mac OS X` can't decide either, as iPhones and desktop Macs both send it.
test.each([
  [true, mozilla('iPhone; CPU iPhone OS 17_4 like Mac OS X', 'Version/17.4 Mobile Safari/604.1')],
  [true, mozilla('Linux; Android 14; Pixel 8', 'Chrome/122.0 Mobile Safari/537.36')],
  [true, mozilla('Linux; Android 13; SM-X700', 'Chrome/122.0 Safari/537.36')],
  [true, mozilla('iPad; CPU OS 12_5 like Mac OS X', 'Version/12.1 Safari/604.1')],
  [true, 'Nokia6100/1.0 (04.01) Profile/MIDP-1.0'],
  [true, 'SIE-S68/36 UP.Browser/7.1'],
  [false, mozilla('Windows NT 10.0; Win64; x64', 'Chrome/122.0 Safari/537.36')],
  [false, mozilla('Macintosh; Intel Mac OS X 10_15_7', 'Version/17.4 Safari/605.1.15')],
  [false, mozilla('X11; Linux x86_64; rv:123.0', 'Gecko/20100101 Firefox/123.0')],
  [false, ''],
])('isMobileBrowser is %s for %s', (expected, userAgent) => {
  expect(isMobileBrowser(userAgent)).toBe(expected);
});
