/*
 * Merges the first screens with the lists of the modules in `features` and expects no page name to
 * be left without a component.
 */
import { readdirSync } from 'node:fs';
import { pageNames } from '#/core/navigation/pages';
import { screens, type Screens } from './screens';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

test('every page has its screen', () => {
  const later = readdirSync(`${__dirname}/features`).map(
    (file) => jest.requireActual<{ screens: Screens }>(`./features/${file}`).screens,
  );
  // `Object.assign` skips undefined, so a module without a `screens` export, such as
  // `unbuilt.tsx`, adds nothing.
  const all = Object.assign({}, screens, ...later);
  expect(pageNames.filter((name) => !all[name])).toEqual([]);
});
