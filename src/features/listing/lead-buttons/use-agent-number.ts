import { QUERY_TIMEOUT } from '@/config';
import { notify } from '@/design-system/toast';
import { CREATE_DYNAMIC_AGENT_PHONE, DynamicAgentPhoneResultErrorCode } from '@/graphql';
import { APP_BUNDLE_ID, APP_VERSION } from '@/platform/system/device';
import { openExternalLink } from '@/platform/system/external-link';
import { firebaseAnalyticsClient } from '@/platform/vendors/firebase-analytics';
import { getAnonymousId } from '@/services/analytics';
import { allowsPersonalAds, getCookieConsent } from '@/services/cookie-consent';
import { fetchUser } from '@/services/current-user';
import { getRefusal, send } from '@/services/network';
import { withTimeout } from '@/utils/async';
import { useStatus } from '@/utils/hooks';
import { logger } from '@/utils/logger';
import { keepTogether } from '@/utils/text';

import type { IsWanted } from './start-lead';

type Call = { listingId: number; branchId: number; ecommerceVariant?: string | null };
type CallRequest = Call & {
  /** The branch's own number, for when no tracking number comes. */
  defaultNumber: string;
  isWanted: IsWanted;
};

const TIMEOUT = QUERY_TIMEOUT.CREATE_AGENT_PHONE_NUMBER;

/** Ties the call to this user's analytics. An identity that cannot be read is left empty. */
async function describeCaller() {
  logger.info('Fetching analytics data using defaults');
  const [answer, clientId, sessionId] = await Promise.all([
    fetchUser({ fetchPolicy: 'cache-only' }).catch(() => undefined),
    firebaseAnalyticsClient.getAppInstanceId().catch(() => null),
    firebaseAnalyticsClient.getSessionId().catch(() => null),
  ]);

  return {
    userClientId: clientId ?? '',
    userAnonymousId: getAnonymousId(),
    userConsent: allowsPersonalAds(getCookieConsent()),
    userSessionId: String(sessionId ?? ''),
    userUuid: answer?.user?.userUuid ?? '',
    deviceContext: ['mobile-app', APP_BUNDLE_ID, 'android', APP_VERSION].join('|'),
  };
}

const getErrorCode = (error: unknown) => getRefusal(error, CREATE_DYNAMIC_AGENT_PHONE)?.errorCode;
const hasNoNumberLeft = (error: unknown) =>
  getErrorCode(error) === DynamicAgentPhoneResultErrorCode.NoNumbersFound;

async function fetchTrackingNumber(call: Call) {
  const input = { ...call, ...(await describeCaller()) };
  const options = { context: { timeout: TIMEOUT }, isOrdinary: hasNoNumberLeft };
  try {
    return (await send(CREATE_DYNAMIC_AGENT_PHONE, { input }, options)).phone;
  } catch (error) {
    const errorCode = getErrorCode(error);
    if (errorCode && !hasNoNumberLeft(error)) {
      logger.error(`Error with createDynamicAgentNumber mutation: ${errorCode}`);
    }
    return undefined;
  }
}

/** A tablet may have no dialler. Its user then needs the number, and time to write it down. */
async function dial(phone: string): Promise<void> {
  const hasOpened = await openExternalLink({ type: 'phone', phone });
  if (hasOpened) return;
  notify({
    type: 'error',
    heading: 'This device can’t make calls',
    text: `To call the agent, dial ${keepTogether(phone)} from a phone.`,
    visibilityTime: 15_000,
  });
}

/**
 * `callAgent` ends in the dialler, unless the call is no longer wanted by then. The status "error" only says that it is
 * not tracked.
 */
export function useAgentNumber() {
  const { status, updateStatus } = useStatus();

  async function callAgent({ defaultNumber, isWanted, ...call }: CallRequest): Promise<void> {
    const ids = { listingId: call.listingId, branchId: call.branchId };
    updateStatus('in-progress');
    logger.info('Fetching IOVOX number', ids);

    // The request has its own time-out, but Firebase, which is asked before it, has none.
    const iovoxNumber = await withTimeout(fetchTrackingNumber(call), TIMEOUT).catch(() => undefined);
    if (iovoxNumber) logger.info('IOVOX number generated successfully', { iovoxNumber, ...ids });
    else logger.info('Passing default agent number to user', { defaultNumber, ...ids });

    if (isWanted()) await dial(iovoxNumber || defaultNumber);
    updateStatus(iovoxNumber ? 'success' : 'error');
  }

  return { callAgent, status };
}
