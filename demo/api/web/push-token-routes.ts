import { json, obeyServiceSwitch, readText, recordEvent, type Route } from '../../server';

const EVENT_NAMES = { add: 'Device token registered', delete: 'Device token removed' };

/** Pushes come from the demo page, so the server only lists which device it was told about. */
export const pushTokenRoutes = Object.entries(EVENT_NAMES).map(([verb, name]): Route => ({
  method: 'POST',
  path: `/api/v2/user_${verb}_mobile_token.js`,
  async answer({ request, sandbox }) {
    const form = new URLSearchParams(await readText(request));
    await obeyServiceSwitch(sandbox, 'push');

    const token = form.get('token');
    if (!token) return json({ success: false });

    recordEvent(sandbox, {
      service: 'push',
      name,
      payload: { token, signedIn: Boolean(form.get('session_id')) },
    });
    return json({ success: true });
  },
}));
