import { HttpError, json, obeyServiceSwitch, sandboxState, type Route } from '../../server';

const DESTINATIONS = new Map([
  ['oxford', '/for-sale/property/oxford/'],
  ['house-prices', '/house-prices/oxford'],
]);

const spentTokensIn = sandboxState(() => new Set<string>());

/**
 * Each token leads somewhere once; "oxford.2" is a further token for the destination of "oxford".
 * No device is ever recognised by its fingerprint.
 */
export const deferredLinkRoute: Route = {
  method: 'GET',
  path: '/api/app/deferred-link',
  async answer({ url, sandbox }) {
    await obeyServiceSwitch(sandbox, 'links');
    const token = url.searchParams.get('token') ?? '';
    const destination = DESTINATIONS.get(token.replace(/\..*/, ''));
    const spentTokens = spentTokensIn(sandbox);
    if (!destination || spentTokens.has(token)) throw new HttpError(404, 'No link is waiting.');
    spentTokens.add(token);
    return json({ destination, token });
  },
};
