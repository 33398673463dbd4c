export { hexDigest, randomHex, randomUUID, timeBasedUUID } from './crypto';
