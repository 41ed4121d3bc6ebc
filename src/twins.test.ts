import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ModuleKind, transpileModule } from 'typescript';

const platform = /\.(web|ios|android|native)(?=\.tsx?$)/;

/** Returns the names that a file exports at run time. Types only come from the common file. */
function namesIn(file: string): string[] {
  const { outputText } = transpileModule(readFileSync(file, 'utf8'), {
    fileName: file,
    compilerOptions: { module: ModuleKind.CommonJS },
  });
  const names = Array.from(outputText.matchAll(/\bexports(?:\.|, ")(\w+)/g), (match) => match[1]);
  return [...new Set(names.map(String))].sort();
}

const twins = readdirSync(__dirname, { recursive: true })
  .map(String)
  .filter((file) => platform.test(file));

// The compiler only reads the common file.
test.each(twins)('%s exports the same names as its common file', (twin) => {
  const stem = join(__dirname, twin.replace(platform, '').replace(/x$/, ''));
  const common = [stem, `${stem}x`].find(existsSync);
  expect(common).toBeDefined();
  expect(namesIn(join(__dirname, twin))).toEqual(namesIn(String(common)));
});
