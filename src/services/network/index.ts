export { ServerError } from '@apollo/client';

export { askAfresh, OWN_REQUEST } from './ask-afresh';
export {
  /** @internal */
  RECORD_KEYS,
} from './cache';
export { client } from './client';
export { getErrorKind } from './errors';
export { fetchWithHeaders } from './fetch-with-headers';
export { post } from './post';
export { resetCache } from './reset-cache';
export { RefusedError } from './refusals';
export { reportRefusal } from './report-refusal';
export { getRefusal, send, watchChanges } from './send';
export {
  /** @internal */
  clearSession,
  endSession,
  forgetEndedSession,
  getEndedSessions,
  getSession,
  onSessionChange,
  startSignIn,
  watchSession,
  watchSignIn,
  type EndedSession,
  type Session,
} from './session';
export { onSessionRefused } from './session-refusal';
export { ensureUserAgent } from './user-agent';
export { removeSessionCookies, setCookie, setSessionCookies } from './web-cookies';
