import { openStore } from '@/platform/system/key-value-store';

export const storage = openStore('default');

/** Holds the listings that were hidden on this device before hiding was kept on the server. */
export const searchStorage = openStore('search');
