import { readFileSync } from 'node:fs';
import sharp from 'sharp';
import { iconFile, repository } from './sources.mjs';

// Twice the displayed size: GIF pixels can't be half transparent, so edges look smooth only when
// the picture is scaled down.
const size = 100;
const frames = 16;
const milliseconds = 60;

const [euro] = readFileSync(iconFile('outline/currency-euro'), 'utf8').match(
  /<path d[^]+(?=<\/svg>)/,
);

const frame = (index) =>
  Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 50 50"
      fill="none" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="25" cy="25" r="21.5" fill="white" stroke="#e4e6e8" stroke-width="4"/>
    <path d="M25 3.5a21.5 21.5 0 0 1 21.5 21.5" stroke="#e77817" stroke-width="4"
      transform="rotate(${(360 * index) / frames} 25 25)"/>
    <g transform="translate(12.5 13)" stroke="#182340" stroke-width="2.2">${euro}</g>
  </svg>`);

/** Writes the animated loading indicator. */
export async function makeLoader() {
  const pictures = Array.from({ length: frames }, (_, index) => frame(index));
  await sharp(pictures, { join: { animated: true } })
    .gif({ loop: 0, delay: Array(frames).fill(milliseconds), colours: 8, dither: 0, effort: 10 })
    .toFile(`${repository}/src/assets/images/euroLoader.gif`);
}
