import { openStore } from '@/platform/system/key-value-store';

/** What the stand-in phone itself remembers. */
export const phoneStore = openStore<'notification-permission' | 'push-token'>('phone');
