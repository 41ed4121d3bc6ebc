import CanvasKitInit from 'canvaskit-wasm';
import { readFileSync, writeFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import { fixedGlyphs, glyphs } from './glyphs.mjs';
import { iconFile, repository } from './sources.mjs';

const em = 1024;
const descent = 64;
/** The part of an icon's 24 by 24 grid that fills the glyph, without the icon's margin. */
const grid = { from: 1.5, size: 21 };
const strokeWidth = 1.8;
const firstCode = 0xe900;

/** Converts an icon, drawn with strokes, into a single outline, as a font can't hold strokes. */
function outline(kit, icon) {
  const svg = readFileSync(iconFile(icon), 'utf8');
  const stroke = { width: strokeWidth, cap: kit.StrokeCap.Round, join: kit.StrokeJoin.Round };
  const shape = new kit.PathBuilder();
  for (const [element, d] of svg.matchAll(/<path[^>]*? d="([^"]+)"[^>]*>/g)) {
    if (element.includes('stroke="none"')) continue;
    const path = kit.Path.MakeFromSVGString(d);
    shape.addPath(icon.startsWith('outline') ? path.makeStroked(stroke) : path);
  }
  const scale = em / grid.size;
  const left = -grid.from * scale;
  const top = em - descent + grid.from * scale;
  return shape.transform([scale, 0, left, 0, -scale, top, 0, 0, 1]).detachAndDelete().toSVGString();
}

/** Writes the icon font and its table of glyphs. */
export async function makeFont() {
  const kit = await CanvasKitInit();
  const all = [
    ...Object.entries(glyphs).map(([name, icon], index) => [name, firstCode + index, icon]),
    ...Object.entries(fixedGlyphs).map(([name, [code, icon]]) => [name, code, icon]),
  ];
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="IcoMoon" horiz-adv-x="${em}">
    <font-face font-family="IcoMoon" units-per-em="${em}" ascent="${em - descent}" descent="-${descent}"/>
    <missing-glyph/>
    ${all.map(([name, code, icon]) => `<glyph glyph-name="${name}" unicode="&#${code};" d="${outline(kit, icon)}"/>`).join('\n')}
  </font></defs></svg>`;
  // With a fixed timestamp, unchanged sources produce an unchanged file.
  const ttf = svg2ttf(font, { ts: 0, description: 'Icons of the app', url: '' });
  writeFileSync(`${repository}/src/assets/fonts/icomoon.ttf`, ttf.buffer);
  const map = Object.fromEntries(all.map(([name, code]) => [name, code]));
  writeFileSync(`${repository}/src/ui/glyphMap.json`, `${JSON.stringify(map, null, 2)}\n`);
}
