import { registerRootComponent } from 'expo';
import { App } from '#/core/App';
import '#/ui/fonts';

registerRootComponent(App);
