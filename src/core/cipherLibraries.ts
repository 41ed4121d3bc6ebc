// All that the app uses of its cipher libraries. Import it from here, which keeps the rest of them
// out of the bundles: see `scripts/withoutUnused.cjs`.
export { cbc } from '@noble/ciphers/aes.js';
export { pbkdf2 } from '@noble/hashes/pbkdf2.js';
export { sha256 } from '@noble/hashes/sha2.js';
export { bytesToHex, hexToBytes, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js';
export { mgf1, OAEP, type PublicKey } from 'micro-rsa-dsa-dh/rsa.js';
