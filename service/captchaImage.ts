import sharp from 'sharp';

/** The digits as strokes in a box of 20 by 30, so that no font is needed. */
const strokes = [
  'M10 2C2 2 2 28 10 28S18 2 10 2Z',
  'M5 8L11 2V28',
  'M4 9C4 0 17 0 17 9 17 15 4 22 4 28H17',
  'M4 5C8 0 17 3 16 9 15 14 9 14 9 14 20 14 19 28 10 28 6 28 4 26 4 24',
  'M14 28V2L3 20H18',
  'M16 2H6L5 14C10 10 17 13 17 20 17 29 6 30 4 25',
  'M15 2C4 6 3 20 5 24 8 31 17 28 17 20 17 12 6 12 4 20',
  'M3 2H17L8 28',
  'M10 14C2 14 3 2 10 2S18 14 10 14C1 14 1 28 10 28S19 14 10 14',
  'M16 10C16 17 4 18 4 9 4 0 16 0 16 10 16 20 14 26 7 28',
];

/** Draws a code as a JPEG picture, in Base64. */
export async function drawCaptcha(code: string): Promise<string> {
  const digits = Array.from(code, (digit, place) => {
    const tilt = ((place * 7) % 5) * 6 - 12;
    const position = `translate(${20 + place * 28} ${6 + (place % 3) * 4}) rotate(${tilt} 10 15)`;
    return `<path transform="${position}" d="${strokes[Number(digit)]}"/>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="50">
    <rect width="200" height="50" fill="#eef0f5"/>
    <g fill="none" stroke="#182340" stroke-width="2.5">
      ${digits.join('')}
      <path stroke-width="1" d="M0 34C60 4 130 50 200 14M0 14C70 44 120 0 200 38"/>
    </g>
  </svg>`;
  return (await sharp(Buffer.from(svg)).jpeg().toBuffer()).toString('base64');
}
