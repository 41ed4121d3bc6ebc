/** Secure random bytes, at once. */
export { randomBytes } from '@noble/hashes/utils.js';
