const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Settings and library code are compiled into the modules, so cached ones are valid only for these.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(settings.sort()))
  .update(readFileSync(`${__dirname}/package-lock.json`))
  .digest('hex');
// In the browser, a module runs on its first use instead of before the first page shows.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (files, options, ...rest) => {
  const { transform, ...others } = await getTransformOptions(files, options, ...rest);
  return { ...others, transform: { ...transform, inlineRequires: options.platform === 'web' } };
};
// One kind of quotes and more compression passes save a kilobyte on the first page.
config.transformer.minifierConfig.output.quote_style = 1;
config.transformer.minifierConfig.compress.passes = 3;
config.transformer.babelTransformerPath = require.resolve('./scripts/withoutUnused.cjs');
// Font files of the browser app.
config.resolver.assetExts.push('woff2');

/** Library modules that the browser app never runs. ESLint rejects most of what they export. */
const unusedInBrowser = new RegExp(
  `/node_modules/(@react-navigation|react-native-popup-menu)/.+/(${[
    ...['SlideInMenu', 'SwitchRouter'],
    ...['StaticNavigation', 'createStaticNavigation', 'createStandardNavigationFactories'],
    ...['getStateFromPath', 'getPathFromState', 'getPatternParts', 'validatePathConfig'],
    ...['Link', 'useLinkBuilder', 'useLinkProps', 'useLinkTo', 'useRoutePath', 'useStateForPath'],
    ...['DrawerRouter', 'TabRouter', 'ServerContainer', 'useFocusEffect', 'useScrollToTop'],
  ].join('|')})\\.js$`,
);
/** Checks styles, which only helps during development. */
const unusedInBuild = /\/react-native-web\/dist\/exports\/StyleSheet\/validate\.js$/;

/** The browser app uses its own small animation module, as that of react-native-web is large. */
const toolkitAnimations = /\/react-native-web\/dist\/exports\/Animated\/index\.js$/;
const ownAnimations = `${__dirname}/src/ui/animated.tsx`;

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  // The built file of `react-native-popup-menu` would add all of React Native to the browser app.
  // Its sources don't, but need `prop-types`, which the package doesn't install.
  const wanted = name === 'react-native-popup-menu' ? `${name}/src` : name;
  const found = context.resolveRequest(context, wanted, platform);
  const file = found.filePath ?? '';
  if (toolkitAnimations.test(file)) return { ...found, filePath: ownAnimations };
  const isUnused = unusedInBrowser.test(file) || (!context.dev && unusedInBuild.test(file));
  return isUnused ? { type: 'empty' } : found;
};

module.exports = config;
