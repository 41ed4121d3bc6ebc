/*
 * Rebuilds the generated assets one after another: icon font, pictures, loading indicator.
 */
import { makeFont } from './font.mjs';
import { makeLoader } from './loader.mjs';
import { makePictures } from './pictures.mjs';

await makeFont();
await makePictures();
await makeLoader();
