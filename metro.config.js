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
// In the browser a module runs when it is first used, and not before the first page shows.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (files, options, ...rest) => {
  const { transform, ...others } = await getTransformOptions(files, options, ...rest);
  return { ...others, transform: { ...transform, inlineRequires: options.platform === 'web' } };
};
// One kind of quotes, and what a second look finds, save a kilobyte of the first page.
config.transformer.minifierConfig.output.quote_style = 1;
config.transformer.minifierConfig.compress.passes = 3;
config.transformer.babelTransformerPath = require.resolve('./scripts/withoutUnused.cjs');
// The browser's font files.
config.resolver.assetExts.push('woff2');

/** Parts of libraries that the browser app never runs. */
const unusedInBrowser = new RegExp(
  `/(${[
    ...['SlideInMenu', 'SwitchRouter'],
    ...['StaticNavigation', 'createStaticNavigation', 'createStandardNavigationFactories'],
    ...['getStateFromPath', 'getPathFromState', 'getPatternParts', 'validatePathConfig'],
    ...['Link', 'useLinkBuilder', 'useLinkProps', 'useLinkTo', 'useRoutePath', 'useStateForPath'],
    ...['DrawerRouter', 'TabRouter', 'ServerContainer', 'useFocusEffect', 'useScrollToTop'],
  ].join('|')})\\.js$`,
);
/** It checks styles while somebody develops. */
const unusedInBuild = /\/react-native-web\/dist\/exports\/StyleSheet\/validate\.js$/;

/** The browser moves things by a small module of the app's own, as the toolkit's is heavy. */
const toolkitAnimations = /\/react-native-web\/dist\/exports\/Animated\/index\.js$/;
const ownAnimations = `${__dirname}/src/ui/animated.tsx`;

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  // The built file of the menu kit brings all of React Native into the browser. Its sources do not,
  // but need `prop-types`, which the kit does not install.
  const wanted = name === 'react-native-popup-menu' ? `${name}/src` : name;
  const found = context.resolveRequest(context, wanted, platform);
  const file = found.filePath ?? '';
  if (toolkitAnimations.test(file)) return { ...found, filePath: ownAnimations };
  const isUnused = unusedInBrowser.test(file) || (!context.dev && unusedInBuild.test(file));
  return isUnused ? { type: 'empty' } : found;
};

module.exports = config;
