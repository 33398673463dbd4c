export type DigestAlgorithm = 'SHA-1' | 'SHA-256';

export type CryptoSource = {
  getRandomBytes: (count: number) => Uint8Array;
  digest: (algorithm: DigestAlgorithm, data: Uint8Array<ArrayBuffer>) => Promise<ArrayBuffer>;
};
