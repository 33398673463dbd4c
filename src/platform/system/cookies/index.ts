export type { CookieOptions } from './cookie-header';
export { writeCookie } from './write-cookie';
