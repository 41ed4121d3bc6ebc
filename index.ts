import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { App } from '#/app/App';
import { notificationListener } from '#/login/notificationService';
import { addFonts } from '#/ui/fonts';

addFonts();
registerRootComponent(() => createElement(App, { onStart: notificationListener }));
