import type { CryptoSource } from './types';

export const cryptoSource: CryptoSource = {
  getRandomBytes: (count) => crypto.getRandomValues(new Uint8Array(count)),
  digest: (algorithm, data) => crypto.subtle.digest(algorithm, data),
};
