/** Cryptographically secure, and synchronous. */
export { randomBytes } from '#/core/cipherLibraries';
