export { ServerError } from '@apollo/client';

export { createCache, RECORD_KEYS } from './cache';
export { client } from './client';
export { getErrorKind, type ErrorKind } from './errors';
export { fetchWithHeaders } from './fetch-with-headers';
export { forgetUser } from './forget-user';
export { evictListingPages } from './paging';
export { post, serialize } from './post';
export {
  getReactiveVariable,
  REACTIVE_VARIABLE,
  type CookieConsent,
  type MyHome,
} from './reactive-variables';
export { clearSession, getSession, type Session } from './session';
export { ensureUserAgent, getUserAgent } from './user-agent';
