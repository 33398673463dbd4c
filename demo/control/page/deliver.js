// The app's side of this is src/platform/vendors/demo-phone/demo-deliveries.ts.

const CHANNEL_NAME = 'quarvo-demo-deliveries';
const LAUNCH_KEY = 'quarvo/phone/launch';

const channel = new BroadcastChannel(CHANNEL_NAME);

/** An open app holds a lock. Where the browser offers none, one is taken to be open. */
async function isAppOpen() {
  const locks = await navigator.locks?.query();
  return locks?.held.some(({ name }) => name === CHANNEL_NAME) ?? true;
}

/** Answers whether there was an app to take it. */
export function deliverToRunningApp(delivery) {
  channel.postMessage(delivery);
  return isAppOpen();
}

/** Starts the open app anew with the delivery, or opens one. */
export async function startAppWith(delivery) {
  localStorage.setItem(LAUNCH_KEY, JSON.stringify(delivery));
  if (await isAppOpen()) channel.postMessage('launch');
  else window.open('/demo/frame.html?device=phone', 'quarvo');
}
