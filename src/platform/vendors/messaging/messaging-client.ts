import type * as Library from '@iterable/react-native-sdk';

import { ITERABLE_API_KEY } from '@/config';
import { isRecord, tryParseJSON } from '@/utils/json';

import type { MessagingClient, PushPayload } from './types';

let iterable: typeof Library.Iterable | undefined;

export const messagingClient: MessagingClient = {
  async initialize(config) {
    if (!ITERABLE_API_KEY) return;

    const { Iterable, IterableConfig }: typeof Library = require('@iterable/react-native-sdk');
    iterable = Iterable;
    // Left on, the library prints each of its calls, e-mail addresses included.
    const settings = Object.assign(new IterableConfig(), config, { logReactNativeSdkCalls: false });
    await Iterable.initialize(ITERABLE_API_KEY, settings);
  },
  isInitialized: () => iterable !== undefined,
  setEmail: (email) => iterable?.setEmail(email),
  async getLastPushPayload() {
    const payload = await iterable?.getLastPushPayload();
    if (!isRecord(payload)) return null;
    // Android hands over the push's data as it came, where a nested record is JSON text.
    const itbl = typeof payload.itbl === 'string' ? tryParseJSON(payload.itbl) : payload.itbl;
    return { ...payload, itbl: itbl ?? undefined } as PushPayload;
  },
  followTrackingLink: (url) => fetch(url),
};
