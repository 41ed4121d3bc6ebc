import { getRandomValues } from 'expo-crypto';

// The phones' JavaScript engine has no `crypto`, where the cipher libraries look for random values.
if (!globalThis.crypto) Object.assign(globalThis, { crypto: { getRandomValues } });

export { randomBytes } from '#/core/cipherLibraries';
