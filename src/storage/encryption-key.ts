import { randomHex } from '@/platform/system/crypto';
import { secureStore } from '@/platform/system/secure-store';

const KEY_BYTES = 32;

/** The key under this name in the system's secure store, made at its first use on an installation. */
export async function getOrCreateEncryptionKey(name: string): Promise<string> {
  const stored = await secureStore.getItem(name);
  if (stored) return stored;

  const key = randomHex(KEY_BYTES);
  await secureStore.setItem(name, key);
  return key;
}
