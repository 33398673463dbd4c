export type CookieOptions = {
  domain?: string;
  /** Default: "/". */
  path?: string;
  secure?: boolean;
  httpOnly?: boolean;
  /** In seconds; 0 removes the cookie. Without it the cookie lasts for the session. */
  maxAge?: number;
};

/** The text of a Set-Cookie header. The value goes as it stands, because the site reads it undecoded. */
export function toCookieHeader(name: string, value: string, options: CookieOptions): string {
  if (/[;\r\n]/.test(value)) throw new Error(`The value of the cookie ${name} would break its header`);

  const { domain, path = '/', secure, httpOnly, maxAge } = options;
  return [
    `${name}=${value}`,
    domain && `Domain=${domain}`,
    `Path=${path}`,
    maxAge !== undefined && `Max-Age=${maxAge}`,
    secure && 'Secure',
    httpOnly && 'HttpOnly',
  ]
    .filter(Boolean)
    .join('; ');
}
