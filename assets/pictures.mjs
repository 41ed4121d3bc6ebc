import { readFileSync, readdirSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';
import { flagFile, iconFile, repository } from './sources.mjs';

const images = `${repository}/src/assets/images`;
const drawings = `${repository}/assets/pictures`;

/** The browser app uses one file for all screens, so each has enough pixels for the sharpest. */
const density = 3;

const darkBlue = '#182340';
const orange = '#e77817';
const grey = '#4a4a4a';
const lightGrey = '#9b9b9b';
const green = '#417505';

/** The part of the drawing that centres an icon in a wider picture. */
const wide = '-1.5 1.5 27 21';

/** Pictures made from single icons: icon, size in points, colour, and the part of the drawing. */
const icons = {
  OpenNRIAccount: ['outline/building-bank', [25, 25], grey],
  OpenNRIAccountOrange: ['outline/building-bank', [25, 25], orange],
  appleStore: ['outline/device-mobile-down', [25, 25], 'white'],
  'arrow-up': ['outline/chevron-up', [15, 9], grey, '4.5 7.5 15 9'],
  arrowDown: ['outline/chevron-down', [15, 9], grey, '4.5 7.5 15 9'],
  arrowUp: ['outline/chevron-up', [15, 9], orange, '4.5 7.5 15 9'],
  arrows: ['outline/arrows-exchange', [30, 30], darkBlue],
  back: ['outline/arrow-left', [20, 20], darkBlue],
  backWhite: ['outline/arrow-left', [20, 20], 'white'],
  bankingStep1: ['outline/building-bank', [40, 40], darkBlue],
  bankingStep2: ['outline/hand-click', [40, 40], darkBlue, '1 1.5 22 22'],
  bankingStep3: ['outline/send', [40, 40], orange],
  bankTransfer: ['outline/building-bank', [45, 35], darkBlue, wide],
  briefcase: ['filled/briefcase', [20, 20], darkBlue],
  close: ['outline/x', [14, 14], grey, '5 5 14 14'],
  edit: ['outline/pencil', [15, 15], orange],
  facebook: ['outline/thumb-up', [25, 25], 'white'],
  fixedRate: ['outline/lock', [25, 25], orange],
  floatingRate: ['outline/wave-sine', [25, 25], orange],
  gift: ['outline/gift', [30, 30], orange],
  googlePlay: ['filled/player-play', [25, 25], 'white'],
  ideal: ['outline/device-mobile-check', [45, 35], darkBlue, wide],
  info: ['outline/info-circle', [20, 20], darkBlue],
  laptop: ['outline/device-laptop', [30, 30], darkBlue],
  light: ['filled/bolt', [20, 20], orange],
  menu: ['outline/menu-2', [30, 30], darkBlue],
  newsChecklist: ['outline/checklist', [120, 120], darkBlue],
  newsQuestions: ['outline/help-circle', [120, 120], orange],
  newsTime: ['outline/calendar-time', [120, 120], darkBlue],
  pin: ['outline/map-pin', [30, 30], darkBlue],
  postOffice: ['outline/mailbox', [40, 40], darkBlue],
  recipientInfo: ['outline/user', [22, 22], darkBlue],
  sofort: ['outline/cash-banknote-bolt', [45, 35], darkBlue, wide],
  trustly: ['outline/shield-check', [45, 35], darkBlue, wide],
  videoCall: ['outline/video', [40, 40], darkBlue],
};

/** The stages of a transfer. Each has a picture for before and after it's reached. */
const transferSteps = [
  'outline/send',
  'outline/building-bank',
  'outline/arrows-exchange',
  'outline/building-community',
  'outline/user-check',
];

transferSteps.forEach((icon, index) => {
  const name = `track-transfer-${index + 1}`;
  icons[name] = [icon, [50, 50], lightGrey];
  icons[`${name}-active`] = [icon, [50, 50], green];
});

const flags = {
  austria: 'at',
  Belgium: 'be',
  Cyprus: 'cy',
  Denmark: 'dk',
  Estonia: 'ee',
  Finland: 'fi',
  France: 'fr',
  Germany: 'de',
  Greece: 'gr',
  Ireland: 'ie',
  Italy: 'it',
  Luxembourg: 'lu',
  Malta: 'mt',
  Netherlands: 'nl',
  Norway: 'no',
  Portugal: 'pt',
  Slovakia: 'sk',
  Slovenia: 'si',
  Spain: 'es',
  Sweden: 'se',
  india: 'in',
  euroFlag: 'eu',
};

/** Colours of the membership tiers' medals: rim, face, star and ribbon. */
const medals = {
  Blue: ['#1d4690', '#4f7fce', 'white', orange],
  Silver: ['#8793a8', '#bcc6d6', 'white', '#1d4690'],
  Gold: ['#cf8d12', '#f3bd3e', 'white', '#1d4690'],
  Platinium: ['#4c6d7c', '#9cbfcc', 'white', orange],
  Titanium: [darkBlue, '#56627f', '#f3bd3e', orange],
  Inactive: ['#d3d7de', '#e6e9ee', 'white', '#dfe3e9'],
};

const svg = (width, height, content) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`,
  );

const draw = (drawing, scale = density) => sharp(drawing, { density: 72 * scale });

/** Drawings with gradients, which are half as large in WebP. */
const shaded = new Set(['globe']);

const save = (picture, name) =>
  shaded.has(name)
    ? picture.webp({ quality: 70, effort: 6 }).toFile(`${images}/${name}.webp`)
    : picture
        .png({ palette: true, effort: 10, compressionLevel: 9 })
        .toFile(`${images}/${name}.png`);

function drawIcon([icon, [width, height], colour, part = '1.5 1.5 21 21']) {
  const source = readFileSync(iconFile(icon), 'utf8')
    .replace(/ width="24"/, ` width="${width}"`)
    .replace(/ height="24"/, ` height="${height}"`)
    .replace(/viewBox="[^"]+"/, `viewBox="${part}"`)
    .replace(/stroke-width="2"/, 'stroke-width="1.8"')
    .replaceAll('currentColor', colour);
  return draw(Buffer.from(source));
}

/** Draws a flag of 30 by 20 points. Its thin border sets white stripes off from a white page. */
async function drawFlag(country) {
  const [width, height] = [30 * density, 20 * density];
  const shape = (style) =>
    svg(width, height, `<rect width="${width}" height="${height}" rx="6" ${style}/>`);
  const flag = await sharp(flagFile(country)).resize(width, height, { fit: 'fill' }).toBuffer();
  return sharp(flag).composite([
    { input: shape('fill="none" stroke="black" stroke-opacity="0.2" stroke-width="3"') },
    { input: shape(''), blend: 'dest-in' },
  ]);
}

function drawMedal([rim, face, star, ribbon]) {
  const colours = { rim, face, star, ribbon };
  const medal = readFileSync(`${repository}/assets/medal.svg`, 'utf8');
  return draw(
    Buffer.from(medal.replace(/"(rim|face|star|ribbon)"/g, (_, part) => `"${colours[part]}"`)),
  );
}

/** Draws the bank's emblem in the middle of a square, for app icons, splash screen and favicon. */
async function drawEmblem({ size, height, ring = 'white', tail = orange, ground }) {
  const emblem = readFileSync(`${drawings}/quorlan.svg`, 'utf8')
    .replaceAll(darkBlue, ring)
    .replaceAll(orange, tail);
  const input = await draw(Buffer.from(emblem), height / 30).toBuffer();
  const background = ground ?? { r: 0, g: 0, b: 0, alpha: 0 };
  return sharp({ create: { width: size, height: size, channels: 4, background } }).composite([
    { input },
  ]);
}

const emblems = {
  icon: { size: 1024, height: 600, ground: darkBlue },
  adaptiveIcon: { size: 1024, height: 440 },
  favicon: { size: 96, height: 90, ring: darkBlue },
  splash: { size: 1024, height: 440, ring: darkBlue },
  notificationIcon: { size: 96, height: 84, tail: 'white' },
};

/** The service's logo, at the left of the space that documents have for it. */
const drawDocumentLogo = () =>
  draw(`${drawings}/europeLogo.svg`).resize(256 * density, 54 * density, {
    fit: 'contain',
    position: 'left',
    background: 'white',
  });

/** Printed documents leave the app, so they embed their pictures as data URLs. */
async function makeDocumentPictures() {
  const pictures = {
    logo: drawDocumentLogo(),
    login: drawIcon(['outline/login-2', [31, 42], lightGrey]),
    transfer: drawIcon(['outline/send', [41, 45], lightGrey]),
  };
  const texts = {};
  for (const [name, picture] of Object.entries(pictures)) {
    const content = await picture.png({ colours: 16, dither: 0, effort: 10 }).toBuffer();
    texts[name] = `data:image/png;base64,${content.toString('base64')}`;
  }
  const file = `${repository}/src/receipts/documents/pictures.json`;
  writeFileSync(file, `${JSON.stringify(texts, null, 2)}\n`);
}

/** Writes all pictures of the app and of its printed documents. */
export async function makePictures() {
  for (const [name, icon] of Object.entries(icons)) await save(drawIcon(icon), name);
  for (const [name, country] of Object.entries(flags)) {
    await save(await drawFlag(country), `flags/${name}`);
  }
  for (const [name, emblem] of Object.entries(emblems)) await save(await drawEmblem(emblem), name);
  for (const [name, medal] of Object.entries(medals)) await save(drawMedal(medal), name);
  for (const file of readdirSync(drawings)) {
    await save(draw(`${drawings}/${file}`), file.replace('.svg', ''));
  }
  await makeDocumentPictures();
}
