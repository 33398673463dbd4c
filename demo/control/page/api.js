/**
 * Sends a JSON request to the demo API under the session in this browser's storage, and turns
 * failures into errors.
 */
const SESSION_KEY = 'quarvo/session/quarvopsid';

/** As the user who is signed in on this device. */
export async function call(method, path, body) {
  // Without a stored session JSON.parse(null) gives null, and the header is empty.
  const response = await fetch(`/demo/api/${path}`, {
    method,
    headers: { 'x-quarvo-psid': JSON.parse(localStorage.getItem(SESSION_KEY)) ?? '' },
    body: body && JSON.stringify(body),
  }).catch(() => {
    throw new Error('The demo server does not answer.');
  });
  // A 204 has no body to parse.
  const answer = response.status === 204 ? null : await response.json();
  if (!response.ok) throw new Error(answer.error);
  return answer;
}
