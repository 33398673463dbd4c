import { trackEvent } from '@/services/analytics';
import { getLastPushPayload } from '@/services/messaging';
import { delay } from '@/utils/async';
import { logger } from '@/utils/logger';

import { getDeepLinkTrackingUrlFields, type LinkOrigin } from './link-events';

export type OpenEvent = {
  activity: string;
  section: string;
  /** Only an "iterable" link is compared with the last marketing push. */
  type: 'organic' | 'iterable';
  /** Without it, the event says neither which kind of link this is nor where it came from. */
  source: (LinkOrigin & { screenName: string }) | null;
};

type OpenedLink = OpenEvent & { url: string };

async function send({ url, activity, section, type, source }: OpenedLink): Promise<void> {
  const feature = source?.feature;
  const taxonomy = {
    activity,
    section,
    ...getDeepLinkTrackingUrlFields(url),
    context_dim_1: source?.sessionId,
    screen_name: source?.screenName,
    ...(feature && { feature }),
  };

  if (type === 'iterable') {
    logger.info('Getting iterable deep link', { screen: activity, section, url });
    const push = await getLastPushPayload();
    if (push?.url === url) {
      const campaign = {
        campaignId: push.itbl?.campaignId,
        campaign: push.campaignName,
        templateId: push.itbl?.templateId,
        templateName: push.templateName,
      };
      trackEvent({
        eventName: 'Push Opened',
        taxonomy: { ...campaign, source: 'iterable', medium: 'push', ...taxonomy },
      });
      logger.info('Push notification opened', { ...campaign, activity, section });
      return;
    }
    logger.info('Deeplink opened', { activity, section, deeplinkUrl: taxonomy.deeplinkUrl });
  }

  trackEvent({
    eventName: 'Deeplink Opened',
    taxonomy: {
      ...taxonomy,
      gclid: new URL(url).searchParams.get('gclid'),
      ...(!feature && { search_source: source?.searchSource }),
    },
  });
}

/** Sent in a later task, so that it never holds up the link's screen. */
export function trackDeepLinkOpenEvent(link: OpenedLink): void {
  delay(0)
    .then(() => send(link))
    .catch(logger.captureException);
}
