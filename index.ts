import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { App } from '#/core/App';
import { notificationListener } from '#/login/notificationService';
import '#/ui/fonts';

registerRootComponent(() => createElement(App, { onStart: notificationListener }));
