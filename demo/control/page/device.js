/*
 * Runs the account, theme and reset controls on the localStorage that this page shares with the
 * app. A change edits the storage, the server or both; then the app restarts and the page is drawn
 * again from what is stored. The server turns an account or theme into storage entries and reads
 * them back, so this page only copies them.
 */
import { call } from './api.js';
import { byId, choices, element, fill, label, notify } from './dom.js';
import { restartApp } from './restart-app.js';

const THEMES = [
  ['light', 'Light'],
  ['dark', 'Dark'],
  ['system', 'System'],
];

const storedKeys = (prefix) => Object.keys(localStorage).filter((key) => key.startsWith(prefix));

function forget(prefix) {
  // The keys are collected before the first removal, so the loop does not skip any as the storage
  // shrinks.
  for (const key of storedKeys(prefix)) localStorage.removeItem(key);
}

/**
 * Writes the entries that the server answers with and leaves other keys as they are.
 */
async function store(state) {
  const device = await call('POST', 'device', state);
  for (const [key, value] of Object.entries(device.localStorage)) localStorage.setItem(key, value);
}

/** Accounts and the device: all that lives in the storage which this page shares with the app. */
export async function setUpDevice({ accounts, password, passcode, storage }, onServerChange) {
  // Wraps a change in a handler. If the change fails, the app is not restarted and the message
  // does not appear.
  const act = (message, change) => async (value) => {
    // Read before the change, which may itself write or remove the consent.
    const isFirstRun = !localStorage.getItem(storage.consent);
    await change(value);
    // Otherwise it would go on asking for the consent that every account here has given.
    restartApp(isFirstRun ? '/' : null);
    await Promise.all([draw(), onServerChange()]);
    notify(message);
  };

  const forgetUser = () => [storage.session, ...storage.ofUser].forEach(forget);

  function becomeUser(account) {
    // store() only adds or overwrites, so the last user's entries have to go first.
    forgetUser();
    return store({ account });
  }

  function accountRow({ name, firstName, lastName, email, situation }, isCurrent) {
    const signIn = act(`Signed in as ${firstName}.`, () => becomeUser(name));
    return element(
      'li',
      { className: isCurrent ? 'current' : '' },
      element('span', { className: 'avatar', ariaHidden: 'true' }, firstName[0] + lastName[0]),
      label(`${firstName} ${lastName} · ${email}`, situation),
      element(
        'button',
        { disabled: isCurrent, ariaLabel: isCurrent ? null : `Sign in as ${name}`, onclick: signIn },
        isCurrent ? 'Signed in' : 'Sign in',
      ),
    );
  }

  async function draw() {
    // Only the session and theme entries are sent, which is what the server reads the current
    // account and theme from.
    const entries = storedKeys(storage.all).filter(
      (key) => key.startsWith(storage.session) || key === storage.theme,
    );
    const { account, theme } = await call('POST', 'device/describe', {
      localStorage: Object.fromEntries(entries.map((key) => [key, localStorage.getItem(key)])),
    });
    // As a first run, or the server would add a consent that this device may not have given.
    const setTheme = act('Theme set.', (value) => store({ theme: value, firstRun: true }));
    fill(
      'accounts',
      accounts.map((known) => accountRow(known, known.name === account)),
    );
    fill('theme', [choices('Theme', THEMES, theme, setTheme)]);
  }

  byId('credentials').textContent =
    `Every password is ${password}, and every e-mailed passcode is ${passcode}.`;
  byId('sign-out').onclick = act('Signed out.', forgetUser);
  byId('fresh-install').onclick = act('The app is as if just installed.', () => forget(storage.all));
  byId('reopen-follow-up').onclick = act('The next enquiry is followed by questions.', () =>
    forget(storage.followUpStamp),
  );
  // Acts on the server alone; what this device has stored stays.
  byId('reset').onclick = act('The server is as new.', () => call('POST', 'reset'));
  // The app may have changed the storage while this page was in the background.
  addEventListener('focus', draw);
  await draw();
  // becomeUser is handed out without act(), so it neither restarts the app nor redraws; redraw
  // lets the caller do the latter.
  return { becomeUser, redraw: () => Promise.all([draw(), onServerChange()]) };
}
