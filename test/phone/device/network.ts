// The phone's network: the demo server answers under its own names, and nothing else is in reach.
import http from 'node:http';

/** The emulator's name for this computer, and a product's own server. */
export const PRODUCT_HOST = 'api.quarvo.test';
const DEMO_HOSTS = ['10.0.2.2', PRODUCT_HOST];

interface Request {
  method: string;
  url: string;
  headers: [name: string, value: string][];
  body?: string | Uint8Array;
  withCredentials: boolean;
}

interface NetworkOptions {
  port: number;
  jar: Map<string, unknown>;
  fault(message: string): void;
}

export function createNetwork({ port, jar, fault }: NetworkOptions) {
  const isDemo = (url: string) => DEMO_HOSTS.includes(new URL(url).hostname);
  const cookies = {
    write(url: string, cookie: string) {
      const [, name, value] = /^\s*([^=;]+)=([^;]*)/.exec(cookie) ?? [];
      if (name && isDemo(url)) jar.set(name, value);
    },
    read: (url: string) => (isDemo(url) ? [...jar] : []),
  };

  async function send({ method, url, headers, body, withCredentials }: Request) {
    if (!isDemo(url)) throw new Error('Network request failed');
    for (const [name, value] of headers)
      if (/[^\t\x20-\x7e]/.test(value)) fault(`Android refuses the request header ${name}: ${value}`);

    const { pathname, search } = new URL(url);
    const data = body == null ? undefined : Buffer.from(body as Uint8Array);
    const cookie = withCredentials
      ? cookies
          .read(url)
          .map((pair) => pair.join('='))
          .join('; ')
      : '';
    const request = http.request({
      port,
      // A real phone asks again when the server has closed a connection that it meant to use once more.
      agent: false,
      method,
      path: pathname + search,
      headers: {
        ...Object.fromEntries(headers.map(([name, value]) => [name.toLowerCase(), String(value)])),
        'accept-encoding': 'identity',
        ...(cookie && { cookie }),
        ...(data && { 'content-length': data.length }),
      },
    });
    const response = await new Promise<http.IncomingMessage>((resolve, reject) => {
      request.on('response', resolve).on('error', reject).end(data);
    });
    const parts: Buffer[] = await response.toArray();
    for (const each of response.headers['set-cookie'] ?? []) cookies.write(url, each);
    return {
      status: response.statusCode,
      url,
      headers: Object.entries(response.headers).map(([name, value]) => [name, String(value)]),
      body: Buffer.concat(parts),
    };
  }

  let open = 0;
  return {
    cookies,
    isBusy: () => open > 0,
    async request(details: Request) {
      open++;
      try {
        return await send(details);
      } finally {
        open--;
      }
    },
  };
}
