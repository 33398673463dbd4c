import { QUERY_TIMEOUT } from '@/config';
import { APP_VERSION, getSystemUserAgent, getUniqueId } from '@/platform/system/device';
import { getItem, setItem, StorageKeys } from '@/storage';
import { withTimeout } from '@/utils/async';
import { logger } from '@/utils/logger';

let agentOfThisRun: Promise<string> | undefined;

function getUserAgent(): string {
  return getItem<string>(StorageKeys.USER_AGENT_KEY) ?? '';
}

async function generateAndStoreUserAgent(): Promise<string> {
  const [systemAgent, uniqueId] = await Promise.all([getSystemUserAgent(), getUniqueId()]);
  const agent = `${systemAgent} QuarvoMobileApp/${APP_VERSION} (identifier:${uniqueId})`;
  if (agent !== getUserAgent()) {
    logger.info('[generateAndStoreUserAgent] Generating and storing new user agent');
    setItem(StorageKeys.USER_AGENT_KEY, agent);
  }
  return agent;
}

/**
 * Makes the agent once in each run, so that it names the installed version. Every request waits for
 * it, which is why a device that does not answer counts as one that failed.
 */
export function ensureUserAgent(): Promise<string> {
  agentOfThisRun ??= withTimeout(generateAndStoreUserAgent(), QUERY_TIMEOUT.DEFAULT);
  return agentOfThisRun;
}
