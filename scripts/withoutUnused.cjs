/* eslint-disable @typescript-eslint/no-require-imports -- The bundler loads no other kind of module. */
const { dirname, resolve } = require('node:path');
const transformer = require('@expo/metro-config/babel-transformer');
const { buildSync } = require('esbuild');

/** The module that only names what the app uses of some libraries. */
const selection = 'src/core/cipherLibraries.ts';

/** Metro would include these libraries whole; this bundles only what the selection names. */
function withoutUnused(src, file) {
  const stdin = { contents: src, resolveDir: dirname(file), loader: 'ts' };
  const options = { bundle: true, format: 'esm', target: 'es2020', write: false };
  return buildSync({ stdin, ...options }).outputFiles[0].text;
}

module.exports = {
  ...transformer,
  transform(module) {
    const { projectRoot } = module.options;
    const file = resolve(projectRoot, module.filename);
    if (file !== resolve(projectRoot, selection)) return transformer.transform(module);
    return transformer.transform({ ...module, src: withoutUnused(module.src, file) });
  },
};
