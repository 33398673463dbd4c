import { cryptoSource } from './crypto-source';
import type { DigestAlgorithm } from './types';

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

/** Secure random bytes as lower-case hexadecimal digits, two for each byte. */
export function randomHex(byteCount: number): string {
  return toHex(cryptoSource.getRandomBytes(byteCount));
}

/** A version 4 UUID. The browser's own function is missing on pages served over plain HTTP. */
export function randomUUID(): string {
  const hex = randomHex(16);
  const variant = (8 + (parseInt(hex.charAt(16), 16) % 4)).toString(16);
  return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-4${hex.slice(13, 16)}-${variant}${hex.slice(17, 20)}-${hex.slice(20)}`;
}

/** The digest of a text's UTF-8 bytes as lower-case hexadecimal digits. */
export async function hexDigest(algorithm: DigestAlgorithm, text: string): Promise<string> {
  return toHex(new Uint8Array(await cryptoSource.digest(algorithm, new TextEncoder().encode(text))));
}
