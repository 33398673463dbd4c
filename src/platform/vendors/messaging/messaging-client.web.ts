import { API_ORIGIN, IS_DEMO } from '@/config';
import { onDemoDelivery, takeLaunchDelivery } from '@/platform/vendors/demo-phone';
import { reportToDemo } from '@/platform/vendors/demo-services';

import type { MessagingClient, PushPayload, UrlHandler } from './types';

let handleUrl: UrlHandler | undefined;
let lastPush: PushPayload | null = null;

function open(push: { url: string }) {
  lastPush = push;
  handleUrl?.(push.url);
}

/** Its pushes come from the /demo page. */
export const messagingClient: MessagingClient = {
  async initialize({ urlHandler }) {
    if (!IS_DEMO) return;
    if (!handleUrl) onDemoDelivery('messaging', open);
    handleUrl = urlHandler;

    const launchingPush = takeLaunchDelivery('messaging');
    if (launchingPush) open(launchingPush);
  },
  isInitialized: () => handleUrl !== undefined,
  setEmail: (email) => reportToDemo('messaging', 'setEmail', { email }),
  getLastPushPayload: async () => lastPush,
  async followTrackingLink(url) {
    // A page cannot see where another origin redirects to, so the demo server plays the tracking host.
    const response = await fetch(`${API_ORIGIN}/demo/services/links${new URL(url).pathname}`);
    return { url: response.redirected ? response.url : url, status: response.status };
  },
};
