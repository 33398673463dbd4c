import { cryptoSource } from './crypto-source';
import type { DigestAlgorithm } from './types';

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

/** Secure random bytes as lower-case hexadecimal digits, two for each byte. */
export function randomHex(byteCount: number): string {
  return toHex(cryptoSource.getRandomBytes(byteCount));
}

function toUUID(hex: string, version: 1 | 4): string {
  const variant = (8 + (parseInt(hex.charAt(16), 16) % 4)).toString(16);
  return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-${version}${hex.slice(13, 16)}-${variant}${hex.slice(17, 20)}-${hex.slice(20)}`;
}

/** A version 4 UUID. The browser's own function is missing on pages served over plain HTTP. */
export function randomUUID(): string {
  return toUUID(randomHex(16), 4);
}

const GREGORIAN_EPOCH_MS = Date.UTC(1582, 9, 15);

/** A version 1 UUID. Its node is random, and marked as such by the multicast bit. */
export function timeBasedUUID(): string {
  const ticks = (BigInt(Date.now() - GREGORIAN_EPOCH_MS) * BigInt(10_000)).toString(16).padStart(16, '0');
  return toUUID(
    `${ticks.slice(8)}${ticks.slice(4, 8)}${ticks.slice(0, 4)}${randomHex(2)}01${randomHex(5)}`,
    1,
  );
}

/** The digest of a text's UTF-8 bytes as lower-case hexadecimal digits. */
export async function hexDigest(algorithm: DigestAlgorithm, text: string): Promise<string> {
  return toHex(new Uint8Array(await cryptoSource.digest(algorithm, new TextEncoder().encode(text))));
}
