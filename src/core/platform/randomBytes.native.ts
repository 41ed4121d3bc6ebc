import { getRandomValues } from 'expo-crypto';

// The phone's engine has no source of its own, and the cipher libraries look for one here.
if (!globalThis.crypto) Object.assign(globalThis, { crypto: { getRandomValues } });

export { randomBytes } from '#/core/cipherLibraries';
