import { call } from './api.js';
import { setUpDevice } from './device.js';
import { notify } from './dom.js';
import { watchEvents } from './events.js';
import { setUpSettings } from './settings.js';

addEventListener('unhandledrejection', ({ reason }) => notify(reason.message));

const options = await call('GET', 'options');
const loadSettings = setUpSettings(options);
await Promise.all([loadSettings(), setUpDevice(options, loadSettings), watchEvents()]);
