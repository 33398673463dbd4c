import { json, readText, type Route } from '../../server';

/** The demo sends no pushes, so it only checks that a token came. */
export const pushTokenRoutes = ['add', 'delete'].map((verb): Route => ({
  method: 'POST',
  path: `/api/v2/user_${verb}_mobile_token.js`,
  async answer({ request }) {
    const form = new URLSearchParams(await readText(request));
    return json({ success: Boolean(form.get('token')) });
  },
}));
