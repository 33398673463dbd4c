import { IS_ANDROID } from '@/platform/system/device';

import { getAuthorization, getSession, type Session } from './session';
import { ensureUserAgent } from './user-agent';

/** A browser keeps `User-Agent` to itself, so there the app's agent travels under another name. */
const USER_AGENT_HEADER = IS_ANDROID ? 'user-agent' : 'x-quarvo-user-agent';

/** Those of the phone's own session, unless another is given. */
export async function getStandardHeaders(credentials?: Session): Promise<Record<string, string>> {
  // Start-up reports an agent that cannot be made; requests just go without it.
  const userAgent = await ensureUserAgent().catch(() => undefined);
  const session = credentials ?? (await getSession());
  const authorization = getAuthorization(session);
  return {
    ...(userAgent && { [USER_AGENT_HEADER]: userAgent }),
    ...(session?.quarvosid && { 'x-quarvo-sid': session.quarvosid }),
    ...(session?.quarvopsid && { 'x-quarvo-psid': session.quarvopsid }),
    ...(authorization && { authorization }),
    // With it the API can renew an access token that has expired, in its answer to any request.
    ...(session?.quarvort && { 'x-quarvo-rt': session.quarvort }),
  };
}
