import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

const { resolve } = createRequire(import.meta.url);

export const repository = dirname(dirname(fileURLToPath(import.meta.url)));

/** The path of an icon's SVG file; `icon` is a name such as "outline/calendar". */
export const iconFile = (icon) => resolve(`@tabler/icons/${icon}.svg`);

/** The path of a country's flag, in the ratio 4:3; `country` is a code such as "de". */
export const flagFile = (country) => resolve(`flag-icons/flags/4x3/${country}.svg`);
