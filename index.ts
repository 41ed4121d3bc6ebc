import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { App } from '#/app/App';
import { notificationListener } from '#/login/notificationService';
import { addFonts } from '#/ui/fonts';

// Called, since the bundler leaves out a module of which nothing is used.
addFonts();
registerRootComponent(() => createElement(App, { onStart: notificationListener }));
