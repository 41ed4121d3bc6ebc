/** Secure random bytes, at once. */
export { randomBytes } from '#/core/cipherLibraries';
