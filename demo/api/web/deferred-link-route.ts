import { HttpError, json, sandboxState, type Route } from '../../server';

const DESTINATIONS = new Map([
  ['oxford', '/for-sale/property/oxford/'],
  ['house-prices', '/house-prices/oxford'],
]);

const spentTokensIn = sandboxState(() => new Set<string>());

/** Each token leads somewhere once. No device is ever recognised by its fingerprint. */
export const deferredLinkRoute: Route = {
  method: 'GET',
  path: '/api/app/deferred-link',
  answer({ url, origin, sandbox }) {
    const token = url.searchParams.get('token') ?? '';
    const destination = DESTINATIONS.get(token);
    const spentTokens = spentTokensIn(sandbox);
    if (!destination || spentTokens.has(token)) throw new HttpError(404, 'No link is waiting.');
    spentTokens.add(token);
    return json({ destination: origin + destination, token });
  },
};
