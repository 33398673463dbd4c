/*
 * Defines the routes that stand in for outside services. Two of them answer the sandbox's flags
 * and remote settings as plain objects, and each reporting service gets a route that records the
 * events posted to it. The handlers written here pass through obeyServiceSwitch under their
 * service's name, so a fault chosen for that name takes effect before anything is answered or
 * recorded.
 */
import { adRoutes } from '../ads';
import { HttpError, json, NO_CONTENT, obeyServiceSwitch, readJson, recordEvent, type Route } from '../server';
import { flagsIn, remoteConfigIn } from './settings';

const REPORTING_SERVICES = [
  'rudderstack',
  'firebase',
  'amplitude',
  'sentry',
  'google-sign-in',
  'push',
  'messaging',
  'ads',
  'replay',
  'phone',
];

export const SERVICES = [
  'flags',
  'remote-config',
  'content',
  'pages',
  'links',
  'agent-listings',
  'ad-server',
  ...REPORTING_SERVICES,
];

/** What the browser forms of the outside services talk to. */
export const serviceRoutes: Route[] = [
  {
    method: 'GET',
    path: '/demo/services/flags',
    async answer({ sandbox }) {
      await obeyServiceSwitch(sandbox, 'flags');
      return json(Object.fromEntries(flagsIn(sandbox)));
    },
  },
  {
    method: 'GET',
    path: '/demo/services/remote-config',
    async answer({ sandbox }) {
      await obeyServiceSwitch(sandbox, 'remote-config');
      return json(Object.fromEntries(remoteConfigIn(sandbox)));
    },
  },
  ...adRoutes,
  ...REPORTING_SERVICES.map((service): Route => ({
    method: 'POST',
    path: `/demo/services/${service}/events`,
    async answer({ request, sandbox }) {
      // A missing payload is recorded as null, but a name that is not text is refused with 400.
      const { name, payload = null } = await readJson(request);
      if (typeof name !== 'string') throw new HttpError(400, 'An event needs a "name".');
      // Comes before the recording, so that an event refused by the switch leaves no trace in the
      // list.
      await obeyServiceSwitch(sandbox, service);
      recordEvent(sandbox, { service, name, payload });
      return NO_CONTENT;
    },
  })),
];
