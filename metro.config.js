const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Settings and parts of libraries are written into the modules, so kept modules are good for these only.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(settings.sort()))
  .update(readFileSync(`${__dirname}/package-lock.json`))
  .digest('hex');
config.transformer.babelTransformerPath = require.resolve('./scripts/withoutUnused.cjs');
// The browser's font files.
config.resolver.assetExts.push('woff2');

/** Parts of libraries that the browser app never runs. */
const unusedInBrowser = new RegExp(
  `/(${[
    ...['AnimatedFlatList', 'AnimatedSectionList', 'AnimatedMock', 'AnimatedTracking'],
    ...['SpringAnimation', 'SpringConfig', 'DecayAnimation', 'AnimatedAddition'],
    ...['AnimatedSubtraction', 'AnimatedMultiplication', 'AnimatedDivision', 'AnimatedModulo'],
    ...['AnimatedDiffClamp', 'SlideInMenu', 'SwitchRouter'],
    ...['StaticNavigation', 'createStaticNavigation', 'createStandardNavigationFactories'],
    ...['getStateFromPath', 'Link', 'useLinkProps', 'ServerContainer', 'useScrollToTop'],
  ].join('|')})\\.js$`,
);

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  // The built file of the menu kit brings all of React Native into the browser. Its sources do not,
  // but need `prop-types`, which the kit does not install.
  const wanted = name === 'react-native-popup-menu' ? `${name}/src` : name;
  const found = context.resolveRequest(context, wanted, platform);
  return unusedInBrowser.test(found.filePath ?? '') ? { type: 'empty' } : found;
};

module.exports = config;
