// React Native's own `fetch` can send files in a form by their URIs; Expo's can't.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

/** Removes `declare` members from classes, as the preset rejects them for phones. */
const removeDeclaredMembers = () => ({
  visitor: {
    Class(path) {
      for (const member of path.get('body.body')) {
        if (member.node.declare) member.remove();
      }
    },
  },
});

/** Jest doesn't support `import()`, with which the app loads its later views. */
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
  // Includes only those parts of React Native in the browser app that it uses.
  if (isWeb) plugins.push('react-native-web');
  if (api.env('test')) plugins.push(importByRequire);
  return { presets: ['babel-preset-expo'], plugins };
};
