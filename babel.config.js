// React Native's own `fetch` can send the files of a form by their addresses; Expo's cannot.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

/** Takes out `declare` members of classes, which the preset refuses for phones. */
const removeDeclaredMembers = () => ({
  visitor: {
    Class(path) {
      for (const member of path.get('body.body')) {
        if (member.node.declare) member.remove();
      }
    },
  },
});

/** Jest gives modules no `import()`, by which the app fetches its later views. */
const importByRequire = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(FILE))');
  return {
    visitor: {
      CallExpression(path) {
        const [FILE] = path.node.arguments;
        if (path.get('callee').isImport()) path.replaceWith(load({ FILE }));
      },
    },
  };
};

module.exports = function (api) {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const plugins = [removeDeclaredMembers];
  // The browser then loads only the parts of React Native that are used.
  if (isWeb) plugins.push('react-native-web');
  if (api.env('test')) plugins.push(importByRequire);
  return { presets: ['babel-preset-expo'], plugins };
};
