import '#/app/olderBrowsers';
import { createElement } from 'react';
import { App } from '#/app/App';
import { fetchAhead } from '#/core/sharedScript';
import { notificationListener } from '#/login/notificationService';
import { addFonts } from '#/ui/fonts';

// Importing this from `expo` itself would add modules for phones to the browser's first page.
const { default: registerRootComponent } =
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  require('expo/src/launch/registerRootComponent') as typeof import('expo/build/launch/registerRootComponent');

addFonts();

function onStart() {
  notificationListener();
  fetchAhead();
}

registerRootComponent(() => createElement(App, { onStart }));
