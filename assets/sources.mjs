import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

const { resolve } = createRequire(import.meta.url);

export const repository = dirname(dirname(fileURLToPath(import.meta.url)));

/** The drawing of an icon, such as "outline/calendar". */
export const iconFile = (icon) => resolve(`@tabler/icons/${icon}.svg`);

/** The drawing of a country's flag, three by four. */
export const flagFile = (country) => resolve(`flag-icons/flags/4x3/${country}.svg`);
