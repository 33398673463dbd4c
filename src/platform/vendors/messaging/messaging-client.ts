import type * as Library from '@iterable/react-native-sdk';

import { ITERABLE_API_KEY } from '@/config';
import { isRecord, tryParseJSON } from '@/utils/json';

import type { MessagingClient, PushPayload } from './types';

let iterable: typeof Library.Iterable | undefined;

export const messagingClient: MessagingClient = {
  async initialize(config) {
    if (!ITERABLE_API_KEY) return;

    const {
      Iterable,
      IterableConfig,
      IterableLogLevel,
    }: typeof Library = require('@iterable/react-native-sdk');
    iterable = Iterable;
    // By default its script and its native side both log what passes through: e-mail addresses, our key, pushes.
    const quiet = { logReactNativeSdkCalls: false, logLevel: IterableLogLevel.error };
    const settings = Object.assign(new IterableConfig(), config, quiet);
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
