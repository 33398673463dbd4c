// The app's activity: how a tap on a link or push reaches React Native, whether or not its script runs yet.
// Left out: a window that the user closes while the process lives on.
module.exports = (phone) => {
  const { intent, isRestored } = phone.launch;
  const { plugins } = JSON.parse(phone.manifest);
  /** What that plugin adds to the generated activity, `npm test` looks up there. */
  const isOurs = plugins.includes('./android-setup/with-latest-tap');

  phone.intent = intent;
  phone.restoreActivity = () => {
    if (isOurs) phone.intent = {};
  };
  if (isRestored) phone.restoreActivity();
  phone.intentListeners = new Set();
  phone.tapOutside = (tap) => {
    if (isOurs && (tap.link || tap.push)) phone.intent = tap;
    // Lost without a word while no script listens.
    if (tap.link) phone.emit('url', { url: tap.link });
    phone.intentListeners.forEach((listener) => listener(tap));
  };
};
