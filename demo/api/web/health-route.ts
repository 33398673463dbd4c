import { ALL_OPERATIONS, DroppedConnection, json, switchesIn, type Route } from '../../server';

/** The app's reachability check: it goes down with the whole API, so that the app counts as offline. */
export const healthRoute: Route = {
  method: 'GET',
  path: '/health',
  answer({ sandbox }) {
    if (switchesIn(sandbox).get(ALL_OPERATIONS) === 'unreachable') throw new DroppedConnection();
    return json({ status: 'ok' });
  },
};
