import { encode } from 'jpeg-js';

const width = 200;
const height = 50;
const paper = [0xee, 0xf0, 0xf5];
const ink = [0x18, 0x23, 0x40];

type Point = [x: number, y: number];

/** Each digit as a line from point to point in a box of 20 by 30, so that no font is needed. */
const digits = [
  '10 2 5 5 3 15 5 25 10 28 15 25 17 15 15 5 10 2',
  '5 8 11 2 11 28',
  '4 9 6 4 10 2 15 4 16 9 14 15 4 28 17 28',
  '4 4 10 2 15 4 16 9 14 13 9 14 15 16 17 21 15 26 10 28 4 26',
  '14 28 14 2 3 20 18 20',
  '16 2 6 2 5 13 10 12 15 14 17 20 15 26 10 28 4 26',
  '15 2 8 7 4 16 4 23 7 27 12 28 16 25 17 20 14 16 9 15 5 18',
  '3 2 17 2 8 28',
  '10 14 5 12 4 8 6 3 10 2 14 3 16 8 15 12 10 14 5 17 3 22 5 26 10 28 15 26 17 22 15 17 10 14',
  '16 12 12 15 7 14 4 10 5 5 9 2 14 3 16 7 16 14 13 23 8 28',
].map(readPoints);
const noise = [readPoints('0 36 45 16 110 40 200 12'), readPoints('0 12 70 38 130 12 200 36')];

function readPoints(line: string): Point[] {
  const numbers = line.split(' ').map(Number);
  return numbers.flatMap((x, i): Point[] => (i % 2 ? [] : [[x, numbers[i + 1] ?? 0]]));
}

/** Draws a code as a JPEG image, in Base64. */
export function drawCaptcha(code: string): string {
  const strokes = noise.map((line) => ({ line, radius: 0.5 }));
  for (const [place, digit] of Array.from(code).entries()) {
    const tilt = ((((place * 7) % 5) - 2) * Math.PI) / 30;
    const [sin, cos] = [Math.sin(tilt), Math.cos(tilt)];
    const [left, top] = [20 + place * 28, 6 + (place % 3) * 4];
    const line = (digits[Number(digit)] ?? []).map(([x, y]): Point => [
      left + 10 + (x - 10) * cos - (y - 15) * sin,
      top + 15 + (x - 10) * sin + (y - 15) * cos,
    ]);
    strokes.push({ line, radius: 1.4 });
  }

  const data = Buffer.alloc(width * height * 4);
  for (let pixel = 0; pixel < width * height; pixel++) {
    const at: Point = [pixel % width, Math.floor(pixel / width)];
    const covers = strokes.map(({ line, radius }) => radius + 0.5 - distance(at, line));
    const cover = Math.min(Math.max(...covers, 0), 1);
    data.set([...paper.map((tone, i) => tone + ((ink[i] ?? 0) - tone) * cover), 255], pixel * 4);
  }
  return encode({ data, width, height }, 85).data.toString('base64');
}

/** The distance from a point to the nearest one on a line. */
function distance([x, y]: Point, line: Point[]): number {
  const parts = line.slice(1).map(([endX, endY], i) => {
    const [startX, startY] = line[i] ?? [endX, endY];
    const [runX, runY] = [endX - startX, endY - startY];
    const along = ((x - startX) * runX + (y - startY) * runY) / (runX ** 2 + runY ** 2 || 1);
    const share = Math.min(Math.max(along, 0), 1);
    return Math.hypot(x - startX - share * runX, y - startY - share * runY);
  });
  return Math.min(...parts);
}
