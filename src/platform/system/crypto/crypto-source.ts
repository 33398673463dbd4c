import { CryptoDigestAlgorithm, digest, getRandomValues } from 'expo-crypto';

import type { CryptoSource } from './types';

const ALGORITHMS = { 'SHA-1': CryptoDigestAlgorithm.SHA1, 'SHA-256': CryptoDigestAlgorithm.SHA256 };

export const cryptoSource: CryptoSource = {
  getRandomBytes: (count) => getRandomValues(new Uint8Array(count)),
  digest: (algorithm, data) => digest(ALGORITHMS[algorithm], data),
};
