/*
 * Builds the panel that sends links, pushes, installs and replay triggers to the app and sets its
 * notification permission. Each button makes a delivery of a kind and a payload, and deliver()
 * hands it to the open app or starts the app with it, by the chosen app state. That choice lives
 * in this page while the permission lives in localStorage, and draw() shows both again after a
 * change.
 */
import { call } from './api.js';
import { deliverToRunningApp, startAppWith } from './deliver.js';
import { choices, element, fill, label, notify } from './dom.js';

const APP_STATES = [
  ['running', 'Running'],
  ['starting', 'Starting'],
];

const PERMISSION_KEY = 'quarvo/phone/notification-permission';
// Quoted, since the app's store keeps its values as JSON.
const PERMISSIONS = [
  [null, 'Not asked'],
  ['"AUTHORIZED"', 'Allowed'],
  ['"DENIED"', 'Refused'],
];

const CAMPAIGN = {
  campaignName: 'Spring moves',
  templateName: 'One link',
  itbl: { campaignId: 4101, templateId: 7 },
};

const button = (text, onclick) => element('button', { onclick }, text);
const row = (...children) => element('li', {}, ...children);

/**
 * The time in place of {unique} makes the link differ from one sending to the next. "/saved"
 * becomes this page's origin followed by /saved, and a full link stays as it is.
 */
function toUrl(text) {
  const link = text.trim().replace('{unique}', Date.now());
  return link.startsWith('/') ? location.origin + link : link;
}

/** A list of samples that fills a field, which can also be typed into. */
function linkFields(links) {
  const groups = Object.entries(links).map(([name, samples]) =>
    element(
      'optgroup',
      { label: name },
      ...Object.entries(samples).map(([text, link]) => new Option(text, link)),
    ),
  );
  const list = element('select', { ariaLabel: 'Sample link' }, ...groups);
  // At this point list.value is the first sample, so the field starts filled. Later choices
  // overwrite what was typed, but typing does not move the list.
  const field = element('input', { ariaLabel: 'Link', value: list.value, spellcheck: false });
  list.onchange = () => (field.value = list.value);
  return { list, field };
}

/** Links, pushes, replay triggers and the notification permission. */
export async function setUpDeliveries() {
  const { list, field } = linkFields(await call('GET', 'sample-links'));
  const rate = element('input', { ariaLabel: 'Sample rate', type: 'number', min: 0, max: 100, value: 100 });
  let appState = 'running';

  // The default state is read at each call, so a button follows the latest choice. An install
  // always starts the app and a replay trigger always goes to a running one, because they pass
  // their own state.
  async function deliver(kind, payload, state = appState) {
    if (state === 'starting') {
      await startAppWith({ kind, payload });
      notify('The app starts with it.');
    } else {
      const isTaken = await deliverToRunningApp({ kind, payload });
      notify(isTaken ? 'Sent to the open app.' : 'No app is open. Open it, or choose "Starting".');
    }
  }

  // Fetches an alert for each press and lays the changes over it: { properties: '[7' } swaps in
  // text that is not valid JSON.
  async function sendAlert(changes) {
    await deliver('push', { data: { ...(await call('GET', 'property-alert')), ...changes } });
  }

  function setAppState(value) {
    appState = value;
    draw();
  }

  // "Not asked" is the absence of the key, the same null that getItem returns for it.
  function setPermission(value) {
    if (value) localStorage.setItem(PERMISSION_KEY, value);
    else localStorage.removeItem(PERMISSION_KEY);
    // Storage events reach other tabs but not the one that wrote, so this page has to redraw
    // itself.
    draw();
  }

  const appStateSlot = element('div', { id: 'app-state' });
  const permissionSlot = element('div', { id: 'permission' });

  function draw() {
    const permission = localStorage.getItem(PERMISSION_KEY);
    fill(appStateSlot.id, [choices('App', APP_STATES, appState, setAppState)]);
    fill(permissionSlot.id, [choices('Notifications', PERMISSIONS, permission, setPermission)]);
  }

  fill('deliveries', [
    row(label('The app is', 'A starting app is opened by what you send.'), appStateSlot),
    row(list, field),
    row(
      label('Send this link', 'A path counts as one of the web site.'),
      button('As a link', () => deliver('link', { url: toUrl(field.value) })),
      button('As a marketing push', () => deliver('messaging', { ...CAMPAIGN, url: toUrl(field.value) })),
    ),
    row(
      label(
        'Property alert',
        'New homes for the search that the user saved last, or for one of the owner’s.',
      ),
      button('Send an alert', () => sendAlert()),
      button('Send a broken one', () => sendAlert({ properties: '[7' })),
    ),
    row(
      label('Install banner', 'As if installed from a search on the web site.'),
      button('Start from the store', () =>
        deliver('install', { referrer: `deferred_link_token=oxford.${Date.now()}` }, 'starting'),
      ),
    ),
    row(
      label('Session replay', 'The percentage to record. Needs its flag and personalised cookies.'),
      rate,
      button('Send a trigger', () => deliver('replay', { sampleRate: Number(rate.value) }, 'running')),
    ),
    row(label('Notification permission', 'As in the phone’s settings.'), permissionSlot),
  ]);

  // The slots are filled by id, so they are placed in the page before the first draw.
  draw();
  // The app asks for the permission in another tab, and wiping the device forgets it in this one.
  addEventListener('storage', draw);
  // The timeout lets the button's other click handler wipe the storage first.
  document.getElementById('fresh-install').addEventListener('click', () => setTimeout(draw));
}
