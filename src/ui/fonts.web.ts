import latinExtended from '@fontsource-variable/mulish/files/mulish-latin-ext-wght-normal.woff2';
import latin from '@fontsource-variable/mulish/files/mulish-latin-wght-normal.woff2';
import icons from '#/assets/fonts/icomoon.ttf';

function addFont(family: string, source: string, descriptors: FontFaceDescriptors) {
  document.fonts.add(new FontFace(family, source, descriptors));
}

/** The bundler turns font imports into URLs. */
const url = (file: string | number) => `url("${file}")`;

/**
 * Most pages need only the second file. The first has the rupee sign and the letters of other
 * European names.
 */
const files = [
  {
    source: url(latinExtended),
    unicodeRange: 'U+0100-02FF, U+1E00-1EFF, U+20A0-20AB, U+20AD-20C0',
  },
  {
    source: url(latin),
    unicodeRange: 'U+0000-00FF, U+0131, U+0152-0153, U+2000-206F, U+20AC, U+2122',
  },
];

/** Registers the fonts with the browser, which downloads only those that a page needs. */
export function addFonts() {
  for (const [weight, suffix] of [
    ['200 599', ''],
    ['600 1000', ' Bold'],
  ] as const) {
    // Shows text at once, with the same line height, until the real font has loaded: of two faces
    // in one family, browsers prefer the later one.
    const installed = ['Arial', 'Roboto', 'Liberation Sans'].map(
      (name) => `local("${name}${suffix}")`,
    );
    addFont('Mulish', installed.join(), {
      weight,
      ascentOverride: '100.5%',
      descentOverride: '25%',
      lineGapOverride: '0%',
    });
    for (const { source, unicodeRange } of files) {
      addFont('Mulish', source, { weight, unicodeRange, display: 'swap' });
    }
  }

  addFont('IcoMoon', url(icons), { display: 'block' });
}
