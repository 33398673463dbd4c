export { hexDigest, randomHex, randomUUID } from './crypto';
