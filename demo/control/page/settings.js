/*
 * Draws switches, flags and remote settings as rows of controls, and writes each choice to the
 * server. A choice sends one key through change, and the settings in the answer are drawn afresh,
 * so the page shows what the server holds. Between draws it remembers only which operations have a
 * row. The rows stay empty until the returned function has run once.
 */
import { call } from './api.js';
import { byId, choices, element, fill, label, notify } from './dom.js';
import { restartApp } from './restart-app.js';

const ALL_OPERATIONS = '*';
const FAULTS = [
  [null, 'Working'],
  ['slow', 'Slow'],
  ['failing', 'Failing'],
  ['refused', 'Refused'],
  ['unreachable', 'Unreachable'],
];
const OPERATION_FAULTS = [...FAULTS, ['empty', 'Empty'], ['sparse', 'Sparse'], ['bare', 'Bare']];
const AD_SERVER_FAULTS = [
  ...FAULTS.slice(0, 3),
  ['empty', 'No fill'],
  ['unknown-template', 'Unknown template'],
];

function isJson(text) {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

/** Switches, flags and remote settings. Answers the function that loads and draws them. */
export function setUpSettings({ operations, services, flags, remoteSettings }) {
  // An operation keeps its row after it is set back to working, so that rows do not jump away.
  const shownOperations = new Set();

  // change('flags', 'x', null) sends { flags: { x: null } }, which removes that one entry and
  // leaves the others alone.
  async function change(group, key, value) {
    draw(await call('PUT', 'settings', { [group]: { [key]: value } }));
    // A switch changes how the server answers, which a running app meets at its next request.
    // Flags and remote settings are read at the start, so they need a restart.
    if (group !== 'switches') restartApp();
  }

  // A name that is not among the services counts as an operation, as '*' does, and so also offers
  // Empty, Sparse and Bare.
  function switchRow(name, fault, title = name, detail) {
    const onChoose = (value) => change('switches', name, value);
    const serviceFaults = name === 'ad-server' ? AD_SERVER_FAULTS : FAULTS;
    const faults = services.includes(name) ? serviceFaults : OPERATION_FAULTS;
    return element('li', {}, label(title, detail), choices(title, faults, fault, onChoose));
  }

  function flagRow({ name, key, variant }, current) {
    const options = [
      [null, 'Off'],
      [variant, 'On'],
    ];
    const onChoose = (value) => change('flags', key, value);
    return element('li', {}, label(name, key), choices(name, options, current, onChoose));
  }

  function remoteRow({ key, quickChoices }, current) {
    const onChoose = (value) => change('remoteConfig', key, value);
    const input = element('input', {
      id: key,
      ariaLabel: key,
      value: current ?? '',
      placeholder: 'Default',
      spellcheck: false,
    });
    input.onchange = () => {
      const text = input.value.trim();
      // An empty field sends null and so brings back the default. Other text is sent as typed, not
      // parsed: 12 and "abc" with its quotes pass, while a bare abc is marked invalid and stays
      // unsent.
      if (!text || isJson(text)) return onChoose(text || null);
      input.ariaInvalid = 'true';
      notify('Not saved: that is not JSON. A text needs its double quotes.');
    };
    // Remote settings are held as JSON text, so the choices must be too, or the current one would
    // not show as pressed: true becomes 'true', and the text a becomes '"a"'.
    const options = [
      [null, 'Default'],
      ...quickChoices.map((value) => [JSON.stringify(value), String(value)]),
    ];
    return element(
      'li',
      {},
      label(key),
      quickChoices.length > 0 ? choices(key, options, current, onChoose) : input,
    );
  }

  function draw({ switches, flags: variants, remoteConfig }) {
    for (const name of operations) if (switches[name]) shownOperations.add(name);
    fill('operation-switches', [
      switchRow(ALL_OPERATIONS, switches[ALL_OPERATIONS], 'All operations', 'Unreachable means offline.'),
      ...[...shownOperations].map((name) => switchRow(name, switches[name])),
    ]);
    fill(
      'service-switches',
      services.map((name) => switchRow(name, switches[name])),
    );
    fill(
      'flags',
      flags.map((flag) => flagRow(flag, variants[flag.key])),
    );
    fill(
      'remote-config',
      remoteSettings.map((setting) => remoteRow(setting, remoteConfig[setting.key])),
    );
  }

  const load = async () => draw(await call('GET', 'settings'));

  fill('operation', [new Option('Choose…', ''), ...operations.map((name) => new Option(name))]);
  byId('operation').onchange = ({ target }) => {
    // The operation gets its row before it has a fault: load draws it without a switch, which
    // shows Working as pressed.
    shownOperations.add(target.value);
    target.value = '';
    return load();
  };
  return load;
}
