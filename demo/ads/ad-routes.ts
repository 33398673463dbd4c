import { isRecord } from '@/utils/json';

import {
  HttpError,
  json,
  readJson,
  recordEvent,
  sandboxState,
  switchesIn,
  type Exchange,
  type Fault,
  type Route,
} from '../server';
import { BANNER_CREATIVE, NATIVE_CREATIVES } from './advertisers';

const SLOW_MS = 3000;
const UNKNOWN_TEMPLATE_ID = '10000001';

const servedIn = sandboxState(() => ({ count: 0 }));

type Order = { body: Record<string, unknown>; origin: string; fault: Fault | undefined };

/** The advertisers take turns down the list, so a slot always shows the same one. */
function fillNative({ body: { targeting }, origin, fault }: Order) {
  const custom = isRecord(targeting) && isRecord(targeting.customTargeting) ? targeting.customTargeting : {};
  const creative = NATIVE_CREATIVES.at(((Number(custom.slot_position) || 1) - 1) % NATIVE_CREATIVES.length);
  return (
    creative && {
      id: creative.id,
      templateID: fault === 'unknown-template' ? UNKNOWN_TEMPLATE_ID : creative.templateID,
      ...creative.getAssets(origin),
    }
  );
}

function adRoute(kind: string, fill: (order: Order) => { id: string } | undefined): Route {
  return {
    method: 'POST',
    path: `/demo/services/ad-server/${kind}`,
    async answer({ request, sandbox, origin }: Exchange) {
      const body = await readJson(request);
      const fault = switchesIn(sandbox).get('ad-server');
      const fails = fault === 'failing' || fault === 'refused' || fault === 'unreachable';
      const creative = fails || fault === 'empty' ? undefined : fill({ body, origin, fault });
      const ad = creative && {
        ...creative,
        adId: `${creative.id}-${++servedIn(sandbox).count}`,
        clickUrl: `${origin}/advertisers/${creative.id}/`,
      };

      recordEvent(sandbox, {
        service: 'ads',
        name: 'Ad requested',
        payload: { ...body, adId: ad?.adId ?? null },
      });
      if (fails) throw new HttpError(500, 'Internal server error.');
      return json({ ad: ad ?? null, delayMs: fault === 'slow' ? SLOW_MS : 0 });
    },
  };
}

/** Its switch is "ad-server". Impressions, clicks and releases are reported to the service "ads". */
export const adRoutes: Route[] = [adRoute('native', fillNative), adRoute('banner', () => BANNER_CREATIVE)];
